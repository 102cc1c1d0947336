/*
 * Draws the line above the comments: their number, up to two links that open modals, and a spinner
 * while comments load. The vote comes from the detail store, the loading flag from the comment
 * store, and whether the member wrote the vote from the user store. Nothing is changed here
 * directly; the links only ask the detail store to show a modal.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { isAuthor } from '@/Helper/isAuthor'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { useReading } from '@/Store/useReading'
import { useVoteDetailCommentContext } from '../VoteDetailCommentProvider'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

/** The head of the comments. */
export const VoteDetailCommentInfoSection = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const { showModal } = useVoteDetailStore().getState()
  // A vote without a comment count is shown with 0, and the same 0 keeps the link for ending the
  // choice away.
  const { authorId, commentsNum = 0, supportCommentChoice, commentChosen } = voteDetail
  const commentLoading = useVoteDetailCommentContext(state => state.comments.loading)
  // The operation constant is asked through `useReading` and `getState`, so this component doesn't
  // subscribe to that store itself.
  const multiAccount = useReading(() => useDynamicOperationConstant.getState().getMultiAccountAvailable())
  // The comparison is made inside the selector, which hands back a plain boolean rather than the
  // whole user.
  const author = useUserStore(state => isAuthor(state.user._id, authorId))
  // Votes from before the choosing carry no `commentChosen`.
  const mayStopChoosing = author && commentsNum > 0 && supportCommentChoice && commentChosen === false

  // The spinner stands below the row and doesn't replace it, so count and links stay usable while
  // comments load.
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Text style={styles.count}>{`댓글  ${commentsNum}`}</Text>
        {multiAccount && (
          <Pressable
            role="button"
            onPress={() => showModal({ modalType: 'MULTI_ACCOUNT' })}
            style={styles.touch}
          >
            <Text style={styles.accounts}>다중 계정 선택</Text>
          </Pressable>
        )}
        {mayStopChoosing && (
          <Pressable
            role="button"
            onPress={() => showModal({ modalType: 'CLOSE_COMMENT_CHOOSE' })}
            style={styles.touch}
          >
            <Text style={styles.stopChoosing}>채택하고 싶은 댓글이 없어요.</Text>
          </Pressable>
        )}
      </View>
      {commentLoading && <ActivityIndicator color={purple.main} style={styles.spinner} />}
    </View>
  )
}

const { grey, purple } = themeColors()
/**
 * Shared by both links, which add just their colour and, for one, the underline.
 */
const link = { ...font.medium, fontSize: moderateScale(12) }
const styles = StyleSheet.create({
  section: { borderTopWidth: 6, borderTopColor: grey.inactive },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(8),
    paddingTop: moderateScale(16),
    paddingBottom: moderateScale(4),
    paddingHorizontal: 20,
  },
  count: { ...font.bold, fontSize: moderateScale(15), color: grey.black },
  // High enough for a finger, without moving the row's neighbours.
  touch: { paddingVertical: 14, marginVertical: -14 },
  accounts: { ...link, color: purple.text },
  stopChoosing: { ...link, color: grey.mild, textDecorationLine: 'underline' },
  spinner: { marginVertical: moderateScale(16) },
})
