/*
 * Explains the choice of an account: the logo, what to do, who is logged in, a notice about credit
 * and a link to the support chat. Only the email comes from a store; the other texts are fixed.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { Logo } from '@/Resource/Logo'
import { useUserStore } from '@/Store/Member/userStore'

export const MultiAccountHeaderSection = () => {
  // Selects the email alone, so changes to the member's other fields don't redraw the section.
  const email = useUserStore(state => state.user.email)
  // The email's line uses a ternary because `&&` would pass an empty email on as a bare string,
  // which React Native accepts only inside a text. The link is nested in its sentence so that it
  // flows with the words.
  return (
    <SectionContainer style={styles.section}>
      <Logo style={styles.logo} />
      <H3 style={styles.guide}>아래의 계정 중 본인인증을 진행할 계정을 선택해주세요</H3>
      {email ? <H3 style={styles.email}>{`현재 로그인한 계정: ${email}`}</H3> : null}
      <H4 style={styles.notice}>
        크레딧의 경우 일정 기간 동안만 선택하신 계정으로 통합을 도와드리고 있습니다. 통합 후 푸시알림을
        보내드릴 예정입니다.
      </H4>
      <H4 style={styles.help}>
        {'통합 과정에 문제가 있으신가요?  '}
        <H4 accessibilityRole="link" onPress={openKakaoChatURL} style={styles.link}>
          [카카오톡 문의하기]
        </H4>
      </H4>
    </SectionContainer>
  )
}

const { grey, red } = themeColors()
const styles = StyleSheet.create({
  section: { paddingVertical: moderateScale(16) },
  logo: { alignSelf: 'center', width: '80%', marginBottom: moderateScale(24) },
  guide: { marginBottom: moderateScale(8), lineHeight: moderateScale(19), color: grey.main },
  email: { marginBottom: moderateScale(16), ...font.bold, color: grey.main },
  notice: { marginBottom: moderateScale(16), lineHeight: moderateScale(18), color: red.warning },
  help: { lineHeight: moderateScale(18), color: grey.main },
  link: { color: grey.main, textDecorationLine: 'underline' },
})
