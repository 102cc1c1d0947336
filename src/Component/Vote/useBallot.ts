import { useState } from 'react'

const none: number[] = []

/**
 * The choice that a card holds for its vote, and whether it is being cast.
 * Lists reuse cards: with another vote it starts afresh, and what comes late for the former vote changes nothing.
 */
export const useBallot = (voteId: string) => {
  const [held, hold] = useState({ voteId, selectedOptionIndexes: none, participating: false })
  const isOwn = held.voteId === voteId
  return {
    selectedOptionIndexes: isOwn ? held.selectedOptionIndexes : none,
    setSelectedOptionIndexes: (selectedOptionIndexes: number[]) =>
      hold({ voteId, selectedOptionIndexes, participating: false }),
    participating: isOwn && held.participating,
    setParticipating: (participating: boolean) =>
      hold(ballot => (ballot.voteId === voteId ? { ...ballot, participating } : ballot)),
  }
}
