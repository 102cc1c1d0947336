/*
 * Runs the stores behind the research detail screen against a simulated platform and checks what
 * they show after openings, lost or late answers and new comments. A test prepares
 * `platform.world` or a fault first, then acts through the stores, and compares their state with
 * what the platform holds. `slowDown` holds an answer back: `asked` tells that the request has
 * arrived, and `deliver` lets the answer go. `loseAnswer` lets the platform do the work while the
 * caller hears nothing, so the stores have to find out for themselves.
 */
import { beforeEach, expect, test } from 'vitest'
import { useToastStore } from '@/Helper/toast'
import type { ResearchCommentEntry } from '@/Model/research'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'
import { shownText, startPlatform } from '@/Store/testPlatform'
import { useResearchDetailAuthorStore } from './researchDetailAuthorStore'
import { useResearchDetailCommentStore } from './researchDetailCommentStore'
import { useResearchDetailScreenStore } from './researchDetailScreenStore'
import { useResearchStore } from './researchStore'

const platform = startPlatform()
/**
 * Kept as functions, so that each `detail()` reads the present state; a stored result would stay
 * as it was before the action under test.
 */
const detail = useResearchDetailScreenStore.getState
const comments = useResearchDetailCommentStore.getState
const app = useAppStore.getState

/**
 * The key stands for one screen on the stack. It defaults to the project's id, and tests that lay
 * screens over each other pass their own.
 */
const open = (researchId: string, screenKey = researchId) => detail().setScreenInfo({ researchId }, screenKey)

// What greets whom

test.each([
  ['a visitor', 'project-fridge', 'INDUCE_LOGIN'],
  ['a visitor', '65b000000000000000000001', 'INDUCE_LOGIN_WELCOME'],
  ['a visitor', 'project-small-library', 'ZERO_REWARD_CAUTION'],
  ['a visitor', 'author-unpaid', 'UNAVAILABLE'],
  ['a visitor', 'project-commute', 'REQUIRE_LOGIN'],
  ['newcomer', 'project-commute', 'REQUIRE_CERTIFICATE'],
  ['member', 'project-commute', undefined],
  ['member', 'project-cat-toys', 'WELCOME_PROJECT'],
  ['member', 'gone', 'ALREADY_DELETED'],
  ['author', 'author-inspection', 'BEFORE_CONFIRM'],
  ['author', 'author-edited', 'REQUEST_INSPECTION'],
  ['author', 'author-unpaid', 'BEFORE_PAID'],
  ['author', 'author-full', 'ACHIEVE_GOAL'],
  ['author', 'author-running', undefined],
])('%s opens %s: %s, and coming back nothing', async (who, researchId, greeting) => {
  if (who !== 'a visitor') await platform.logIn(who)
  // A greeting can come from either of two stores. The detail modal is looked at first, then the
  // app's; undefined means that neither is visible.
  const readModal = () =>
    detail().researchDetailModalVisible
      ? detail().researchDetailModalType
      : app().appModalVisible
        ? app().appModalType
        : undefined
  await open(researchId)
  expect(readModal()).toBe(greeting)
  // Both are closed, because the table doesn't say which store greeted. Otherwise the second
  // opening would find the first modal still standing.
  detail().setResearchDetailModalVisible(false)
  app().setAppModalVisible(false)
  await open(researchId)
  // Only a deleted project speaks up again; every other row must stay silent the second time.
  expect(readModal()).toBe(greeting === 'ALREADY_DELETED' ? greeting : undefined)
})

test('a question that no welcome project asks is put to those who may take part', async () => {
  const research = platform.world.researches.get('project-fridge')
  // Changed on the platform before the opening, so that the condition arrives with the loaded
  // project.
  Object.assign(research ?? {}, { advancedConditions: [{ key: '취미' }] })
  await platform.logIn('member')
  await open('project-fridge')
  expect(detail().researchDetailModalType).toBe('ASK_PROPERTY')
})

