/*
 * Offers the next open part of today's routine below the thanks for a finished project. The next
 * content is looked up when the button is pressed, not when it is drawn, so progress made in
 * between counts.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { CreditSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { getDailyContentState } from '@/Store/dailyContentState'

const { grey, purple } = themeColors()

/** The way on to what is still open of today's routine. */
export const DailyRoutineOffer = () => {
  const navigation = useAppNavigation()
  const onPressGotoDailyRoutine = () => {
    // With no content left the press does nothing.
    const { nextContent } = getDailyContentState()
    // Replaces the current screen instead of stacking on it, so going back from the routine
    // doesn't return to the thanks.
    if (nextContent) navigation.replace('HomeDailyContentScreen', { page: nextContent })
  }
  return (
    <View style={styles.offer}>
      <Text style={styles.text}>이어서 오늘의 루틴 참여하면 크레딧 더 받아요</Text>
      <RadiusButtonV3
        text="30 더 받기"
        TextLeftIcon={<CreditSymbol size={18} color={grey.white} />}
        onPress={onPressGotoDailyRoutine}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  offer: { gap: moderateScale(12), padding: moderateScale(16), paddingBottom: moderateScale(24) },
  text: { ...font.semibold, fontSize: moderateScale(14), color: purple.main, textAlign: 'center' },
  button: { height: moderateScale(48) },
})
