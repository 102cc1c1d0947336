/*
 * Shows a whole vote as one scrolling list: the sections of the vote are the header, the comments
 * are the rows, and a link for loading on demand is the footer. The rows are put together from
 * four lists of the comment store by sortComments, the same function the store uses to find a row
 * it scrolls to. Presses on a comment go back to the actions of that store.
 */
import { Pressable, StyleSheet, Text } from 'react-native'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { VoteCommentV2 } from '@/Component/Vote/Comment'
import { moderateScale } from '@/Helper/scale'
import type { VoteComment } from '@/Model/vote'
import { font } from '@/Resource/font'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { useReading } from '@/Store/useReading'
import { VoteDetailAdjacentVotesSection } from './Section/VoteDetailAdjacentVotesSection'
import { VoteDetailChallengeDeadlineSection } from './Section/VoteDetailChallengeDeadlineSection'
import { VoteDetailCommentInfoSection } from './Section/VoteDetailCommentInfoSection'
import { VoteDetailContentSection } from './Section/VoteDetailContentSection'
import { VoteDetailImageSection } from './Section/VoteDetailImageSection'
import { VoteDetailOptionsSection } from './Section/VoteDetailOptionsSection'
import { VoteDetailPreContentImageSection } from './Section/VoteDetailPreContentImageSection'
import { VoteDetailRevealDemoInfoSection } from './Section/VoteDetailRevealDemoInfoSection'
import { VoteDetailTitleSection } from './Section/VoteDetailTitleSection'
import { VoteDetailYoutubeSection } from './Section/VoteDetailYoutubeSection'
import { sortComments } from './sortComments'
import { useVoteDetailCommentContext, useVoteDetailCommentStore } from './VoteDetailCommentProvider'
import { useVoteDetailContext } from './VoteDetailProvider'

/** The vote itself, and below it what people say to it. */
export const VoteDetailCommentList = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const randomizeOffset = useVoteDetailContext(state => state.randomizeOffset)
  const comments = useVoteDetailCommentContext(state => state.comments)
  const postedComments = useVoteDetailCommentContext(state => state.postedComments)
  const fixedComments = useVoteDetailCommentContext(state => state.fixedComments)
  const replies = useVoteDetailCommentContext(state => state.replies)
  const commentReactions = useVoteDetailCommentContext(state => state.commentReactions)
  // While showNextPage is set, a following page is held back until somebody asks for it. Only its
  // presence matters here; the footer calls the function.
  const isNextPageWaiting = useVoteDetailCommentContext(state => state.showNextPage !== undefined)
  // Read without subscribing, because the handlers and the list's ref are set once when the store
  // is created. What changes later is selected one by one above.
  const context = useVoteDetailCommentStore().getState()
  const { applyScreeningOnComment, conditions } = voteDetail
  // Without screening everybody may reply, and the conditions are looked at only when it is
  // switched on.
  const ableToReply = useReading(() => !applyScreeningOnComment || doesUserMetBasicConditions(conditions))

  // Each row gets the reactions of the whole vote, not just its own, together with what it must
  // know of the vote.
  const renderComment = ({ item, index }: { item: VoteComment; index: number }) => (
    <VoteCommentV2
      index={index}
      randomizeOffset={randomizeOffset}
      voteAuthorId={voteDetail.authorId}
      voteDetail={voteDetail}
      comment={item}
      reactions={commentReactions}
      supportCommentChoice={voteDetail.supportCommentChoice}
      commentChosen={voteDetail.commentChosen}
      ableToReply={ableToReply}
      onPressAddComment={context.onPressAddComment}
      onPressChooseComment={context.onPressChooseComment}
      onPressReportComment={context.onPressReportComment}
      onPressCommentReact={context.toggleVoteCommentReaction}
    />
  )

  // A page that is held back leaves its load pending. The list is therefore told that nothing is
  // on its way and nothing more follows, which leaves the next step to the link in the footer.
  // Loading, Failed and Empty are null, so the vote itself stays readable in all of these states.
  return (
    <EndlessList
      listRef={context.commentListRef}
      pages={isNextPageWaiting ? { ...comments, gettingOlder: false, noMore: true } : comments}
      rows={sortComments({ fixedComments, comments, postedComments, replies })}
      onRefresh={context.getComments}
      onOlder={context.getNewerComments}
      nearEnd={0.8}
      keyExtractor={({ _id }) => _id}
      getItemType={({ fixed }) => (fixed ? 'pinned' : 'comment')}
      renderItem={renderComment}
      Header={<VoteSections />}
      Footer={<PageOnDemand />}
      Loading={null}
      Failed={null}
      Empty={null}
      spinnerColor="#BDB5EC"
      withoutPull
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * These sections take no props and read the stores themselves, so the order here is all that this
 * component decides.
 */
const VoteSections = () => (
  <>
    <VoteDetailChallengeDeadlineSection />
    <VoteDetailTitleSection />
    <VoteDetailPreContentImageSection />
    <VoteDetailContentSection />
    <VoteDetailYoutubeSection />
    <VoteDetailImageSection />
    <VoteDetailOptionsSection />
    <VoteDetailAdjacentVotesSection />
    <VoteDetailRevealDemoInfoSection />
    <VoteDetailCommentInfoSection />
  </>
)

/** Asks for the first page again when it didn't come, or shows the next one, which waits below a new comment. */
const PageOnDemand = () => {
  const failed = useVoteDetailCommentContext(state => state.comments.failed)
  // Selected instead of read through getState, since the store replaces this function and removes
  // it again.
  const showNextPage = useVoteDetailCommentContext(state => state.showNextPage)
  const { getComments } = useVoteDetailCommentStore().getState()
  // With neither a failure nor a waiting page there is no footer. If both are present, the failure
  // wins in the label as well as in the press.
  if (!failed && !showNextPage) return null
  return (
    <Pressable role="button" onPress={failed ? getComments : showNextPage} style={styles.link}>
      <Text style={styles.linkText}>{failed ? '댓글 다시 불러오기' : '댓글 더 불러오기'}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: moderateScale(120) },
  link: { alignItems: 'center', padding: moderateScale(20) },
  linkText: {
    ...font.medium,
    fontSize: moderateScale(13),
    color: themeColors().purple.text,
    textDecorationLine: 'underline',
  },
})
