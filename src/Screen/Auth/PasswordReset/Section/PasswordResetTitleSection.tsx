/*
 * Shows the fixed heading of the password reset, with a line beneath it saying that the code comes
 * by email.
 */
import { SectionContainer } from '@/Component/Container'
import { MypageFunctionText } from '@/Component/Text'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

export const PasswordResetTitleSection = () => (
  <SectionContainer style={{ gap: moderateScale(8) }}>
    <MypageFunctionText text="비밀번호 재설정" />
    <H2 style={{ color: themeColors().grey.mild }}>이메일로 인증번호 받기</H2>
  </SectionContainer>
)
