/*
 * Shows the member's nickname in a bar that copies it when tapped. For visitors the same bar
 * invites them to log in and leads to the login screen. Login state and nickname both come from
 * the user store, and the caller supplies `close` to put away what surrounds this view.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { clipboard } from '@/Device/clipboard'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { CopyIcon } from './CopyIcon'

const { grey } = themeColors()

/**
 * Success and failure each end in a toast, so the returned promise settles without an error from
 * the clipboard, and the press handler needn't catch one. The longer success text stays for 4.5
 * seconds.
 */
const copy = (nickname: string) =>
  clipboard.setText(nickname).then(
    () =>
      showBlackToast({
        text1: '추천인 닉네임이 클립보드에 복사되었어요.\n추천 받은 사람이 입력할 수 있도록 꼭 전달해주세요',
        visibilityTime: 4_500,
      }),
    () => showBlackToast({ text1: '복사하지 못했습니다.\n잠시 후 다시 시도해 주세요' }),
  )

/** The nickname that friends enter as their referrer. */
export const SharerInfo = ({ close }: { close: () => void }) => {
  const navigation = useAppNavigation()
  const isLoggedIn = useUserStore(state => state.isLoggedIn())
  // Falls back to an empty text, so the clipboard and the label get a string in any case. The
  // label drops empty parts: without a nickname it reads '추천인 닉네임 복사', with no double space.
  const nickname = useUserStore(state => state.user.nickname ?? '')

  // Closes first, so that the sheet doesn't stay open over the login screen.
  const goToLogin = () => {
    close()
    navigation.navigate('AuthLandingScreen', {})
  }

  return (
    <View>
      <H2 style={styles.heading}>내 추천인 닉네임</H2>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={
          isLoggedIn ? ['추천인 닉네임', nickname, '복사'].filter(Boolean).join(' ') : undefined
        }
        activeOpacity={0.8}
        onPress={() => (isLoggedIn ? copy(nickname) : goToLogin())}
        style={[styles.bar, !isLoggedIn && styles.barForVisitor]}
      >
        <H2 numberOfLines={1} style={styles.text}>
          {isLoggedIn ? nickname : '로그인하고 추천인 닉네임 받기'}
        </H2>
        {isLoggedIn && (
          <View style={styles.pill}>
            <CopyIcon />
            <H3>복사</H3>
          </View>
        )}
      </TouchableOpacity>
    </View>
  )
}

/**
 * `barForVisitor` comes after `bar` in the style list and so wins: without the pill the text is
 * centered, and the right padding grows from 6 to 16 to match the left.
 */
const styles = StyleSheet.create({
  heading: { marginBottom: moderateScale(8), ...font.semibold },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
    minHeight: moderateScale(48),
    paddingVertical: moderateScale(6),
    paddingLeft: moderateScale(16),
    paddingRight: moderateScale(6),
    borderRadius: 12,
    backgroundColor: '#eeeeee',
  },
  barForVisitor: { justifyContent: 'center', paddingRight: moderateScale(16) },
  text: {
    flexShrink: 1,
    ...font.semibold,
    fontSize: moderateScale(16),
    color: grey.mild,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(4),
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    borderRadius: 100,
    backgroundColor: grey.white,
  },
})
