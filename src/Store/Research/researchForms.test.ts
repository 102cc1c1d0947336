/*
 * Drives the upload and editing forms against a simulated platform and checks both what they hold
 * and what they send. Timing matters in most of these tests: `slowDown` holds back a reply,
 * `asked` resolves once the request is out, and `deliver` lets the reply through. That makes it
 * possible to act while a request is pending. `calm` lets the remaining work settle before
 * something is expected not to have happened.
 */
import { beforeEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useResearchEditScreenStore } from './researchEditScreenStore'
import { useResearchStore } from './researchStore'
import type { ResearchUploadInput } from './researchUploadInput'
import { useResearchUploadScreenStore } from './researchUploadScreenStore'

const platform = startPlatform()
/**
 * The getter itself, not its result: each `upload()` or `edit()` reads the state of that moment,
 * while a stored snapshot would go stale after the next change.
 */
const upload = useResearchUploadScreenStore.getState
const edit = useResearchEditScreenStore.getState

const BILL = 'POST v1/researches/bill'

// The stores outlive a single test, so both forms are emptied before the next author logs in.
beforeEach(async () => {
  upload().clearStates()
  edit().clearStates()
  await platform.logIn('author')
})

const findResearch = (researchId: string) => {
  const research = platform.world.researches.get(researchId)
  if (!research) throw new Error(`There is no sample project ${researchId}`)
  // A copy, so what the platform changes in its own record later doesn't alter the project the
  // test holds.
  return structuredClone(research)
}

const aProject: Partial<ResearchUploadInput> = {
  uploadMethod: 'PAYMENT',
  title: '아침밥을 먹는 사람들',
  content: '아침마다 무엇을 드시는지 여쭤봅니다.',
  type: 'SURVEY',
  originalLink: ' https://forms.gle/breakfast ',
  validLink: 'https://forms.gle/breakfast',
}

test('the price is always that of the newest change, and none comes once the form is empty again', async () => {
  const first = platform.slowDown(BILL)
  upload().setResearchUploadInput({ uploadMethod: 'PAYMENT', goalParticipants: 50 })
  // Without this wait the second change could come before the first request had left, and there
  // would be no late reply to test.
  await first.asked
  upload().setResearchUploadInput({ goalParticipants: 200 })
  await expect.poll(() => upload().bill.goalParticipants).toBe(200)
  // The price for 50 participants arrives after the one for 200 and has to be dropped.
  first.deliver()
  await platform.calm()
  expect(upload().bill.goalParticipants).toBe(200)

  // The request for 300 is started and the form emptied in the same turn, so its reply always
  // finds a cleared form.
  upload().setResearchUploadInput({ goalParticipants: 300 })
  upload().clearStates()
  await platform.calm()
  expect(upload().bill.finalPrice).toBe(0)
})

// The two numbers are the bill requests expected from the upload form and, on top of those, from
// the editing form. The type costs one request in a new project and none in an edited one.
test.each([
  ['a value that stays the same', { credit: 300 }, 1, 1],
  ['the type', { type: 'SURVEY' }, 1, 0],
  ['words and links', { title: '제목', advancedTarget: '학생', validLink: 'https://a.example' }, 0, 0],
])('%s: naming it asks for a price or not', async (_, part, forNew, forEdited) => {
  upload().setResearchUploadInput(part)
  await platform.calm()
  expect(platform.countRequests(BILL)).toBe(forNew)
  edit().setResearchEditInput(part)
  await platform.calm()
  // The count runs on from the upload form: for the type it is 1 + 0, for a credit 1 + 1.
  expect(platform.countRequests(BILL)).toBe(forNew + forEdited)
})

test('a second press registers nothing more, until the form shows that it is done', async () => {
  upload().setResearchUploadInput(aProject)
  // Holding the list request stops the upload after the project is registered but before the form
  // is done, which is when the second press comes.
  const lists = platform.slowDown('GET researches')
  const first = upload().uploadResearch({ showConfirmModal: false })
  await lists.asked
  expect(await upload().uploadResearch({ showConfirmModal: false })).toBeNull()
  lists.deliver()
  await first
  expect(platform.countRequests('POST v2/researches')).toBe(1)
  // The link was entered with spaces around it and comes back without them, and the target is
  // filled in though the input named none.
  expect(upload()).toMatchObject({
    researchUploadStep: 'COMPLETE',
    inProgress: false,
    uploadedResearch: {
      title: aProject.title,
      target: '누구나',
      originalLink: 'https://forms.gle/breakfast',
    },
  })
  expect(useResearchStore.getState().uploadedResearches[0].title).toBe(aProject.title)
})

