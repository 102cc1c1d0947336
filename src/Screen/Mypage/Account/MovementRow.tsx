/*
 * Draws one line of an account's history: the date at the left, the reason over a detail in the
 * middle, and the amount over the balance at the right. The middle takes the width that is left
 * and cuts each text to one line.
 */
import { StyleSheet, View } from 'react-native'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { convertTimeToMMDD } from '@/Helper/timeText'
import { font } from '@/Resource/font'

interface Props {
  movement: { createdAt: string; reason: string; isIncome: boolean; scale: number; balance: number }
  /** Beneath the reason: what kind of movement it was, or who made it. */
  detail: string
}

/** One movement of an account, and the balance after it. */
export const MovementRow = ({ movement, detail }: Props) => {
  // The defaults stand in for undefined, so a movement without a scale reads "0 C". No sign is
  // added to the amount: blue or red tells income from expenditure.
  const { createdAt, reason, isIncome, scale = 0, balance = 0 } = movement
  return (
    <View style={styles.row}>
      <H4 style={styles.date}>{createdAt && convertTimeToMMDD(createdAt)}</H4>
      <View style={styles.middle}>
        <H3 numberOfLines={1} style={styles.reason}>
          {reason}
        </H3>
        <H4 numberOfLines={1} style={styles.small}>
          {detail}
        </H4>
      </View>
      <View style={styles.amounts}>
        <H3 style={[styles.scale, { color: isIncome ? blue.text : red.warning }]}>{`${scale} C`}</H3>
        <H4 style={styles.small}>{`${balance} C`}</H4>
      </View>
    </View>
  )
}

/**
 * Taken when the module loads. MovementRow above may use these names because it runs later, when
 * it is rendered.
 */
const { grey, blue, red } = themeColors()
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: moderateScale(12),
    paddingVertical: moderateScale(14),
    borderBottomWidth: 1,
    borderBottomColor: '#eeeeee',
  },
  date: { minWidth: moderateScale(34), paddingTop: 2, color: grey.mild },
  middle: { flex: 1, gap: 4 },
  reason: { ...font.medium, color: grey.deep },
  amounts: { alignItems: 'flex-end', gap: 4 },
  scale: { ...font.bold },
  small: { color: grey.mild },
})
