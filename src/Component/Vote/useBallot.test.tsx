import { act } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, test } from 'vitest'
import { useBallot } from './useBallot'

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true })

type Ballot = ReturnType<typeof useBallot>

const Card = ({ voteId, onDraw }: { voteId: string; onDraw: (ballot: Ballot) => void }) => {
  onDraw(useBallot(voteId))
  return null
}

test('a card that is used for another vote keeps nothing, and what comes late changes nothing', () => {
  let ballot!: Ballot
  const onDraw = (drawn: Ballot) => {
    ballot = drawn
  }
  const root = createRoot(document.createElement('div'))
  const show = (voteId: string) => act(() => root.render(<Card voteId={voteId} onDraw={onDraw} />))

  show('first')
  act(() => ballot.setSelectedOptionIndexes([1]))
  act(() => ballot.setParticipating(true))
  const first = ballot
  expect(first).toMatchObject({ selectedOptionIndexes: [1], participating: true })

  show('second')
  expect(ballot).toMatchObject({ selectedOptionIndexes: [], participating: false })
  act(() => ballot.setSelectedOptionIndexes([0, 2]))
  act(() => first.setParticipating(false))
  expect(ballot).toMatchObject({ selectedOptionIndexes: [0, 2], participating: false })
})
