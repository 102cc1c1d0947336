import { useState } from 'react'

const none: number[] = []

/**
 * The choice that a card holds for its vote. Lists reuse cards: with another vote it starts afresh.
 */
export const useBallot = (voteId: string) => {
  const [held, hold] = useState({ voteId, selectedOptionIndexes: none })
  return {
    selectedOptionIndexes: held.voteId === voteId ? held.selectedOptionIndexes : none,
    setSelectedOptionIndexes: (selectedOptionIndexes: number[]) => hold({ voteId, selectedOptionIndexes }),
  }
}