test('a free project asks before it costs credits, and skips the page about rewards both ways', async () => {
  upload().setResearchUploadInput({ ...aProject, uploadMethod: 'ZERO_REWARD' })
  upload().goNextStep()
  expect(upload().researchUploadStep).toBe('DETAIL_INFO')
  // With `showConfirmModal` the first press opens the question and gives null; the count below
  // proves that nothing was registered.
  expect(await upload().uploadResearch({ showConfirmModal: true })).toBeNull()
  expect(upload().researchUploadModalType).toBe('CONFIRM_UPLOAD_ZERO_REWARD')
  expect(platform.countRequests('POST v2/researches')).toBe(0)
  upload().goPrevStep()
  expect(upload().researchUploadStep).toBe('PAYMENT_METHOD')
  // PAYMENT_METHOD is the first page, so going back once more asks about leaving instead.
  upload().goPrevStep()
  expect(upload().researchUploadModalType).toBe('BLOCK_EXIT')
})

test('a deadline that nobody chose lies a week ahead of the form, one that was chosen stays', async () => {
  // With the clock fixed on the first of June, seven days ahead is exactly the eighth.
  setClock(() => Date.parse('2030-06-01T00:00:00Z'))
  upload().handleResearchUploadStart()
  expect(upload().researchUploadInput.deadline.toISOString()).toBe('2030-06-08T00:00:00.000Z')

  const research = findResearch('author-running')
  upload().setReuploadingResearch({ ...research, deadline: '' })
  expect(upload().researchUploadInput.deadline.toISOString()).toBe('2030-06-08T00:00:00.000Z')
  // Naming the credit asks for a price, and the bill that comes back must carry the same deadline
  // as the form.
  upload().setResearchUploadInput({ credit: 200 })
  await expect.poll(() => upload().bill.deadline).toBe('2030-06-08T00:00:00.000Z')

  const chosen = '2030-06-20T03:00:00.000Z'
  upload().setReuploadingResearch({ ...research, uploadMethod: 'PAYMENT', deadline: chosen })
  expect(upload().researchUploadInput.deadline.toISOString()).toBe(chosen)
})

test('a coupon for one method chooses it, and its discount is in the price', async () => {
  upload().setCouponCode('FIRSTPROJECT')
  await upload().applyCoupon()
  upload().setResearchUploadInput({ uploadMethod: 'PAYMENT' })
  // The discount also proves that a coupon was applied, without which the comparison at the end
  // would mean little.
  await expect.poll(() => upload().bill.couponDiscount).toBeGreaterThan(0)
  const { appliedCoupon } = upload()
  upload().setCouponCode('UNKNOWN')
  await upload().applyCoupon()
  // `toBe` compares identity: an unknown code must leave the very same coupon in place.
  expect(upload().appliedCoupon).toBe(appliedCoupon)
})

test('only the project that was opened last fills the editing form', async () => {
  const [first, last] = ['author-unpaid', 'author-inspection'].map(findResearch)
  const slow = platform.slowDown('GET v1/researches/bill')
  const opening = edit().handleResearchEditStart(first)
  // The first opening is pending when the second starts and finishes; its bill, delivered last,
  // must not replace the newer project.
  await slow.asked
  await edit().handleResearchEditStart(last)
  slow.deliver()
  await opening
  expect(edit().editingResearch._id).toBe(last._id)
  expect(edit().researchEditInput.title).toBe(last.title)
})

test('editing saves the whole form once, and empties it', async () => {
  const research = findResearch('author-inspection')
  await edit().handleResearchEditStart(research)
  edit().setResearchEditInput({ title: '새 제목', goalParticipants: 70 })
  const answer = platform.slowDown(`PATCH v2/researches/${research._id}`)
  const saving = edit().editResearch()
  await answer.asked
  // The first save is still unanswered here, so this press has to end without a request of its
  // own.
  expect(await edit().editResearch()).toBeNull()
  answer.deliver()
  await saving
  // Read from the platform's own record, which shows that both changes were sent and not merely
  // kept in the form.
  expect(platform.world.researches.get(research._id)).toMatchObject({
    title: '새 제목',
    goalParticipants: 70,
  })
  expect(edit()).toMatchObject({ inProgress: false, researchEditInput: { title: '' } })
  expect(shownText()).toBe('프로젝트가 수정되었습니다.')
})
