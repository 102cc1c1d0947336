/*
 * Tells the visitor that the address is verified, then moves on without any input. The step
 * changes through the shared store, from EMAIL_VERIFY_COMPLETE to PASSWORD.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { FullViewPage } from '@/Component/Container'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useSignupContext } from '../SignupScreenProvider'
import { CheckMarkAnimation } from './CheckMarkAnimation'

const TIME_TO_SEE = 1_650

export const SignupVerifyEmailCompletePage = () => {
  const { goNextStep } = useSignupContext()

  useEffect(() => {
    // goNextStep is made once per store, so a re-render doesn't start the wait again.
    const end = setTimeout(goNextStep, TIME_TO_SEE)
    // Without this, a timer that outlives the page would push the sign-up one step further from
    // whatever step it is on by then.
    return () => clearTimeout(end)
  }, [goNextStep])

  return (
    <FullViewPage
      PageContent={
        <View style={styles.upperPart}>
          <CheckMarkAnimation />
          <H1 role="status" style={styles.text}>
            이메일 인증 성공!
          </H1>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  upperPart: { alignItems: 'center', justifyContent: 'flex-end', height: `${(5 / 9) * 100}%` },
  text: {
    marginTop: moderateScale(16),
    ...font.bold,
    fontSize: moderateScale(22),
    color: themeColors().grey.deep,
  },
})
