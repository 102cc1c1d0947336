/*
 * Renders one card for two votes in turn and checks that the choice made for the first isn't seen
 * under the second, and that the second can then hold its own.
 */
import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test } from 'vitest'
import { useBallot } from './useBallot'

// Tells React that updates are wrapped in `act` here; without it React warns.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })

type Ballot = ReturnType<typeof useBallot>

const Card = ({ voteId, onDraw }: { voteId: string; onDraw: (ballot: Ballot) => void }) => {
  onDraw(useBallot(voteId))
  return null
}

test('a card that is used for another vote keeps nothing of the one before', () => {
  let ballot!: Ballot
  const onDraw = (drawn: Ballot) => {
    ballot = drawn
  }
  const root = createRoot(document.createElement('div'))
  // Renders into the same root without a key, so React keeps the card's state, as in a list that
  // reuses cards.
  const show = (voteId: string) => act(() => root.render(<Card voteId={voteId} onDraw={onDraw} />))

  show('first')
  act(() => ballot.setSelectedOptionIndexes([1]))
  expect(ballot.selectedOptionIndexes).toEqual([1])

  show('second')
  expect(ballot.selectedOptionIndexes).toEqual([])
  act(() => ballot.setSelectedOptionIndexes([0, 2]))
  expect(ballot.selectedOptionIndexes).toEqual([0, 2])
})
