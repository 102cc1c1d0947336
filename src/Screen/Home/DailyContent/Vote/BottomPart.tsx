/*
 * Chooses the buttons under the vote. While a vote is open there is the one that casts it;
 * afterwards come the day's closing button or, once that is done, the ways to the comments and to
 * the next content. The vote itself is cast through the context.
 */
import { RadiusButtonV3 } from '@/Component/Button'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { FinishDayButton, MoreCreditButton, PageFoot, pageButton } from '../pageParts'

interface Props {
  /** There is a vote to answer, or the answered one is there. */
  hasVote: boolean
  voteLoading: boolean
  selectedOptionIndexes: number[]
  leaveDeletedVote: () => void
}

export const BottomPart = ({ hasVote, voteLoading, selectedOptionIndexes, leaveDeletedVote }: Props) => {
  const context = useDailyContentContext()
  const { todayVote, participateVoteToday, participating, nextDailyContent } = context

  // Only a deleted vote needs the page's help, since it has to be replaced by another one.
  const vote = async () => {
    const outcome = await context.participateTodayVote({ vote: todayVote, selectedOptionIndexes })
    if (outcome === 'DELETED') leaveDeletedVote()
  }

  // The two states give the foot different keys, so React builds it anew instead of turning the
  // voting button into the next one.
  const isOpen = hasVote && !participateVoteToday
  const getButtons = () => {
    if (isOpen) {
      return (
        <RadiusButtonV3
          color="PURPLE"
          text="투표하기"
          disabled={selectedOptionIndexes.length === 0}
          loading={participating}
          onPress={vote}
          style={pageButton}
        />
      )
    }
    if (context.didNotCheckTodayDailyAccomplishment) return <FinishDayButton />
    // The button for the comments steps back to a hollow one when there is a next content to go
    // to.
    return (
      <>
        {(hasVote || voteLoading) && (
          <RadiusButtonV3
            color="PURPLE"
            variant={nextDailyContent ? 'HOLLOW' : 'SOLID'}
            text="댓글도 확인하러 가기"
            loading={voteLoading}
            onPress={() => context.gotoTodayParticipatedVoteDetail(todayVote._id)}
            style={pageButton}
          />
        )}
        {nextDailyContent && <MoreCreditButton onPress={context.gotoNextDailyContent} />}
      </>
    )
  }
  return <PageFoot key={isOpen ? 'VOTE' : 'VOTED'}>{getButtons()}</PageFoot>
}
