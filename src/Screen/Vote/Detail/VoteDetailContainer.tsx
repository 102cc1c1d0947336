/*
 * Lays out the page of one vote and starts its work. On mount it asks for the comments and for a
 * recent copy of the vote, and hands that copy to the comment store once it arrives. Two
 * subscriptions keep the detail and comment stores up to date and end with the page. Until the
 * vote is there, the loading screen takes the place of the comments and offers the same load as
 * its retry.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAvoidingContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { VoteDetailModal } from './Modal/VoteDetailModal'
import { VoteDetailCommentInputSection } from './Section/VoteDetailCommentInputSection'
import { VoteDetailLoadingScreen } from './Section/VoteDetailLoadingScreen'
import { VoteDetailCommentList } from './VoteDetailCommentList'
import { useVoteDetailCommentStore } from './VoteDetailCommentProvider'
import { useVoteDetailContext, useVoteDetailStore } from './VoteDetailProvider'
import { VoteDetailScreenHeader } from './VoteDetailScreenHeader'

/** How long a visit is before it counts as a view, in milliseconds. */
const VIEW_TIME = 2_000

export const VoteDetailContainer = () => {
  const isLoaded = useVoteDetailContext(state => state.voteDetail._id) !== ''
  const detail = useVoteDetailStore()
  const comments = useVoteDetailCommentStore()

  // getComments isn't awaited, so neither request holds up the other. For a failed load or a vote
  // that is gone, getRecentVote gives undefined and setCommentState is skipped.
  const handleVoteDetailScreen = async () => {
    const { getComments, setCommentState } = comments.getState()
    getComments()
    const vote = await detail.getState().getRecentVote()
    if (vote) setCommentState(vote)
  }
  const onOpen = useEffectEvent(handleVoteDetailScreen)

  useEffect(() => {
    onOpen()
    // A page that unmounts after 1,500 ms clears the timer, and viewVote isn't called.
    const timer = setTimeout(detail.getState().viewVote, VIEW_TIME)
    return () => clearTimeout(timer)
  }, [detail])
  // followVote returns its unsubscribe, which the effect passes on as its cleanup.
  useEffect(() => detail.getState().followVote(), [detail])
  useEffect(() => comments.getState().followMember(), [comments])

  return (
    <KeyboardAvoidingContainer style={styles.page}>
      <VoteDetailScreenHeader />
      <View style={styles.page}>
        {isLoaded ? <VoteDetailCommentList /> : <VoteDetailLoadingScreen retry={handleVoteDetailScreen} />}
      </View>
      {isLoaded && <VoteDetailCommentInputSection />}
      <VoteDetailModal />
    </KeyboardAvoidingContainer>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: themeColors().grey.white } })
