/*
 * Works out the text, look and press of the button under a vote's options. The vote's standing
 * goes into `getVoteAction`, and the action picks one of four buttons: pay for the result, open
 * the statistics, follow a link or cast the ballot. Casting goes through the vote store, and its
 * outcome comes back through `onEnd`; while it runs, the standing's ballot turns the button to
 * loading.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote } from '@/Model/vote'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import type { AppNavigation } from '@/Navigation/navigation'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useVoteStore, type VoteStore } from '@/Store/Vote/voteStore'
import { offerVoteResult, openVoteStatistics } from './openVoteStatistics'
import { getVoteAction } from './voteAction'
import { useVoteStanding } from './voteStanding'

/** Null when the vote wasn't cast, "DELETED" when it is gone. */
export type VoteParticipationResult = Awaited<ReturnType<VoteStore['participateVote']>>

export interface VoteStatusButtonProps {
  navigation: AppNavigation
  vote: Vote
  selectedOptionIndexes: number[]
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
/**
 * Returns both style objects in the shape of `ButtonState`, so that a look can be spread straight
 * into the result.
 */
const look = (backgroundColor: string, color: string) => ({
  style: { backgroundColor },
  textStyle: { color },
})
const strong = look(purple.main, grey.white)
const calm = look(purple.mild, purple.text)
/** White with a border, so that it doesn't look like the grey row below it, which can be pressed. */
const waiting = {
  style: { borderWidth: 1, borderColor: grey.disabled, backgroundColor: grey.white },
  textStyle: { color: grey.mild },
}

/** The one button under a vote's options, whichever button draws it. */
export const useVoteStatusButton = (
  {
    navigation,
    vote,
    selectedOptionIndexes,
    firebaseLogNameOnParticiapte,
    firebaseLogNameOnShowResult,
    firebaseLogNameOnGotoStatistic,
    firebaseLogNameOnShare,
  }: VoteStatusButtonProps,
  onEnd: (result: VoteParticipationResult) => void,
): ButtonState => {
  const standing = useVoteStanding(vote)
  const action = getVoteAction(vote, standing)
  const isStillOnTop = useIsStillOnTop()

  const onPressShowResult = () => {
    // Only members can pay for it.
    if (!useAppStore.getState().checkLoginAndShowModal('VOTE_STAT')) return
    // Logged after the login check, so a visitor's press doesn't count as one.
    makeFirebaseLogEvent(firebaseLogNameOnShowResult)
    offerVoteResult(vote)
  }

  const onPressStat = () =>
    openVoteStatistics({
      vote,
      navigation,
      firebaseLogNameOnGotoStatistic,
      firebaseLogNameOnShare,
      // Unlike the statistics row, this button offers the result whatever conditions the member
      // meets.
      offerPayment: () => offerVoteResult(vote),
    })

  const onPressParticipate = () => {
    const { ballotsUnderWay, participateVote } = useVoteStore.getState()
    // Read from the store at the press, not from the last render: a second quick press, or one on
    // another card of the same vote, finds the ballot under way and casts nothing more.
    if (ballotsUnderWay[vote._id]) return
    makeFirebaseLogEvent(firebaseLogNameOnParticiapte)
    // The current choice goes along as it stands at this render, and `onEnd` hears of null and
    // "DELETED" as well as of success.
    participateVote({ vote, selectedOptionIndexes, isStillOnTop }).then(onEnd)
  }

  const onPressLink = () => {
    makeFirebaseLogEvent(VOTE_LOGS.goto_outer_ink)
    navigateInAppScreen({ navigation, destination: vote.CTAButtonAfterParticipation?.destination })
  }

  if (action === 'PAY_FOR_RESULT') return { text: '결과 확인하기', onPress: onPressShowResult, ...calm }
  if (action === 'STATISTICS') return { text: '통계 결과 확인', onPress: onPressStat, ...calm }
  if (action === 'FOLLOW_LINK') {
    // The defaults fill only fields that are undefined: a link without colours gets white on
    // purple, one without a text an empty label.
    const {
      text = '',
      buttonColor = purple.main,
      textColor = grey.white,
    } = vote.CTAButtonAfterParticipation ?? {}
    return { text, onPress: onPressLink, ...look(buttonColor, textColor) }
  }
  // The ballot comes from the vote's shared standing, so a card on which nothing was chosen also
  // shows loading while another card's ballot is on its way.
  const participating = standing.ballot !== undefined
  // With nothing chosen and no ballot the button is disabled; with [1] chosen it is strong and can
  // be pressed; once the ballot is under way it is loading, not disabled, but wears the same white
  // look.
  const disabled = !participating && selectedOptionIndexes.length === 0
  return {
    text: '투표하기',
    loadingText: '투표 중',
    disabled,
    loading: participating,
    onPress: onPressParticipate,
    ...(disabled || participating ? waiting : strong),
  }
}
