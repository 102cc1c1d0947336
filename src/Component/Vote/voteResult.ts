import type { Vote } from '@/Model/vote'
import type { VoteStanding } from './voteStanding'

/** A screened vote shows its result only to those who belong to it, also once it is closed. */
export const isResultShown = (
  { conditions }: Pick<Vote, 'conditions'>,
  { author, participation, closed }: Pick<VoteStanding, 'author' | 'participation' | 'closed'>,
) =>
  author ||
  participation !== undefined ||
  (closed && !conditions?.useAgeScreening && !conditions?.useGenderScreening)

export interface OptionResult {
  /** Members and visitors together. */
  count: number
  /** The whole percentage of all people who voted, rounded down. */
  ratio: number
  /** Nobody has more. */
  won: boolean
}

type Counted = Pick<Vote, 'participantsNum' | 'nonMemberParticipantsNum'>

/** Members and visitors. A record may lack either number. */
export const countVoters = ({ participantsNum = 0, nonMemberParticipantsNum = 0 }: Counted) =>
  participantsNum + nonMemberParticipantsNum

export const getOptionResults = (
  vote: Counted & Pick<Vote, 'options' | 'result' | 'nonMemeberResult'>,
): OptionResult[] => {
  const { options = [], result = [], nonMemeberResult = [] } = vote
  const people = countVoters(vote)
  const counts = options.map((_, index) => (result[index] ?? 0) + (nonMemeberResult[index] ?? 0))
  const highest = Math.max(...counts)
  return counts.map(count => ({
    count,
    // The quotient comes first, as on the server: 29 of 100 are 28 %.
    ratio: people ? Math.floor((count / people) * 100) : 0,
    won: people > 0 && count === highest,
  }))
}

/** The choice after a press on an option, in the order in which the options were chosen. */
export const pressOption = (selected: number[], index: number, allowMultiChoice: boolean) => {
  if (selected.includes(index)) return selected.filter(chosen => chosen !== index)
  return allowMultiChoice ? [...selected, index] : [index]
}
