/*
 * Two buttons that share one behaviour: `useVoteStatusButton` decides text, colours and press, and
 * each component spreads that onto its own kind of button. They differ in what they pass on when a
 * ballot ends: the first handles a deleted vote itself and reports only success, the second hands
 * over the result as it comes.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { RadiusButtonNew, RadiusButtonV2 } from '@/Component/Button'
import { showBlackToast } from '@/Helper/toast'
import type { Vote } from '@/Model/vote'
import {
  useVoteStatusButton,
  type VoteParticipationResult,
  type VoteStatusButtonProps,
} from './useVoteStatusButton'

interface Props extends VoteStatusButtonProps {
  onSucceedParticipate?: (result: { updatedVote: Vote }) => void
  style?: StyleProp<ViewStyle>
}

export const VoteStatusButton = ({ onSucceedParticipate, style, ...props }: Props) => {
  // The hook's style is taken out of the spread so that the caller's can follow it and win.
  const { style: ownStyle, ...button } = useVoteStatusButton(props, result => {
    // Null, for a vote that wasn't cast, falls through both branches and reaches nobody.
    if (result === 'DELETED') showBlackToast({ text1: '삭제된 투표입니다.' })
    else if (result) onSucceedParticipate?.(result)
  })
  return <RadiusButtonNew color="PURPLE" {...button} style={[ownStyle, style]} />
}

interface PropsV2 extends VoteStatusButtonProps {
  onParticipateVoteEnd: (result: VoteParticipationResult) => void
  style?: StyleProp<ViewStyle>
}

/** The same button on the vote's own screen, which hears of every outcome. */
export const VoteStatusButtonV2 = ({ onParticipateVoteEnd, style, ...props }: PropsV2) => {
  const { style: ownStyle, ...button } = useVoteStatusButton(props, onParticipateVoteEnd)
  return <RadiusButtonV2 color="PURPLE" priority="PRIMARY" {...button} style={[ownStyle, style]} />
}
