/*
 * Checks which projects a member is offered, and how much credit is still open to them, by filling
 * the stores directly and reading the result. Before each test the clock is fixed and the app
 * restarted, so the age of a participation is counted back from one moment. The first group looks
 * at the list of projects alone. The second adds the welcome project and the routine, and looks at
 * the sum and at where a press leads.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { BlankResearch, type Research, type ResearchParticipation } from '@/Model/research'
import { BlankUser } from '@/Model/user'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { getParticipatableProjects } from '@/Store/Research/participatableProjects'
import { useResearchStore } from '@/Store/Research/researchStore'
import { getMaxCreditDestination } from './maxCreditDestination'
import { useOperationStore } from './operationStore'
import { restartApp } from './testPlatform'

const evening = Date.parse('2030-03-04T12:00:00.000Z')

beforeEach(() => {
  setClock(() => evening)
  restartApp()
  useUserStore.setState({ user: { ...BlankUser, _id: 'me' } })
})
afterEach(() => setClock())

/**
 * Open to the member unless `facts` say otherwise: another author, no goal, no fatigue. A case is
 * thus refused for the facts it names.
 */
const project = (_id: string, facts: Partial<Research> = {}): Research => ({
  ...BlankResearch,
  _id,
  authorId: 'somebody',
  credit: 100,
  fatiguePoint: 0,
  goalParticipants: undefined,
  uploadMethod: 'PAYMENT',
  ...facts,
})
/**
 * Counts back from `evening`: 23 hours ago is 13:00 UTC of the day before. The cast allows for the
 * fields left out.
 */
const took = (researchId: string, hoursAgo: number, fatiguePoint?: number) =>
  ({
    researchId,
    fatiguePoint,
    createdAt: new Date(evening - hoursAgo * 3_600_000).toISOString(),
  }) as ResearchParticipation
const offered = () => getParticipatableProjects().participatableResearches.map(({ _id }) => _id)

describe('the projects that a member can take part in', () => {
  test('come by their method, and among equals the fixed ones first', () => {
    // `fixed` stands in both lists and must come out once. The method outranks being fixed: `fixed
    // free` comes after `listed`.
    useResearchStore.setState({
      researches: [project('listed'), project('fixed'), project('free', { uploadMethod: 'ZERO_REWARD' })],
      fixedResearches: [project('fixed free', { uploadMethod: 'ZERO_REWARD' }), project('fixed')],
    })
    expect(offered()).toEqual(['fixed', 'listed', 'fixed free', 'free'])
  })

  test.each<[string, Partial<Research>, boolean]>([
    ['without a goal', { goalParticipants: undefined }, true],
    [
      'one short of its goal',
      { goalParticipants: 100, participantsNum: 90, nonMemberParticipantsNum: 9 },
      true,
    ],
    ['at its goal', { goalParticipants: 100, participantsNum: 90, nonMemberParticipantsNum: 10 }, false],
    ['that is switched off', { available: false }, false],
    ['past its deadline', { deadline: '2030-03-04T11:59:00.000Z' }, false],
    ['of their own', { authorId: 'me' }, false],
    ['for another age', { useAgeScreening: true, manuallySelectAge: true, targetMinAge: 20 }, false],
  ])('%s: %o → %s', (_, facts, expected) => {
    useResearchStore.setState({ researches: [project('one', facts)] })
    expect(offered()).toEqual(expected ? ['one'] : [])
  })

  // At 23 hours a participation still counts, at exactly 24 no longer. One without fatigue points
  // doesn't count as tiring, whereas a project without them is held back like a tiring one.
  test.each([
    ['two tiring ones since yesterday', [took('a', 23, 1), took('b', 1, 2)], ['easy']],
    ['only one of them', [took('a', 23, 1), took('b', 1)], ['easy', 'tiring', 'unknown']],
    ['one of them a day ago', [took('a', 24, 1), took('b', 1, 1)], ['easy', 'tiring', 'unknown']],
  ])('after %s', (_, researchParticipations, expected) => {
    useResearchStore.setState({
      researchParticipations,
      researches: [
        project('easy'),
        project('tiring', { fatiguePoint: 1 }),
        project('unknown', { fatiguePoint: undefined }),
      ],
    })
    expect(offered()).toEqual(expected)
  })

  test('follow a change of member', () => {
    // The researches stay as they are and only the user changes below, so a list kept from the
    // former member would show here.
    useResearchStore.setState({ researches: [project('mine', { authorId: 'me' }), project('other')] })
    expect(offered()).toEqual(['other'])
    useUserStore.setState({ user: { ...BlankUser, _id: 'you' } })
    expect(offered()).toEqual(['mine', 'other'])
  })
})

describe('the credit that a member can still collect', () => {
  const [firstWelcome] = useDynamicResearchConstant.getState().WELCOME_PROJECT_INFOS
  // One a day, the first 216 hours ago and the second 192, so that no welcome project is left to
  // offer.
  const everyWelcome = useDynamicResearchConstant
    .getState()
    .WELCOME_PROJECT_INFOS.map(({ researchId }, place) => took(researchId, 24 * (9 - place)))
  const projects = { researches: [project('unpaid', { credit: 0 }), project('paid', { credit: 500 })] }
  const routine = { dailyContentSetting: { contents: ['FORTUNE', 'EMOTION'] as const } }

  // The routine's two contents bring 10 each, so 500 + 20 = 520. The destination is that of the
  // first offer: welcome project, then project, then routine. `unpaid` is passed over, though it
  // is listed first. Without offers the sum is 0, which gives way to 300 and the vote screen.
  test.each([
    [
      'a welcome project, a project and the routine',
      { ...projects },
      true,
      firstWelcome.credit + 520,
      { researchId: firstWelcome.researchId },
    ],
    [
      "today's welcome project taken",
      { ...projects, researchParticipations: [took(firstWelcome.researchId, 1)] },
      true,
      520,
      { researchId: 'paid' },
    ],
    ['the routine alone', { researchParticipations: everyWelcome }, true, 20, { inAppLink: 'FORTUNE' }],
    ['nothing left', { researchParticipations: everyWelcome }, false, 300, { screen: 'VoteUploadScreen' }],
  ])('%s', (_, researches, hasRoutine, credit, destination) => {
    useResearchStore.setState(researches)
    if (hasRoutine) useOperationStore.setState(routine as never)
    expect(getMaxCreditDestination()).toEqual({ credit, destination })
  })
})
