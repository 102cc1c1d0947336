/*
 * Offers the stamp and its attendance button to a logged-in member who has yet to attend and shows
 * everybody else the tarot picture, switching once participated turns true in the context.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { StampPicture, TarotPicture } from './pictures'

interface Props {
  loggedIn: boolean
}

/** The stamp and "출석하기"; once somebody has attended, and for a visitor, the fortune's picture. */
export const OperationDailyContentImageSection = ({ loggedIn }: Props) => {
  const { participated, onPressParticipateDailyContent } = useDailyContentContext()
  // The handler goes through run instead of being called directly, so that attending can drive the
  // button's loading look.
  const [attending, run] = useBusy()
  if (!loggedIn || participated) {
    return (
      <View style={styles.frame}>
        <TarotPicture />
      </View>
    )
  }
  return (
    <View style={styles.stamp}>
      <StampPicture />
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="출석하기"
        loading={attending}
        onPress={() => run(onPressParticipateDailyContent)}
        style={styles.button}
      />
    </View>
  )
}

/**
 * The frame's radius is more than half its side, which makes it a circle; alignSelf keeps it as
 * narrow as the picture.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', padding: moderateScale(16), borderRadius: 200, backgroundColor: '#F7F8FA' },
  stamp: { alignItems: 'center', gap: moderateScale(20) },
  button: { alignSelf: 'stretch' },
})