test('whoever logs in or is certified on the way is led on through the gates, and then left alone', async () => {
  // Gives false while the modal is hidden, whatever type was set last. That is why the last step
  // expects false and not another type.
  const readQuestion = () => detail().researchDetailModalVisible && detail().researchDetailModalType
  await open('project-glasses')
  expect(app().appModalType).toBe('REQUIRE_LOGIN')
  await platform.logIn('newcomer')
  await open('project-glasses')
  expect(app().appModalType).toBe('REQUIRE_CERTIFICATE')
  // Certifies in the store alone, without a request: `isCertified` looks at nothing but
  // `unique_key`.
  useUserStore.getState().setUser({ ...useUserStore.getState().user, unique_key: 'certified' })
  await open('project-glasses')
  expect(readQuestion()).toBe('ASK_PROPERTY')
  detail().setResearchDetailModalVisible(false)
  await open('project-glasses')
  expect(readQuestion()).toBe(false)
})

test('a first load that fails says so; the next one greets, and knows the bill also without a word', async () => {
  await platform.logIn('author')
  const path = 'researches/author-unpaid'
  // Only one call on this path fails, so the second opening below succeeds without further setup.
  platform.operate('fail-calls', { kind: 'ERROR', calls: 1, path })
  await open('author-unpaid')
  expect(detail()).toMatchObject({ failed: true, loading: false, researchDetail: { _id: '' } })
  await open('author-unpaid')
  expect(detail()).toMatchObject({ failed: false, researchDetailModalType: 'BEFORE_PAID' })

  detail().clearStates('author-unpaid')
  // A silent opening still has to learn that the bill is unpaid, but must show no modal for it.
  await detail().setScreenInfo({ researchId: 'author-unpaid', silent: true }, 'after an upload')
  expect(detail()).toMatchObject({ researchRecentBillConfirmed: true, researchDetailModalVisible: false })
})

// One opening after another

test('back on a project that lay below another one, nobody is greeted again', async () => {
  await open('project-fridge', 'below')
  await open('project-banking-app', 'above')
  await open('project-fridge', 'below')
  // The upper screen is cleared only after the lower one is back, and this late clearing must not
  // wipe the project now shown.
  detail().clearStates('above')
  expect(detail()).toMatchObject({
    researchDetail: { _id: 'project-fridge' },
    researchDetailModalVisible: false,
  })
})

test('the author can do one thing at a time, and a late answer closes no other modal', async () => {
  await platform.logIn('author')
  await open('author-running')
  const slow = platform.slowDown('PATCH researches/close')
  detail().showResearchDetailModal('CLOSE')
  const { closeResearch, deleteResearch } = useResearchDetailAuthorStore.getState()
  const closing = closeResearch()
  // Makes sure that the close request is under way when the deletion is tried. The deletion must
  // then answer false, and the count at the end shows that it sent nothing.
  await slow.asked
  expect(await deleteResearch()).toBe(false)
  // Opened while the closing still waits. Its answer may mark the project as closed but must leave
  // this modal standing.
  detail().showResearchDetailModal('SHARE')
  slow.deliver()
  await closing
  expect(detail()).toMatchObject({ researchDetail: { closed: true }, researchDetailModalVisible: true })
  expect(platform.countRequests('DELETE researches/author-running')).toBe(0)
})

test('a pull-up whose answer gets lost is found, and paid once', async () => {
  await platform.logIn('author')
  await open('author-running')
  const { user: author } = platform.member('author')
  // Copied as a number, because `author` is the platform's own object and changes with the
  // payment.
  const credit = author.credit
  const { pullupResearch } = useResearchDetailAuthorStore.getState()
  detail().showResearchDetailModal('PULLUP')
  platform.loseAnswer('PATCH researches/pullup')
  await pullupResearch()
  expect(shownText()).toBe('이제 게시글을 게시판 상단에서 확인하실 수 있습니다')
  expect(detail().researchDetailModalVisible).toBe(false)
  // One pull-up costs 200 here; a repeated request after the lost answer would have taken 400.
  expect(author.credit).toBe(credit - 200)
})

