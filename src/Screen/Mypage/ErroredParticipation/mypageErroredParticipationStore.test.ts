import { expect, test } from 'vitest'
import { getStoredList, setStorage } from '@/Helper/storage'
import type { ErroredParticipation } from '@/Model/research'
import { useResearchStore } from '@/Store/Research/researchStore'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useMypageErroredParticipationStore } from './mypageErroredParticipationStore'

const platform = startPlatform()
const submissions = useMypageErroredParticipationStore.getState

test('a submission that arrives after the next member has come is paid to its own, and is nothing of theirs', async () => {
  const { user } = platform.member('member')
  const before = user.credit ?? 0
  const lost: ErroredParticipation = {
    userId: user._id,
    researchId: 'project-fridge',
    title: '냉장고',
    credit: 100,
    consumedTime: 240_000,
    createdAt: '2030-03-04T20:00:00.000Z',
  }
  await setStorage('ERRORED_RESEARCH_PARTICIPATIONS', JSON.stringify([lost]))
  await platform.logIn('member')
  await submissions().loadErroredParticipations()
  const answer = platform.slowDown('POST v1/researches/participate')
  const sending = submissions().resubmit(lost)
  await answer.asked

  await platform.logIn('newcomer')
  expect(submissions().submittingResearchId).toBe('')
  answer.deliver()
  await sending
  expect(useResearchStore.getState().researchParticipations).toEqual([])
  expect(shownText()).toBeUndefined()
  expect(user.credit).toBeGreaterThan(before)
  expect(await getStoredList('ERRORED_RESEARCH_PARTICIPATIONS')).toEqual([])
})
