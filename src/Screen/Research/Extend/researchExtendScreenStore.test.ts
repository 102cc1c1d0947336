/*
 * Runs the wizard's store against a sample platform whose projects and bills the tests can change,
 * and whose answers they can hold back or let fail. The tests cover what a wizard starts with,
 * which of several overlapping answers counts, and that an extension isn't sold twice. The store
 * is global, so each test begins with its own start or with a project that it sets up.
 */
import { beforeEach, expect, test } from 'vitest'
import { now } from '@/Helper/clock'
import { shownText, startPlatform } from '@/Store/testPlatform'
import {
  getEarliestDeadline,
  getExtendMethods,
  useResearchExtendScreenStore,
} from './researchExtendScreenStore'

const platform = startPlatform()
/**
 * The getter itself, not a snapshot: every wizard() call reads the state of that moment.
 */
const wizard = useResearchExtendScreenStore.getState
const BILL = 'POST researches/extending-bill'

const findResearch = (researchId: string) => {
  const research = platform.world.researches.get(researchId)
  if (!research) throw new Error(`There is no sample project ${researchId}`)
  return research
}
/**
 * Hands over a copy, so each start has an object of its own. The store tells wizards apart by that
 * object, even for the same project.
 */
const start = (researchId: string) =>
  wizard().handleResearchExtendStart({
    research: structuredClone(findResearch(researchId)),
    onSucceedPaymentProps: { pop: 3, navigateAction: 'GO_BACK' },
  })
const unpaidBills = (researchId: string) =>
  platform.world.bills.get(researchId)?.filter(({ confirmed, paid }) => confirmed && !paid).length

beforeEach(() => platform.logIn('author'))

test('a wizard starts from what was paid last, and never at an earlier end than the project has', async () => {
  const running = findResearch('author-running')
  await start('author-running')
  expect(wizard().researchExtendInput).toMatchObject({ uploadMethod: 'PAYMENT', credit: 300 })
  expect(wizard().researchExtendInput.deadline.toISOString()).toBe(running.deadline)
  // Only a data survey can be extended by the method with which this one was paid.
  Object.assign(findResearch('author-ended'), { dataCollectionType: undefined })
  // PAYMENT isn't among this project's methods now, so the choice stays open while the last paid
  // bill still names it.
  await start('author-ended')
  expect(wizard().lastPaidBill.uploadMethod).toBe('PAYMENT')
  expect(wizard().researchExtendInput.uploadMethod).toBeUndefined()
})

const day = 24 * 3_600_000

test.each([
  ['was closed early', 'author-closed', { closed: true }],
  ['is free', 'author-free', {}],
  ['is free and closed', 'author-free', { closed: true }],
])(
  'a project that %s can end in a week, and sooner: nobody buys the days up to its old end',
  async (_, researchId, end) => {
    // Changed in the sample world before the start, whose copy then carries the old end of 20 days
    // ahead. The wizard must offer 7 days all the same.
    const research = findResearch(researchId)
    Object.assign(research, end, { deadline: new Date(now().getTime() + 20 * day).toISOString() })
    await start(researchId)
    expect(wizard().researchExtendInput.deadline).toEqual(new Date(now().getTime() + 7 * day))
    expect(getEarliestDeadline(research)).toEqual(now())
  },
)

test('a free project can become one that pays, with 200 credits until its author names others', async () => {
  const research = findResearch('author-free')
  research.closed = true
  expect(getExtendMethods(research)).toEqual(['PAYMENT', 'MANUAL_REWARD', 'PAYMENT_PUBLISH'])
  // A free project has no reward to take over, and a credit of 0 falls back to the default just as
  // a missing one does.
  await start(research._id)
  expect(wizard().researchExtendInput.credit).toBe(200)
})

test('the price is that of the newest input, and a late start leaves another wizard alone', async () => {
  // Holds back the first wizard's question about its last bill until the second has started. The
  // late answer must then change nothing.
  const late = platform.slowDown('GET v1/researches/bill')
  const first = start('author-ended')
  await late.asked
  await start('author-running')
  late.deliver()
  await first
  expect(wizard().lastPaidBill.researchId).toBe('author-running')

  await platform.calm()
  const slow = platform.slowDown(BILL)
  // The price for 10 is held back while that for 100 arrives. Once the older answer comes in, 100
  // must still stand.
  wizard().setResearchUploadInput({ additionalGoalParticipants: 10 })
  await slow.asked
  wizard().setResearchUploadInput({ additionalGoalParticipants: 100 })
  await expect.poll(() => wizard().bill.goalParticipants).toBe(100)
  slow.deliver()
  await platform.calm()
  expect(wizard().bill.goalParticipants).toBe(100)

  // Clearing makes the open price request an old one, so its answer can't fill the emptied wizard.
  wizard().setResearchUploadInput({ additionalGoalParticipants: 200 })
  wizard().clearStates()
  await platform.calm()
  expect(wizard().bill._id + wizard().bill.goalParticipants).toBe('0')
})

test('before it is known what was paid last, nothing is ordered and no payment is told as made', async () => {
  const late = platform.slowDown('GET v1/researches/bill')
  const started = start('author-running')
  await late.asked
  // A method is chosen here, so only the start that is still running blocks the order. The 20
  // participants outlast it, because the start sets just the method, the credit and the deadline.
  wizard().setResearchUploadInput({ uploadMethod: 'PAYMENT', additionalGoalParticipants: 20 })
  expect(await wizard().issueResearchBill()).toBe(false)
  late.deliver()
  expect(await started).toBe(true)
  expect(unpaidBills('author-running')).toBe(0)
  expect(await wizard().issueResearchBill()).toBe(true)
})

test('an extension is sold once: to two quick presses, and to an author who left before it was told as paid', async () => {
  await start('author-running')
  wizard().setResearchUploadInput({ additionalGoalParticipants: 20 })
  // The first call marks the order as running before it waits for anything, so the second finds
  // the mark and gives up.
  expect(await Promise.all([wizard().issueResearchBill(), wizard().issueResearchBill()])).toEqual([
    true,
    false,
  ])
  expect(unpaidBills('author-running')).toBe(1)

  // Pays the bill on the platform without telling the wizard, which still holds the older bill as
  // the last paid one. The next order sees that the two differ, reports the payment and issues
  // nothing.
  Object.assign(platform.world.bills.get('author-running')?.[0] ?? {}, { paid: true })
  expect(await wizard().issueResearchBill()).toBe('PAID')
  expect(shownText()).toBe('결제에 성공하였습니다.')
  expect(unpaidBills('author-running')).toBe(0)

  // When the check for a payment gets no answer, the order stops before a bill is made, since the
  // author might have paid already.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'v1/researches/bill' })
  expect(await wizard().issueResearchBill()).toBe(false)
  expect(unpaidBills('author-running')).toBe(0)
})
