/*
 * Shows a line of text and a button that leaves the screen. The back key is held here, so the
 * button, which calls goBack itself and doesn't pass through the key handler, is what leads out.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'

/** Whoever comes from this partner's advertisement sees it first. */
export const TossOnboardingScreen = () => {
  const { goBack } = useAppNavigation()
  // Returning true marks the press as dealt with; with false the usual step back would follow the
  // toast.
  useBackKey(() => {
    showBlackToast({ text1: '뒤로 갈 수 없습니다' })
    return true
  })
  return (
    <View style={styles.screen}>
      <H2 style={styles.text}>TOSS 광고를 보고 들어왔을 때 보여줄 온보딩</H2>
      <RadiusButtonV3 color="PURPLE" text="뒤로 가기" onPress={goBack} style={styles.button} />
    </View>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    gap: moderateScale(20),
    padding: moderateScale(20),
    paddingTop: moderateScale(48),
    backgroundColor: grey.white,
  },
  text: { color: grey.deep, textAlign: 'center' },
  button: { minWidth: moderateScale(160), minHeight: moderateScale(48) },
})
