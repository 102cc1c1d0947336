import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { useAppNavigation } from '@/Navigation/navigation'
import type { InitialSignupState } from '@/Navigation/routes'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { logAccountEvent } from '../../logAccountEvent'
import { withOneMore } from '../../popCounts'
import { AppleLoginButton } from '../../SocialLogin/AppleLoginButton'
import { KakaoLoginButton } from '../../SocialLogin/KakaoLoginButton'
import { TextLink } from '../../TextLink'

/** For accounts of outside services, and for people without an account. */
export const OtherWays = ({ popWhenSucceed }: { popWhenSucceed?: number }) => {
  const navigation = useAppNavigation()
  const isStillOnTop = useIsStillOnTop()
  const [loggingIn, setLoggingIn] = useState(false)

  // An outside account's answer can come late: who has gone elsewhere by then stays there.
  const enterApp = () => {
    if (isStillOnTop()) navigation.replace('LandingBottomTabNavigator', {})
    else navigation.pop()
  }
  const signUp = (initialSignupState?: InitialSignupState) => {
    if (!isStillOnTop()) return
    navigation.navigate('SignupScreen', { initialSignupState, popWhenSucceed: withOneMore(popWhenSucceed) })
  }

  return (
    <View style={styles.ways}>
      <KakaoLoginButton
        useLoginText
        loggingIn={loggingIn}
        setLoggingIn={setLoggingIn}
        onLoginSucceed={enterApp}
        onSignupRequired={account => {
          logAccountEvent(AUTH_LOGS.login.start_kakao_signup)
          signUp(account)
        }}
      />
      <AppleLoginButton isSignIn onLoginSucceed={enterApp} onSignupRequired={signUp} />
      <TextLink
        text="톨바네가 처음이세요?  "
        link="회원가입하기"
        onPress={() => {
          logAccountEvent(AUTH_LOGS.login.start_email_signup)
          signUp()
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ ways: { gap: moderateScale(10) } })
