/*
 * Shows the Kakao and Apple buttons in their login form and a signup link below them. All three
 * lead into the same useWaysOn handlers, so an outside account that is not known yet and a person
 * who starts from nothing take the same road to signup.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { logAccountEvent } from '../../logAccountEvent'
import { withOneMore } from '../../popCounts'
import { AppleLoginButton } from '../../SocialLogin/AppleLoginButton'
import { KakaoLoginButton } from '../../SocialLogin/KakaoLoginButton'
import { useWaysOn } from '../../SocialLogin/useWaysOn'
import { TextLink } from '../../TextLink'

/** For accounts of outside services, and for people without an account. */
export const OtherWays = ({ popWhenSucceed }: { popWhenSucceed?: number }) => {
  const { onLoginSucceed, onSignupRequired } = useWaysOn({ popWhenSucceed: withOneMore(popWhenSucceed) })
  // Belongs to the Kakao button alone; the email form has its own isLoading in the store.
  const [loggingIn, setLoggingIn] = useState(false)

  return (
    <View style={styles.ways}>
      <KakaoLoginButton
        useLoginText
        loggingIn={loggingIn}
        setLoggingIn={setLoggingIn}
        onLoginSucceed={onLoginSucceed}
        onSignupRequired={account => {
          logAccountEvent(AUTH_LOGS.login.start_kakao_signup)
          // Passes on what Kakao told about the person, where the link below has only an empty
          // object to give.
          onSignupRequired(account)
        }}
      />
      <AppleLoginButton isSignIn onLoginSucceed={onLoginSucceed} onSignupRequired={onSignupRequired} />
      <TextLink
        text="톨바네가 처음이세요?  "
        link="회원가입하기"
        onPress={() => {
          logAccountEvent(AUTH_LOGS.login.start_email_signup)
          onSignupRequired({})
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ ways: { gap: moderateScale(10) } })
