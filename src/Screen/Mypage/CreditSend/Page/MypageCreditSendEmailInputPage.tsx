/*
 * Finds the receiver by email, the first step of giving credit. Typing changes the input in the
 * store, and the search there fills in the receiver and the flags from which this page draws its
 * frame, hint and guide.
 */
import { StyleSheet, View } from 'react-native'
import { TextInputSubText } from '@/Component/Text'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { ReceiverSearch } from '@/Segment/CreditSend/ReceiverSearch'
import { SendTitle, Strong } from '@/Segment/CreditSend/SendTitle'
import { useMypageCreditSendState, useMypageCreditSendStore } from '../mypageCreditSendStore'

export const MypageCreditSendEmailInputPage = () => {
  const email = useMypageCreditSendState(state => state.input.email)
  const isFound = useMypageCreditSendState(({ receiver }) => receiver._id !== '')
  // Tells a search that found nobody from one not yet made. Without it the red hint and the guide
  // would already stand there before the member has searched.
  const triedFinding = useMypageCreditSendState(state => state.triedFinding)
  const inProgress = useMypageCreditSendState(state => state.inProgress)
  const { setInput, findReceiver } = useMypageCreditSendStore().getState()
  // The frame turns purple only with both an email and a found receiver. The hint has one of two
  // texts, and the guide follows only when a search found nobody.
  return (
    <View style={styles.page}>
      <SendTitle>
        <Strong>받는 분</Strong>의 <Strong>이메일</Strong>을 알려주세요.
      </SendTitle>
      <View style={[styles.frame, email && isFound ? styles.found : null]}>
        <ReceiverSearch
          label="받는 분의 이메일"
          keyboardType="email-address"
          value={email}
          onChangeText={text => setInput({ email: text })}
          searching={inProgress}
          onSearch={findReceiver}
        />
      </View>
      <TextInputSubText
        visible={triedFinding}
        color={isFound ? 'PURPLE' : 'RED'}
        text={isFound ? '  * 선물 가능한 계정입니다.' : '  * 조회할 수 없는 계정입니다.'}
        style={styles.hint}
      />
      {triedFinding && !isFound && <WrongEmailGuide />}
    </View>
  )
}

/**
 * The bullet and the words are separate texts in a row, and the words take the remaining width, so
 * a second line starts under the words and not under the bullet. Each text is also its own key, so
 * no two may be the same.
 */
const WrongEmailGuide = () => (
  <View style={styles.guide}>
    {[
      '이메일에 오타가 있는지 확인해주세요.',
      '학생 인증을 완료한 동일 대학 소속 계정에 한해 조회 하실 수 있습니다.',
    ].map(text => (
      <View key={text} style={styles.line}>
        <H4 style={styles.guideText}>{'•  '}</H4>
        <H4 style={[styles.guideText, styles.words]}>{text}</H4>
      </View>
    ))}
  </View>
)

/**
 * The colours are read once when the module loads, not at each render.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  page: { paddingHorizontal: 24 },
  frame: { marginTop: moderateScale(24), borderWidth: 1, borderColor: '#ECECEC', borderRadius: 12 },
  found: { borderColor: purple.text },
  hint: { marginTop: moderateScale(8), fontSize: moderateScale(12) },
  guide: {
    gap: moderateScale(8),
    marginTop: moderateScale(16),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: grey.inactive,
  },
  line: { flexDirection: 'row' },
  guideText: { color: grey.main, lineHeight: moderateScale(18) },
  words: { flex: 1 },
})
