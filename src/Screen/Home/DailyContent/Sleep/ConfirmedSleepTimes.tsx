/*
 * Lists the wake-up and bedtime targets in a card, one row each with a clock, a title and the
 * formatted time. It keeps no state and takes the times as minutes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ClockPicture } from './ClockPicture'
import { formatMinute } from './sleepRules'

/**
 * The caller's style comes after the card's own and so wins over it.
 */
interface Props {
  wakeupTime?: number
  sleepTime?: number
  style?: StyleProp<ViewStyle>
}

/** The two targets, to be read. */
export const ConfirmedSleepTimes = ({ wakeupTime, sleepTime, style }: Props) => {
  // A target that isn't set loses its row, while 0 is kept as a time. The default of 0 further
  // down only satisfies the type, and the rule is drawn above the second row alone.
  const rows = [
    { title: '목표 기상 시간', minute: wakeupTime },
    { title: '목표 취침 시간', minute: sleepTime },
  ].filter(({ minute }) => minute !== undefined)
  return (
    <View style={[styles.card, style]}>
      {rows.map(({ title, minute = 0 }, place) => (
        <View key={title} style={[styles.row, place > 0 && styles.ruled]}>
          <ClockPicture />
          <H2 style={styles.title}>{title}</H2>
          <H1 style={styles.time}>{formatMinute(minute)}</H1>
        </View>
      ))}
    </View>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  card: { borderRadius: 14, backgroundColor: '#F7F8FA' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    marginHorizontal: moderateScale(16),
    paddingVertical: moderateScale(16),
  },
  ruled: { borderTopWidth: 1, borderTopColor: grey.disabled },
  title: { flex: 1, color: grey.main },
  time: { ...font.bold, color: purple.text },
})
