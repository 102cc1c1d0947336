/*
 * Checks how failed submissions are sent again, against a simulated platform whose answers can be
 * delayed or lost. The three cases are a change of member during a sending, a restart with
 * submissions kept on the device, and a first sending that is still under way. Each compares the
 * member's credit before and after, and looks at what is left in storage, since a submission must
 * be paid once and be forgotten only when settled.
 */
import { expect, test } from 'vitest'
import { changeStoredList, getStoredList, setStorage } from '@/Helper/storage'
import type { ErroredParticipation } from '@/Model/research'
import { useResearchStore } from '@/Store/Research/researchStore'
import { restartApp, shownText, startPlatform } from '@/Store/testPlatform'
import { useMypageErroredParticipationStore } from './mypageErroredParticipationStore'

const platform = startPlatform()
/**
 * This is the getter itself, not a snapshot: each `submissions()` reads the state of that moment.
 */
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
  // Waits until the request has reached the platform. Without it the next member could log in
  // before anything was sent, and the test would miss the overlap.
  await answer.asked

  await platform.logIn('newcomer')
  // Leaving frees the newcomer from the other member's sending, although its answer is still
  // outstanding.
  expect(submissions().submittingResearchId).toBe('')
  answer.deliver()
  await sending
  // The late answer may clear the entry from storage, but must neither enter the newcomer's
  // participations nor show them a toast.
  expect(useResearchStore.getState().researchParticipations).toEqual([])
  expect(shownText()).toBeUndefined()
  expect(user.credit).toBeGreaterThan(before)
  expect(await getStoredList('ERRORED_RESEARCH_PARTICIPATIONS')).toEqual([])
})

test('a start sends what is kept: what was booked long ago stands once, and what is refused stays to be read', async () => {
  const { user } = platform.member('regular')
  const before = user.credit ?? 0
  const research = platform.world.researches.get('project-fridge')
  if (!research) throw new Error('The project is gone')
  await platform.logIn('regular')
  // The platform books the participation but its answer is lost, so the app reports an error and
  // keeps the submission.
  platform.loseAnswer('POST v1/researches/participate')
  expect(await useResearchStore.getState().participateResearch(research, 240_000)).toBe('SERVER_ERROR')
  // The entry to be refused is put first, which shows that a refusal doesn't stop the ones after
  // it.
  await changeStoredList('ERRORED_RESEARCH_PARTICIPATIONS', ([lost]) => [
    { ...lost, researchId: 'author-inspection' },
    lost,
  ])

  restartApp()
  await platform.logIn('regular')
  await submissions().resubmitInPassing()
  const { researchParticipations } = useResearchStore.getState()
  expect(researchParticipations.filter(({ researchId }) => researchId === research._id)).toHaveLength(1)
  // The credit rises by one project's worth, though the same submission was sent twice.
  expect(user.credit).toBe(before + research.credit)
  expect(shownText()).toMatch(/^프로젝트 참여 정보가 반영되었습니다/)
  expect(await getStoredList('ERRORED_RESEARCH_PARTICIPATIONS')).toMatchObject([
    { researchId: 'author-inspection' },
  ])
})

test('what is still on its way for the first time is not sent again by who comes back to the app', async () => {
  const { user } = platform.member('regular')
  const before = user.credit ?? 0
  const research = platform.world.researches.get('project-fridge')
  if (!research) throw new Error('The project is gone')
  await platform.logIn('regular')
  const answer = platform.slowDown('POST v1/researches/participate')
  const sending = useResearchStore.getState().participateResearch(research, 240_000)
  await answer.asked
  // The first sending has no answer yet. A second one here would show its own toast or pay twice,
  // which the checks below rule out.
  await submissions().resubmitInPassing()
  expect(shownText()).toBeUndefined()
  answer.deliver()
  expect(await sending).toBe('SUCCESS')
  expect(user.credit).toBe(before + research.credit)
  expect(await getStoredList('ERRORED_RESEARCH_PARTICIPATIONS')).toEqual([])
})
