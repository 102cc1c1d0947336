import { FlashList } from '@shopify/flash-list'
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native'
import { useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import { themeColors } from '@/Component/Theme/theme'
import { VoteCommentV2 } from '@/Component/Vote/Comment'
import { moderateScale } from '@/Helper/scale'
import type { VoteComment } from '@/Model/vote'
import { doesUserMetBasicConditions } from '@/Store/participationConditions'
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
  const { voteDetail, randomizeOffset } = useVoteDetailContext()
  const context = useStore(
    useVoteDetailCommentStore(),
    useShallow(({ commentInput: _, ...state }) => state),
  )
  const { fixedComments, comments, replies } = context
  const sortedComments = sortComments({ fixedComments, comments, replies })
  const { applyScreeningOnComment, conditions } = voteDetail
  const ableToReply = useReading(() => !applyScreeningOnComment || doesUserMetBasicConditions(conditions))

  const renderComment = ({ item, index }: { item: VoteComment; index: number }) => (
    <VoteCommentV2
      index={index}
      randomizeOffset={voteDetail.anonymous ? randomizeOffset : 0}
      voteAuthorId={voteDetail.authorId}
      voteDetail={voteDetail}
      comment={item}
      reactions={context.commentReactions}
      supportCommentChoice={voteDetail.supportCommentChoice}
      commentChosen={voteDetail.commentChosen}
      ableToReply={ableToReply}
      onPressAddComment={context.onPressAddComment}
      onPressChooseComment={context.onPressChooseComment}
      onPressReportComment={context.onPressReportComment}
      onPressCommentReact={context.toggleVoteCommentReaction}
    />
  )

  return (
    <FlashList
      ref={context.commentListRef}
      data={sortedComments}
      keyExtractor={({ _id }) => _id}
      getItemType={({ fixed }) => (fixed ? 'pinned' : 'comment')}
      renderItem={renderComment}
      ListHeaderComponent={<VoteSections />}
      ListFooterComponent={<Footer />}
      onEndReached={context.onReachEnd}
      onEndReachedThreshold={0.8}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  )
}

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

/** Stands for the next page while it comes, or while it waits to be asked for. */
const Footer = () => {
  const { gettingNewer, pageOnDemand, comments, getComments, getNewerComments } =
    useVoteDetailCommentContext()
  if (gettingNewer) return <ActivityIndicator size={24} color="#BDB5EC" style={styles.spinner} />
  if (!pageOnDemand) return null
  const hasComments = comments.length > 0
  return (
    <Pressable role="button" onPress={hasComments ? getNewerComments : getComments} style={styles.retry}>
      <Text style={styles.retryText}>{hasComments ? '댓글 더 불러오기' : '댓글 다시 불러오기'}</Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: moderateScale(120) },
  spinner: { marginVertical: 8 },
  retry: { alignItems: 'center', padding: moderateScale(20) },
  retryText: {
    fontFamily: 'Pretendard-Medium',
    fontSize: moderateScale(13),
    color: themeColors().purple.text,
    textDecorationLine: 'underline',
  },
})
