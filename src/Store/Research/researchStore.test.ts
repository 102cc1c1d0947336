/*
 * Follows participations from the submitted form to the lists, the credit and the device's
 * storage, and then checks which welcome project is due today. The first part runs members and
 * visitors against a simulated platform whose calls can be made to fail, stay silent or wait. It
 * looks at the returned code together with what is stored, since a failed submission must survive
 * on the device while a refused one must not. The second part needs no requests: it sets the clock
 * and the participations and reads the resulting state.
 */
import { expect, test, vi } from 'vitest'
import { client } from '@/Api/client'
import { setClock } from '@/Helper/clock'
import { getJsonStorage } from '@/Helper/storage'
import { welcomeProjects } from '@/Model/constants/welcomeProjects'
import type { ErroredParticipation, ResearchParticipation } from '@/Model/research'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'
import { restartApp, shownText, startPlatform } from '@/Store/testPlatform'
import { useResearchStore } from './researchStore'

const platform = startPlatform()
/**
 * Kept as a getter, so that each call reads the lists as they are by then.
 */
const researches = useResearchStore.getState

const findResearch = (researchId: string) => {
  const research = platform.world.researches.get(researchId)
  if (!research) throw new Error(`There is no sample project ${researchId}`)
  return structuredClone(research)
}

// Taking part

const readKept = () => getJsonStorage<ErroredParticipation[]>('ERRORED_RESEARCH_PARTICIPATIONS')

// Both kinds must end alike: an error that comes back, and a call that nobody answers until it
// times out.
test.each(['ERROR', 'SILENCE'])(
  'a submission that meets an %s is kept at once, to be sent again',
  async kind => {
    await platform.logIn('newcomer')
    platform.operate('fail-calls', { kind, calls: 2, path: 'researches/participate' })
    // The credit refresh is held back, so the checks below run while it is still unanswered and
    // show that keeping the submission doesn't depend on it.
    const refresh = platform.slowDown('GET users/credit-histories')
    const [fridge, library] = ['project-fridge', 'project-small-library'].map(findResearch)
    // The silent calls would otherwise last until the usual timeout.
    client.defaults.timeout = 100
    // Both are under way together and write to the same stored list. Two entries afterwards mean
    // that neither overwrote the other.
    const taking = [fridge, library].map(research => researches().participateResearch(research, 60_000))
    const results = await Promise.all(taking)
    // Restored before the first expectation, so a failing one can't leave the short timeout to the
    // tests that follow.
    client.defaults.timeout = 20_000
    expect(results).toEqual(['SERVER_ERROR', 'SERVER_ERROR'])
    expect(await readKept()).toHaveLength(2)
    // Now the refreshes fail as well, and the member must not be shown a message about it.
    platform.operate('fail-calls', { kind: 'ERROR', calls: 2, path: 'credit-histories' })
    refresh.deliver()
    await platform.calm()
    expect(shownText()).toBeUndefined()
    const { title, credit } = fridge
    expect(await readKept()).toContainEqual({
      userId: 'member-newcomer',
      researchId: fridge._id,
      title,
      credit,
      consumedTime: 60_000,
      createdAt: '2030-03-04T12:00:00.000Z',
    })
  },
)

test('a member is paid though their property has no id', async () => {
  // Removed before the login, so the property arrives without an id. The submission must still go
  // the member's way; the visitor's would give NONMEMBER_SUCCESS and no credit.
  Reflect.deleteProperty(platform.member('newcomer').property, '_id')
  await platform.logIn('newcomer')
  const fridge = findResearch('project-fridge')
  expect(await researches().participateResearch(fridge, 60_000)).toBe('SUCCESS')
  // `participateResearch` starts the credit refresh without awaiting it, so the balance is up to
  // date only after this.
  await platform.calm()
  expect(useUserStore.getState().user.credit).toBe(fridge.credit)
})

test('a refused submission says why, and nothing is kept', async () => {
  await platform.logIn('newcomer')
  const closed = findResearch('finished-1')
  expect(await researches().participateResearch(closed, 60_000)).toBe('USER_ERROR')
  expect(shownText()).toBe('마감된 프로젝트예요')
  // The submission is stored before it is sent, so an empty list shows that the refusal removed it
  // again.
  expect([await readKept(), researches().researchParticipations]).toEqual([[], []])
})

