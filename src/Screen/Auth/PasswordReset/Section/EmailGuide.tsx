/*
 * Shows bulleted hints below the email field of the password reset. Each bullet is a row built by
 * Line, and a Link inside it leads either to the sign-up or to the support chat.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'

/**
 * The bullet and the words are separate texts in a row, and the words take the remaining width, so
 * wrapped lines stay clear of the bullet.
 */
const Line = ({ children }: { children: ReactNode }) => (
  <View style={styles.line}>
    <H4 style={styles.text}>{' •  '}</H4>
    <H4 style={[styles.text, styles.words]}>{children}</H4>
  </View>
)

/**
 * Being a text nested in the text of a Line, the link flows and wraps with the sentence around it.
 */
const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <H4 role="link" onPress={onPress} style={[styles.text, styles.link]}>
    {text}
  </H4>
)

/** For people who don't know the address of their account, or have none. */
export const EmailGuide = () => {
  const navigation = useAppNavigation()
  return (
    <View style={styles.guide}>
      <Line>회원가입 시 등록한 이메일을 입력하신 후 '이메일로 인증번호 보내기' 버튼을 눌러주세요!</Line>
      <Line>
        톨바네에 가입된 이메일이 없다면 회원가입 후 비밀번호 찾기를 사용해 보세요
        <Link text=" [회원가입하러 가기]" onPress={() => navigation.replace('SignupScreen', {})} />
      </Line>
      <View style={styles.emptyLine} />
      <Line>
        회원가입 시 등록한 이메일이 기억나지 않는다면
        <Link text=" [카카오톡 문의하기] " onPress={openKakaoChatURL} />를 이용해주세요
      </Line>
    </View>
  )
}

/**
 * Read once when the module loads, so the styles keep these colours from then on.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  guide: { marginTop: moderateScale(20) },
  line: { flexDirection: 'row', marginBottom: moderateScale(4) },
  emptyLine: { height: moderateScale(12) },
  text: { lineHeight: moderateScale(20), color: grey.mild },
  words: { flex: 1 },
  link: { ...font.semibold, color: purple.text },
})
