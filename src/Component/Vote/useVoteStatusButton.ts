import type { TextStyle, ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote } from '@/Model/vote'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { AppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useVoteStore, type VoteStore } from '@/Store/voteStore'
import { offerVoteResult, openVoteStatistics } from './openVoteStatistics'
import { getVoteAction } from './voteAction'
import { useVoteStanding } from './voteStanding'

/** Null when the vote wasn't cast, "DELETED" when it is gone. */
export type VoteParticipationResult = Awaited<ReturnType<VoteStore['participateVote']>>

export interface VoteStatusButtonProps {
  navigation: AppNavigation
  vote: Vote
  selectedOptionIndexes: number[]
  /** The vote is being cast. */
  participating: boolean
  setParticipating: (participating: boolean) => void
  firebaseLogNameOnParticiapte: string
  firebaseLogNameOnShowResult: string
  firebaseLogNameOnGotoStatistic: string
  firebaseLogNameOnShare: string
}

interface ButtonState {
  text: string
  loadingText?: string
  disabled?: boolean
  loading?: boolean
  onPress: () => void
  style: ViewStyle
  textStyle: TextStyle
}

const { grey, purple } = themeColors()
const look = (backgroundColor: string, color: string) => ({
  style: { backgroundColor },
  textStyle: { color },
})
const strong = look(purple.main, grey.white)
const calm = look(purple.mild, purple.text)
const waiting = look('#E9EBF1', grey.mild)

/** The one button under a vote's options, whichever button draws it. */
export const useVoteStatusButton = (
  {
    navigation,
    vote,
    selectedOptionIndexes,
    participating,
    setParticipating,
    firebaseLogNameOnParticiapte,
    firebaseLogNameOnShowResult,
    firebaseLogNameOnGotoStatistic,
    firebaseLogNameOnShare,
  }: VoteStatusButtonProps,
  onEnd: (result: VoteParticipationResult) => void,
): ButtonState => {
  const action = getVoteAction(vote, useVoteStanding(vote))

  const onPressShowResult = () => {
    makeFirebaseLogEvent(firebaseLogNameOnShowResult)
    offerVoteResult(vote)
  }

  const onPressStat = () =>
    openVoteStatistics({
      vote,
      navigation,
      firebaseLogNameOnGotoStatistic,
      firebaseLogNameOnShare,
      offerPayment: () => offerVoteResult(vote),
    })

  const onPressParticipate = () => {
    if (participating) return
    setParticipating(true)
    makeFirebaseLogEvent(firebaseLogNameOnParticiapte)
    useVoteStore
      .getState()
      .participateVote({ vote, selectedOptionIndexes })
      .then(onEnd)
      .finally(() => setParticipating(false))
  }

  const onPressLink = () => {
    makeFirebaseLogEvent(VOTE_LOGS.goto_outer_ink)
    navigateInAppScreen({ navigation, destination: vote.CTAButtonAfterParticipation?.destination })
  }

  if (action === 'PAY_FOR_RESULT') return { text: '결과 확인하기', onPress: onPressShowResult, ...calm }
  if (action === 'STATISTICS') return { text: '통계 결과 확인', onPress: onPressStat, ...calm }
  if (action === 'FOLLOW_LINK') {
    const {
      text = '',
      buttonColor = purple.main,
      textColor = grey.white,
    } = vote.CTAButtonAfterParticipation ?? {}
    return { text, onPress: onPressLink, ...look(buttonColor, textColor) }
  }
  const disabled = selectedOptionIndexes.length === 0
  return {
    text: '투표하기',
    loadingText: '투표 중',
    disabled,
    loading: participating,
    onPress: onPressParticipate,
    ...(disabled || participating ? waiting : strong),
  }
}
