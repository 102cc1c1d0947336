import type { Vote } from '@/Model/vote'

export type VoteMenuItem = 'EDIT' | 'DELETE' | 'CLOSE' | 'REPORT' | 'REPORT_AUTHOR' | 'DEPRIORITIZE' | 'BLOCK'

/** From here on a vote belongs to its participants too: it can be closed, but not deleted. */
const PARTICIPANTS_THAT_KEEP_IT = 10

/** What the three dots of a vote's own screen offer. Visitors' votes don't count. */
export const getVoteMenu = (
  { participantsNum = 0, closed = false }: Pick<Vote, 'participantsNum'> & Partial<Pick<Vote, 'closed'>>,
  { author, authorBlocked }: { author: boolean; authorBlocked: boolean },
): VoteMenuItem[] => {
  if (author) {
    if (participantsNum < PARTICIPANTS_THAT_KEEP_IT) return ['EDIT', 'DELETE']
    return closed ? ['EDIT'] : ['EDIT', 'CLOSE']
  }
  const forOthers: VoteMenuItem[] = ['REPORT', 'REPORT_AUTHOR', 'DEPRIORITIZE']
  return authorBlocked ? forOthers : [...forOthers, 'BLOCK']
}