// One millisecond decides: 14,999 is short of the minimum, while 15,000 meets it exactly and
// counts as enough.
test.each([
  [14_999, 'UNFULLFILL_MIN_TIME'],
  [15_000, 'SUCCESS'],
])('a project of 15 seconds, done in %i ms: %s; my page has it in front', async (consumedTime, result) => {
  await platform.logIn('newcomer')
  const research = findResearch('project-banking-app')
  // An older entry is needed first, as being in front means nothing in a list of one.
  researches().appendMypageResearches({ target: 'PARTICIPATE', researches: [findResearch('finished-1')] })
  expect(await researches().participateResearch(research, consumedTime)).toBe(result)
  const [first, ...others] = researches().participatedResearches
  // Holds for both rows: a submission that was too quick still counts as a participation and is
  // listed, but earns no credit.
  expect(first).toMatchObject({ _id: research._id, participantsNum: research.participantsNum + 1 })
  expect(others).toHaveLength(1)
  await platform.calm()
  expect(useUserStore.getState().user.credit).toBe(result === 'SUCCESS' ? research.credit : 0)
})

test('a project that is gone by the time of the submission leaves every list', async () => {
  await platform.logIn('newcomer')
  await useAppStore.getState().loadInitialData()
  const research = findResearch('project-fridge')
  // Marked only after the lists were loaded and the copy was taken, so the app still shows the
  // project when the form is sent.
  Object.assign(platform.world.researches.get(research._id) ?? {}, { deleted: true })
  expect(await researches().participateResearch(research, 60_000)).toBe('RESEARCH_DELETED')
  const lists = [researches().researches, researches().homeResearches, researches().participatedResearches]
  expect(lists.flat().filter(({ _id }) => _id === research._id)).toEqual([])
})

test("a visitor's participations outlast a start that forgot them, and none gets lost between two", async () => {
  const readOnDevice = async () =>
    (await getJsonStorage<ResearchParticipation[]>('RESEARCH_PARTICIPATIONS'))?.map(each => each.researchId)
  const research = findResearch('project-fridge')
  // A record may leave out what was sent.
  vi.spyOn(client, 'post').mockResolvedValueOnce({
    unread: { updatedResearch: research, newResearchNonMemberParticipation: { _id: 'first' } },
  })
  // The mocked record has nothing but an id, so the project's id must come from what the app
  // itself fills in beneath it.
  await researches().participateResearch(research, 60_000)
  // An automatic login that fails leaves a visitor whose participations were not read back.
  restartApp()
  // One of the two coming calls fails. A visitor gets the same code either way, and the
  // participation is stored all the same.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'researches/participate' })
  const ids = ['project-small-library', 'project-charity-walk']
  const taking = ids.map(id => researches().participateResearch(findResearch(id), 60_000))
  expect(await Promise.all(taking)).toEqual(['NONMEMBER_SUCCESS', 'NONMEMBER_SUCCESS'])
  // Sorted, because the two submissions run side by side and either may be stored first. The third
  // entry is the one from before the restart.
  expect((await readOnDevice())?.sort()).toEqual([
    'project-charity-walk',
    'project-fridge',
    'project-small-library',
  ])
})

// Today's welcome project

/** "1 06:30" is the first welcome project, taken at that time of the fourth of March. */
test.each([
  ['nothing taken yet', '12:00', [], 1, false],
  ['taken this morning', '12:00', [[1, '04T07:00']], 1, true],
  ['taken yesterday', '12:00', [[1, '03T12:00']], 2, false],
  ['taken before 07:00, which belongs to yesterday', '12:00', [[1, '04T06:59']], 2, false],
  ['still the night of yesterday', '06:50', [[1, '04T06:30']], 1, true],
  [
    'the second of two',
    '12:00',
    [
      [2, '04T08:00'],
      [1, '01T08:00'],
    ],
    2,
    true,
  ],
  ['the second without a time', '12:00', [[2], [1, '01T08:00']], 3, false],
  ['all taken', '12:00', [[7, '03T08:00']], undefined, false],
] as const)('welcome projects, %s', (_, time, taken, order, participated) => {
  // Neither this time nor those of the participations name a zone, so both are read as local time
  // and the limit at 07:00 works wherever the test runs.
  setClock(() => new Date(`2030-03-04T${time}:00`).getTime())
  // Orders count from 1 and the array from 0, hence `each - 1`. A row without a time passes
  // undefined on, cast to fit the type: that project counts as taken, though not today, so the
  // third is due.
  researches().setResearchParticipations(
    taken.map(([each, createdAt]) => ({
      _id: '',
      userId: '',
      researchId: welcomeProjects[each - 1].researchId,
      consumedTime: 1,
      createdAt: (createdAt && new Date(`2030-03-${createdAt}:00`).toISOString()) as string,
    })),
  )
  const state = researches().getTodayWelcomeProjectState()
  // At 12:00, one taken at 06:59 belongs to the day before, giving 2 and false; at 07:00 it is
  // today's, giving 1 and true. Having taken the seventh is enough for no project to be left, even
  // with the others absent from the list.
  expect([state.projectInfo?.order, state.participated]).toEqual([order, participated])
})
