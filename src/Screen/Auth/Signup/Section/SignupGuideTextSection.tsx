/*
 * Shows the heading that tells the visitor what to enter at the current sign-up step. It reads the
 * step from the shared store, so the text changes together with the page below it.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H1 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useSignupContext } from '../SignupScreenProvider'
import type { SignupStep } from '../signupSteps'

/**
 * EMAIL_VERIFY_COMPLETE and COMPLETE have no entry. For them the section returns null, so its
 * padding goes away along with the text.
 */
const guideTexts: Partial<Record<SignupStep, string>> = {
  EMAIL: '아이디로 사용하실\n이메일을 입력해 주세요',
  AUTH_CODE: '이메일로 받은\n인증번호 6자리를 입력해 주세요',
  PASSWORD: '비밀번호를 설정해주세요',
  NICKNAME: '톨바네에서 뭐라고 불러드릴까요?',
}

export const SignupGuideTextSection = () => {
  const { step } = useSignupContext()
  const text = guideTexts[step]
  if (!text) return null
  return (
    <SectionContainer style={styles.section}>
      <H1 role="heading" style={styles.text}>
        {text}
      </H1>
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  section: { paddingTop: moderateScale(12), paddingBottom: moderateScale(24) },
  text: {
    ...font.bold,
    fontSize: moderateScale(22),
    lineHeight: moderateScale(31),
    color: themeColors().grey.deep,
  },
})