test('a project that is closed or deleted without an answer reads as closed or deleted', async () => {
  await platform.logIn('author')
  const { closeResearch, deleteResearch } = useResearchDetailAuthorStore.getState()
  await open('author-running')
  platform.loseAnswer('PATCH researches/close')
  await closeResearch()
  expect(detail().researchDetail.closed).toBe(true)
  expect(shownText()).toBe('프로젝트가 성공적으로 마감되었습니다')
  // Emptied so that the undefined text expected below speaks for the deletion and not for the
  // closing before it.
  useToastStore.setState({ toast: null })

  await open('author-unpaid')
  platform.loseAnswer('DELETE researches/author-unpaid')
  expect(await deleteResearch()).toBe(true)
  expect([detail().researchDetailModalType, shownText()]).toEqual(['BEFORE_PAID', undefined])
})

test.each(['lives', 'is gone'])(
  'a late answer to a project that %s leaves the one now open alone',
  async fate => {
    // Fills the lists first, so that the project already stands where the end of the test looks
    // for it.
    await app().loadInitialData()
    const fridge = platform.world.researches.get('project-fridge')
    // Changed after the lists were loaded, so only the late answer can bring the 4321 views or the
    // deletion to the store.
    Object.assign(fridge ?? {}, fate === 'lives' ? { viewsNum: 4321 } : { deleted: true })
    const slowProject = platform.slowDown('GET researches/project-fridge')
    const slowComments = platform.slowDown('GET researches/comments')

    // Not awaited: its answers are held back while the second project opens over it.
    const first = open('project-fridge')
    await Promise.all([slowProject.asked, slowComments.asked])
    await open('project-banking-app')
    detail().clearStates('project-fridge')
    detail().setResearchDetailModalVisible(false)
    const readOpen = () => [detail(), comments()]
    const before = readOpen()
    expect(detail()).toMatchObject({ researchDetail: { _id: 'project-banking-app' }, loading: false })
    expect(comments().researchDetailComments).toHaveLength(2)

    slowProject.deliver()
    slowComments.deliver()
    await first
    // Neither the detail nor the comments may differ from the copy taken before the delivery.
    expect(readOpen()).toEqual(before)
    const listed = useResearchStore.getState().researches.find(({ _id }) => _id === 'project-fridge')
    // The list does take the late answer in. A living project shows its new count; a deleted one
    // is no longer found, which reads as undefined.
    expect(listed?.viewsNum).toBe(fate === 'lives' ? 4321 : undefined)
  },
)

test('a scrap on its way for another project keeps nobody from scrapping this one', async () => {
  await platform.logIn('newcomer')
  await open('project-fridge')
  const slow = platform.slowDown('PATCH researches/scrap')
  const first = detail().scrapResearch()
  await slow.asked
  await open('project-banking-app')
  // Starts while the first scrap still waits for its answer, so a lock that didn't tell projects
  // apart would refuse it.
  const second = detail().scrapResearch()
  slow.deliver()
  await Promise.all([first, second])
  const scraps = useResearchStore.getState().researchScraps.map(({ researchId }) => researchId)
  // Sorted, because the order in which the two scraps are stored isn't what is tested.
  expect(scraps.sort()).toEqual(['project-banking-app', 'project-fridge'])
  expect(detail()).toMatchObject({ researchDetail: { _id: 'project-banking-app' }, inProgress: false })
})

// Comments

const pageOfComments = (count: number): ResearchCommentEntry[] => {
  // Copies one real comment and numbers the ids from `comment-1`, so that repeats and gaps can be
  // noticed.
  const [sample] = platform.world.researchComments.get('project-fridge') ?? []
  return Array.from({ length: count }, (_, index) => ({ ...sample, _id: `comment-${index + 1}` }))
}

// With 25 comments the first page of 20 leaves 5 for a second one. The hook holds for the whole
// file, also for the tests further up.
beforeEach(() => {
  platform.world.researchComments.set('project-snack-testers', pageOfComments(25))
})

const openAndComment = async () => {
  await platform.logIn('newcomer')
  await open('project-snack-testers')
  comments().setCommentInput('저도 신청했어요')
  await comments().uploadComment()
}

