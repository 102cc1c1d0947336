/*
 * Sets out what deleting the account means and takes the member's consent. The tick lives in the
 * resign store, where the bottom button reads it to unlock the next step, so the page itself never
 * moves on. The profile and nickname come from the user store and show which account is about to
 * go.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { UserProfileSegment } from '../../UserProfileSegment'
import { useMypageResignState, useMypageResignStore } from '../mypageResignStore'

/**
 * Each text is also its row's React key, so no two may be the same.
 */
const notices = [
  '지금 탈퇴하시면 탈퇴 후 개인 정보, 프로젝트 참여 내역, 크레딧 등의 데이터가 삭제되며, 복구할 수 없습니다.',
  '탈퇴 후 약 90일 동안 같은 계정으로 재가입하실 수 없습니다.',
  '탈퇴 및 가입을 반복할 경우, 서비스 악용 방지를 위해 재가입이 제한됩니다.',
  '자세한 내용은 개인정보처리방침을 확인해주세요.',
]

export const MypageResignAgreementPage = () => {
  // With the nickname '민들레' the heading starts '민들레님, '; an empty one drops the whole prefix, so
  // no stray '님, ' is left.
  const nickname = useUserStore(state => state.user.nickname)
  const agreeTerms = useMypageResignState(state => state.agreeTerms)
  // The whole row is the checkbox: the touchable carries the role and the state for screen
  // readers, and the CheckBox inside only draws the mark.
  const { toggleAgreeTerms } = useMypageResignStore().getState()
  return (
    <View style={styles.page}>
      <UserProfileSegment />
      <H1
        role="heading"
        style={styles.title}
      >{`${nickname ? `${nickname}님, ` : ''}정말로 탈퇴하시겠어요?`}</H1>
      <H3 style={styles.text}>회원 탈퇴를 신청하시기 전에 다음 안내사항을 반드시 읽어주세요</H3>
      <View style={styles.notices}>
        {notices.map(notice => (
          <View key={notice} style={styles.notice}>
            <H3 style={styles.text}>{'• '}</H3>
            <H3 style={[styles.text, styles.words]}>{notice}</H3>
          </View>
        ))}
      </View>
      <TouchableOpacity
        role="checkbox"
        aria-checked={agreeTerms}
        activeOpacity={0.8}
        onPress={toggleAgreeTerms}
        style={styles.consent}
      >
        <CheckBox checked={agreeTerms} backgroundColor={red.warning} />
        <H3 style={styles.words}>[필수] 위 안내사항을 확인하였으며, 동의합니다.</H3>
      </TouchableOpacity>
    </View>
  )
}

/**
 * Declared below the component that uses red, which works because the component reads it on
 * rendering, after the module has been evaluated.
 */
const { grey, red } = themeColors()
const styles = StyleSheet.create({
  page: { gap: moderateScale(16) },
  title: { marginTop: moderateScale(8), ...font.bold },
  text: { color: grey.main, lineHeight: moderateScale(22) },
  notices: { gap: 8, padding: moderateScale(16), borderRadius: 14, backgroundColor: grey.inactive },
  notice: { flexDirection: 'row' },
  words: { flex: 1 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 48 },
})
