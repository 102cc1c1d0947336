/*
 * Looks up the receiver of the credit by nickname and lets the sender choose one of the accounts
 * found. Typing goes to the store, which searches after a pause; the header and the list then
 * follow `accounts` and `hasResult`. Choosing a row sets `targetAccount`, which the button of this
 * step waits for. When the search has answered with nobody, an invitation to register as a partner
 * stands in place of the rows.
 */
import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { tellSharingFailed } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import { shareRequestPartnerRegisterOnKakaoFeed } from '@/Navigation/kakaoFeeds'
import { font } from '@/Resource/font'
import { ReceiverSearch } from '@/Segment/CreditSend/ReceiverSearch'
import { SendTitle, Strong } from '@/Segment/CreditSend/SendTitle'
import { PartnerLogo } from '@/Segment/Partner/PartnerLogo'
import { useUserStore } from '@/Store/Member/userStore'
import { AccountNotFoundIcon } from '../AccountNotFoundIcon'
import { hasResult, useCreditSendScreenState, useCreditSendScreenStore } from '../creditSendScreenStore'

export const PartnerCreditSendFindPage = () => {
  const nicknameInput = useCreditSendScreenState(state => state.nicknameInput)
  const searching = useCreditSendScreenState(state => state.searching)
  // False while a first search is still running, so the header doesn't claim that an account is
  // missing. Accounts from an earlier search keep it true while the next one runs, as long as the
  // input isn't empty.
  const isLookedUp = useCreditSendScreenState(hasResult)
  const { setNicknameInput, searchAccounts } = useCreditSendScreenStore().getState()
  return (
    <View style={styles.page}>
      <PartnerInfo />
      <SendTitle>
        <Strong>받는 분</Strong>의 <Strong>톨바네 닉네임</Strong>을 알려주세요.
      </SendTitle>
      <View style={styles.box}>
        <ReceiverSearch
          label="받는 분의 톨바네 닉네임"
          value={nicknameInput}
          onChangeText={setNicknameInput}
          searching={searching}
          onSearch={searchAccounts}
        />
        {isLookedUp && <ListHeader />}
        <List />
      </View>
    </View>
  )
}

const PartnerInfo = () => {
  // Without a `partnerId` the name is ignored, even if the user still carries one; the whole block
  // then disappears.
  const partnerName = useUserStore(state => state.user.partnerId && state.user.partnerName)
  if (!partnerName) return null
  return (
    <View style={styles.partner}>
      <PartnerLogo size={32} />
      <H2 style={styles.strong}>{partnerName.split(' |')[0]}</H2>
    </View>
  )
}

/**
 * Rendered once `hasResult` holds, so an empty list here means that the search answered with
 * nobody, not that it is pending or has failed.
 */
const ListHeader = () => {
  const isEmpty = useCreditSendScreenState(state => state.accounts.length === 0)
  return (
    <>
      <View style={styles.listHeader}>
        {isEmpty ? <AccountNotFoundIcon /> : <PartnerLogo size={28} />}
        {isEmpty ? (
          <H3>조회할 수 없는 계정입니다</H3>
        ) : (
          <View style={styles.words}>
            <H3>아래는 같은 단체의 파트너 회원들입니다</H3>
            <H4 style={styles.mild}>파트너로 등록한 계정만 조회 가능합니다</H4>
          </View>
        )}
      </View>
      <View style={styles.divider} />
    </>
  )
}

const List = () => {
  const accounts = useCreditSendScreenState(state => state.accounts)
  // Compared by `_id` and not by object, since a new search brings new objects for the same
  // accounts. The choice itself outlives a search, so it may be an account that has no row at the
  // moment.
  const chosen = useCreditSendScreenState(state => state.targetAccount?._id)
  // An empty list alone doesn't prove that nobody was found. With 'abc' typed and no accounts,
  // this is false during the search, true after an empty answer, and false again if the search
  // failed.
  const isLookedUp = useCreditSendScreenState(hasResult)
  const { setTargetAccount } = useCreditSendScreenStore().getState()
  // With 'handled', a tap on a row chooses it at once even while the keyboard is up, instead of
  // being spent on closing the keyboard.
  return (
    <FlatList
      role="radiogroup"
      data={accounts}
      keyExtractor={({ _id }) => _id}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      ListEmptyComponent={isLookedUp ? <RegistrationRequest /> : null}
      renderItem={({ item }) => (
        <TouchableOpacity
          role="radio"
          aria-checked={item._id === chosen}
          activeOpacity={0.8}
          onPress={() => setTargetAccount(item)}
          style={[styles.row, item._id === chosen && styles.chosen]}
        >
          <H3 style={styles.nickname}>{item.nickname || '회원'}</H3>
          {item._id === chosen && <CheckSymbol size={18} color={purple.main} />}
        </TouchableOpacity>
      )}
    />
  )
}

/**
 * Reads the nickname at the moment of the tap, outside of rendering, so the component needs no
 * subscription to the user. A failed share ends in a toast and not in an unhandled rejection.
 */
const requestRegistration = () =>
  shareRequestPartnerRegisterOnKakaoFeed({ nickname: useUserStore.getState().user.nickname }).catch(
    tellSharingFailed,
  )

/** Whoever isn't found may not have registered with the organisation yet. */
const RegistrationRequest = () => {
  // The share runs through `useBusy`, whose busy flag is left out here because the link has no
  // loading look.
  const [, run] = useBusy()
  return (
    <View style={styles.note}>
      <H4 style={styles.noteText}>
        {
          '• 닉네임에 띄어쓰기가 있는지 확인해주세요.\n\n• 파트너 등록을 완료한 계정에 한해 조회 하실 수 있습니다. 받는 분에게 톨바네 파트너 등록을 요청하세요!\n  '
        }
      </H4>
      <Text role="link" onPress={() => run(requestRegistration)} style={styles.link}>
        파트너 등록 요청 보내기
      </Text>
    </View>
  )
}

/**
 * Stands below the components that use these colours and styles, which works because they read
 * them when they render, after the module has loaded.
 */
const { grey, purple, blue } = themeColors()
const styles = StyleSheet.create({
  // A tap beside its content goes to what lies behind, and puts the keyboard away.
  page: { flex: 1, paddingHorizontal: 24, pointerEvents: 'box-none' },
  partner: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: moderateScale(12) },
  strong: { ...font.semibold },
  box: {
    maxHeight: '60%',
    marginTop: moderateScale(20),
    borderWidth: 1,
    borderColor: purple.text,
    borderRadius: 12,
    overflow: 'hidden',
  },
  listHeader: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: moderateScale(12) },
  words: { flex: 1, gap: 2 },
  mild: { color: grey.mild },
  divider: { alignSelf: 'center', width: '90%', height: 1, backgroundColor: grey.disabled },
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: moderateScale(16),
    backgroundColor: grey.white,
  },
  chosen: { backgroundColor: '#E7E4F5' },
  nickname: { flex: 1 },
  note: {
    margin: moderateScale(12),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: grey.inactive,
  },
  noteText: { color: grey.main, lineHeight: moderateScale(18) },
  link: {
    ...font.medium,
    fontSize: moderateScale(13),
    color: blue.text,
    textDecorationLine: 'underline',
  },
})
