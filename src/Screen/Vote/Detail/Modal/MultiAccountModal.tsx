/*
 * Lists the accounts that the logged-in member may comment as and keeps the choice in the comment
 * store. The list comes from a table of constants, looked up by the member's own email. A press on
 * an account stores it, the release button clears it, and both close the modal through the detail
 * store. As the choice lives in the comment store, it outlasts this card.
 */
import { Fragment } from 'react'
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native'
import { ModalContentContainer } from '@/Component/Modal'
import { H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useVoteDetailCommentContext, useVoteDetailCommentStore } from '../VoteDetailCommentProvider'
import { useVoteDetailStore } from '../VoteDetailProvider'
import type { CommentAccount } from '../voteDetail'

/** Operators choose here as whom they seem to comment. */
export const MultiAccountModal = () => {
  const { setModalVisible } = useVoteDetailStore().getState()
  // Subscribed rather than read once, since the mark on the chosen account and the release button
  // both depend on it.
  const multiAccount = useVoteDetailCommentContext(state => state.multiAccount)
  const { setMultiAccount } = useVoteDetailCommentStore().getState()
  const email = useUserStore(state => state.user.email)
  const table = useDynamicOperationConstant(state => state.MULTI_ACCOUNT_TABLE)
  // A member whose email isn't in the table gets an empty list instead of an error.
  const accounts = table.find(entry => entry.email === email)?.accounts ?? []

  // Without an argument it clears the choice. That is why the release button wraps it in an arrow
  // function: passed on directly, it would take the press event for an account.
  const choose = (account?: CommentAccount) => {
    setMultiAccount(account)
    setModalVisible(false)
  }

  // The email identifies an account here, as the React key and for the mark, so it must be unique
  // within one member's list. Comparing emails instead of objects still finds the chosen account
  // when the table has been replaced. A rule is drawn before every account but the first: three
  // accounts get two rules.
  return (
    <ModalContentContainer style={styles.card}>
      <ScrollView style={styles.list}>
        {accounts.map((account, index) => (
          <Fragment key={account.email}>
            {index > 0 && <View style={styles.rule} />}
            <Pressable role="button" onPress={() => choose(account)} style={styles.account}>
              {account.email === multiAccount?.email && <Text style={styles.selected}>선택됨</Text>}
              <H2 style={styles.nickname}>{account.nickname}</H2>
              <H4 style={styles.description}>{account.description}</H4>
            </Pressable>
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {multiAccount && (
          <Pressable role="button" hitSlop={10} onPress={() => choose()}>
            <H2 style={styles.release}>다중 계정 해제</H2>
          </Pressable>
        )}
        <Pressable role="button" hitSlop={10} onPress={() => setModalVisible(false)}>
          <H2 style={styles.close}>닫기</H2>
        </Pressable>
      </View>
    </ModalContentContainer>
  )
}

const { grey, red } = themeColors()
/**
 * The list fills what the buttons leave of the card's 80% height, so a long list scrolls while the
 * buttons stay in view.
 */
const styles = StyleSheet.create({
  card: { height: '80%', paddingBottom: 16 },
  list: { flex: 1 },
  rule: { height: 1, backgroundColor: '#E7E7E7' },
  account: { alignItems: 'flex-start', gap: moderateScale(4), paddingVertical: moderateScale(14) },
  selected: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    ...font.semibold,
    fontSize: moderateScale(11),
    color: '#C2255C',
    backgroundColor: '#FFE0EB',
    overflow: 'hidden',
  },
  nickname: { ...font.semibold, color: grey.black },
  description: { color: grey.mild },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', paddingTop: moderateScale(16) },
  release: { ...font.medium, color: red.warning },
  close: { ...font.medium, color: grey.main },
})
