/*
 * Draws the Kakao button and runs the Kakao sign-in when it is pressed. The busy flag comes in
 * from the surrounding screen; this button raises it before the sign-in and lowers it afterwards,
 * and shows a spinner in between.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { enterWithKakao } from './enterWithKakao'
import { KakaoLogo } from './logos'
import { socialButtonStyles } from './socialButtonStyles'
import type { WaysOn } from './waysOn'

interface Props extends WaysOn {
  useLoginText?: boolean
  /** The screen around it owns the flag: others look at it too. */
  loggingIn: boolean
  setLoggingIn: (loggingIn: boolean) => void
  style?: StyleProp<ViewStyle>
}

export const KakaoLoginButton = ({
  useLoginText = false,
  loggingIn,
  setLoggingIn,
  onLoginSucceed,
  onSignupRequired,
  style,
}: Props) => {
  const logIn = async () => {
    setLoggingIn(true)
    try {
      await enterWithKakao({ onLoginSucceed, onSignupRequired })
    } finally {
      // In a finally, because enterWithKakao catches only the errors of Kakao's own sign-in. Were
      // a later call to throw, the flag would otherwise stay up and the spinner would go on.
      setLoggingIn(false)
    }
  }
  return (
    <RadiusButtonV2
      color="BLACK"
      priority="PRIMARY"
      text={useLoginText ? '카카오로 로그인' : '카카오로 시작하기'}
      TextLeftIcon={<KakaoLogo />}
      loading={loggingIn}
      loadingText=""
      // The spinner is dark on the yellow ground.
      hollow
      greyOnDisabled={false}
      onPress={logIn}
      style={[socialButtonStyles.button, styles.button, style]}
      textStyle={[socialButtonStyles.label, styles.label]}
    />
  )
}

/**
 * Laid over the shared social button styles, which supply the corner radius and the label's font;
 * a style from the caller comes last and wins.
 */
const styles = StyleSheet.create({
  button: { borderWidth: 0, backgroundColor: '#FEE500' },
  label: { color: '#000000' },
})
