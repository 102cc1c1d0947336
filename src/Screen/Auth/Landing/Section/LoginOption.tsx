/*
 * Offers Kakao, Apple and email as ways in, plus a link for people who have an account. The Kakao
 * and Apple buttons report to the two handlers of useWaysOn: one for a login that worked, one for
 * an account that still has to sign up. The email button has no account to look up, so it goes
 * straight to the signup handler.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { useAppNavigation } from '@/Navigation/navigation'
import type { StackRoutes } from '@/Navigation/routes'
import { logAccountEvent } from '../../logAccountEvent'
import { withOneMore } from '../../popCounts'
import { AppleLoginButton } from '../../SocialLogin/AppleLoginButton'
import { KakaoLoginButton } from '../../SocialLogin/KakaoLoginButton'
import { EmailLogo } from '../../SocialLogin/logos'
import { socialButtonStyles } from '../../SocialLogin/socialButtonStyles'
import { useWaysOn } from '../../SocialLogin/useWaysOn'
import { TextLink } from '../../TextLink'
import { SignupTooltip } from './SignupTooltip'

interface Props {
  params: NonNullable<StackRoutes['AuthLandingScreen']>
  comeFromOnboarding: boolean
}

export const LoginOption = ({ params, comeFromOnboarding }: Props) => {
  const { serviceValue, popWhenSucceed } = params
  const navigation = useAppNavigation()
  // This count goes through withOneMore first, while LoginScreen below gets it without that step.
  const { onLoginSucceed, onSignupRequired } = useWaysOn({
    serviceValue,
    popWhenSucceed: withOneMore(popWhenSucceed),
  })
  // Kept here and not in the Kakao button, because the login link must know of a running login
  // too.
  const [loggingIn, setLoggingIn] = useState(false)

  return (
    <SectionContainer style={styles.section}>
      <View>
        {comeFromOnboarding && <SignupTooltip />}
        <KakaoLoginButton
          loggingIn={loggingIn}
          setLoggingIn={setLoggingIn}
          onLoginSucceed={onLoginSucceed}
          onSignupRequired={account => {
            logAccountEvent(AUTH_LOGS.landing.start_kakao_signup(serviceValue))
            onSignupRequired(account)
          }}
        />
      </View>
      <AppleLoginButton onLoginSucceed={onLoginSucceed} onSignupRequired={onSignupRequired} />
      <RadiusButtonV2
        text="이메일로 시작하기"
        TextLeftIcon={<EmailLogo />}
        onPress={() => {
          logAccountEvent(AUTH_LOGS.landing.start_email_signup(serviceValue))
          // The empty object says that no outside service has told anything about the person.
          onSignupRequired({})
        }}
        style={[socialButtonStyles.button, styles.emailButton]}
        textStyle={[socialButtonStyles.label, styles.emailLabel]}
      />
      <TextLink
        text="이미 계정이 있어요 "
        link="로그인"
        onPress={() => {
          // Leaving now would take this screen away while the Kakao login is still under way.
          if (loggingIn) return
          logAccountEvent(AUTH_LOGS.landing.goto_login)
          // Replacing keeps the stack as high as it was, so a count of 3 stays 3. With no count, 1
          // is passed, which pops LoginScreen alone instead of the 2 that EmailLogin falls back
          // to.
          navigation.replace('LoginScreen', { popWhenSucceed: popWhenSucceed || 1 })
        }}
      />
    </SectionContainer>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  section: { gap: moderateScale(10) },
  emailButton: { borderWidth: 1, borderColor: '#D9DCE5', backgroundColor: grey.white },
  emailLabel: { color: grey.deep },
})
