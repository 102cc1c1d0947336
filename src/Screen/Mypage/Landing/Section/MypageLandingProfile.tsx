/*
 * Heads the page with who is logged in, or with an invitation to log in. The login state picks one
 * of two components, and both pass their presses to the shared link helper: a member goes to the
 * settings, a guest to the login.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { LinearGradeintContainer } from '@/Component/Header'
import { CharacterThumbnailIcon } from '@/Component/Icon'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { useMypageLink } from '../useMypageLink'

export const MypageLandingProfile = () => {
  // The selector calls `isLoggedIn`, so what is watched is its result, and the profile switches as
  // soon as that changes.
  const isMember = useUserStore(state => state.isLoggedIn())
  return <SectionContainer>{isMember ? <LoggedInProfile /> : <BlankProfile />}</SectionContainer>
}

/**
 * Kept apart from the blank profile so that the member's data is read while somebody is logged in.
 * The whole profile is one button here.
 */
const LoggedInProfile = () => {
  const { _id, nickname, email } = useUserStore(state => state.user)
  const follow = useMypageLink()
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.8}
      onPress={() =>
        follow({ screen: 'MypageSettingScreen', log: MYPAGE_LOGS.landing.goto_setting_by_profile })
      }
      style={styles.profile}
    >
      <CharacterThumbnailIcon userId={_id} size="64" />
      <H1 style={styles.name}>{nickname}</H1>
      <H3 style={styles.email}>{email}</H3>
    </TouchableOpacity>
  )
}

/**
 * Has the same outline as a member's profile, with a plain disc for the picture. Here the login
 * button alone can be pressed, not the area around it.
 */
const BlankProfile = () => {
  const follow = useMypageLink()
  return (
    <View style={styles.profile}>
      <LinearGradeintContainer style={styles.disc} />
      <H1 style={styles.name}>로그인이 필요합니다</H1>
      <TouchableOpacity
        role="button"
        activeOpacity={0.8}
        onPress={() => follow({ screen: 'AuthLandingScreen', log: MYPAGE_LOGS.landing.goto_auth_landing })}
        style={styles.login}
      >
        <H3 style={styles.loginText}>로그인</H3>
      </TouchableOpacity>
    </View>
  )
}

const { grey, purple } = themeColors()
/**
 * The disc is 64 wide with a radius of 32, half of that, which makes it a circle; its size matches
 * the member's picture, so the name stands at the same height in both profiles.
 */
const styles = StyleSheet.create({
  profile: { alignItems: 'center' },
  disc: { width: 64, height: 64, borderRadius: 32 },
  // A long nickname has no gap at which it would break by itself.
  name: { maxWidth: '100%', marginTop: moderateScale(12), ...font.bold, textAlign: 'center' },
  email: { marginTop: 4, color: grey.mild },
  login: {
    justifyContent: 'center',
    minHeight: 44,
    marginTop: moderateScale(10),
    paddingHorizontal: moderateScale(28),
    borderWidth: 1,
    borderColor: purple.main,
    borderRadius: 100,
  },
  loginText: { ...font.semibold, color: purple.text },
})