test('a comment just posted hides none of the pages to come, and none stands twice', async () => {
  await openAndComment()
  // The first page of 20 and the member's own comment, which the platform keeps behind 5 that
  // aren't shown yet.
  expect(comments().researchDetailComments).toHaveLength(21)
  expect(comments().commentInput).toBe('')

  comments().setTargetCommentOrReply(comments().researchDetailComments[20])
  comments().setCommentInput('내 댓글에 답글')
  await comments().uploadReply()

  await comments().getResearchDetailComments('project-snack-testers')
  // The next page has been fetched but waits for `showNextPage`, so the number stays at 21.
  expect(comments().researchDetailComments).toHaveLength(21)
  comments().showNextPage?.()
  await comments().getResearchDetailComments('project-snack-testers')
  const shown = comments().researchDetailComments
  // Compares order as well: the own comment, shown early at place 21, must now stand last, behind
  // the 5 that were missing.
  expect(shown).toEqual(platform.world.researchComments.get('project-snack-testers'))
  expect(shown.at(-1)?.replies).toMatchObject([{ content: '내 댓글에 답글' }])
  expect(comments().noMoreComments).toBe(true)
  expect(detail().researchDetail.commentsNum).toBe(
    platform.world.researches.get('project-snack-testers')?.commentsNum,
  )
})

test('behind a new comment that is the last one no page is offered', async () => {
  // Exactly one full page, so the new comment is the only one on the next page and nothing is left
  // to offer.
  platform.world.researchComments.set('project-snack-testers', pageOfComments(20))
  await openAndComment()
  await comments().getResearchDetailComments('project-snack-testers')
  expect(comments()).toMatchObject({ showNextPage: undefined, noMoreComments: true })
  expect(comments().researchDetailComments).toHaveLength(21)
})

test('a page that did not come below a new comment is asked for with one press', async () => {
  await openAndComment()
  platform.loseAnswer('GET researches/comments')
  await comments().getResearchDetailComments('project-snack-testers')
  expect(comments().researchDetailComments).toHaveLength(21)
  await comments().getResearchDetailComments('project-snack-testers')
  // The 25 comments and the own one appear after a single further call, without `showNextPage`.
  expect(comments().researchDetailComments).toHaveLength(26)
})

test('a comment and a reply whose answers are lost stand once', async () => {
  await platform.logIn('newcomer')
  await open('project-snack-testers')
  comments().setCommentInput('한 번만')
  platform.loseAnswer('POST researches/comments')
  await comments().uploadComment()
  comments().setTargetCommentOrReply(comments().researchDetailComments[20])
  comments().setCommentInput('답글도 한 번만')
  platform.loseAnswer('POST researches/replies')
  await comments().uploadReply()
  await platform.calm()

  expect([comments().commentInput, shownText()]).toEqual(['', undefined])
  const onPlatform = platform.world.researchComments.get('project-snack-testers') ?? []
  // On the screen the own comment follows the first 20, on the platform all 25, so both slices
  // must hold just that one comment with its reply.
  expect(comments().researchDetailComments.slice(20)).toEqual(onPlatform.slice(25))
  expect(onPlatform.at(-1)).toMatchObject({ content: '한 번만', replies: [{ content: '답글도 한 번만' }] })
  expect(detail().researchDetail.commentsNum).toBe(
    platform.world.researches.get('project-snack-testers')?.commentsNum,
  )
})

test('a comment whose answer is lost is found also where the newest come first', async () => {
  await platform.logIn('newcomer')
  await open('project-snack-testers')
  comments().setCommentInput('한 번만')
  platform.loseAnswer('POST researches/comments')
  // The look for the comment fails too, so the first upload can't learn that it was stored.
  platform.loseAnswer('GET researches/comments')
  await comments().uploadComment()
  // `toReversed` gives a copy with the new comment in front, where a search at the end alone would
  // miss it.
  const newestFirst = platform.world.researchComments.get('project-snack-testers')?.toReversed() ?? []
  platform.world.researchComments.set('project-snack-testers', newestFirst)
  await comments().uploadComment()
  // One request in all: the second upload found the stored comment and didn't post it again.
  expect([comments().commentInput, platform.countRequests('POST researches/comments')]).toEqual(['', 1])
})
