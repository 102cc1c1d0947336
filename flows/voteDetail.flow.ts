/*
 * Follows members and visitors through a vote's detail screen: commenting, liking, reporting,
 * blocking, choosing a helpful comment, closing, and collecting credits. openApp puts a token into
 * the browser and starts on a vote, as if a message had been pressed; openVote later feeds such a
 * message to the running app. The small helpers find rows, menus and modals by what a user can
 * see, while the tests compare the result with the platform's world, which they also change
 * directly to prepare a case. A change made there shows once the vote is opened again, so goBack
 * and openVote often come as a pair.
 */
import type { Locator, Page } from '@playwright/test'
import { openSession } from '../server/rules/session'
import type { World } from '../server/world'
import { memberOf } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

// Two phones at once take their time on a busy machine.
test.describe.configure({ timeout: 90_000 })

/** Somebody presses a message about the vote while the app is closed. */
const openAppAsVisitor = async (page: Page, voteId: string) => {
  // Runs before the app's own scripts, so the message is already waiting when the app looks for
  // what opened it.
  await page.addInitScript(vote => {
    localStorage.setItem('SAW_ONBOARDING', 'true')
    window.tolvane = { initialMessage: { data: { voteId: vote } } }
  }, voteId)
  await page.goto('/')
  await expectToStandOn(page, 'VoteDetailScreen')
}

const openApp = async (page: Page, world: World, name: string, voteId: string) => {
  const member = memberOf(world, name)
  if (!member) throw new Error(`There is no sample member ${name}`)
  // The session is opened on the platform itself, without a login screen. The token must be in
  // storage before openAppAsVisitor loads the page, hence this order.
  await page.addInitScript(token => localStorage.setItem('JWT', token), openSession(world, member))
  await openAppAsVisitor(page, voteId)
  // The platform's own record, so a test sees on it what the app's calls have changed.
  return member
}

/**
 * For an app that is already running, unlike the initial message above. Where no feed is there,
 * nothing happens and no error is thrown; the caller's next expectation has to notice it.
 */
const openVote = (page: Page, voteId: string) =>
  page.evaluate(vote => window.tolvane?.feed?.('openedMessage', { data: { voteId: vote } }), voteId)

const goBack = (page: Page) => page.getByRole('button', { name: '이전 화면' }).click()

const fieldOf = (page: Page) => page.getByRole('textbox', { name: '댓글' })
const send = (page: Page) => page.getByRole('button', { name: '댓글 등록' }).click()
/**
 * Returns once the field is empty, the sign that the comment was accepted. A refused text stays in
 * the field, so tests of a refusal use fill and send by themselves.
 */
const write = async (page: Page, text: string) => {
  await fieldOf(page).fill(text)
  await send(page)
  await expect(fieldOf(page)).toHaveValue('')
}

/** The innermost box that holds a comment's text and its controls. */
const commentOf = (page: Page, text: string) =>
  page
    .locator('div')
    .filter({ hasText: text })
    .filter({ has: page.getByRole('button', { name: /^좋아요/ }) })
    .last()

/** The rows whose writer the member has blocked, on votes and projects. */
const commentsOfBlocked = (page: Page) =>
  page
    .getByText('(차단한 사용자의 댓글입니다)')
    .locator('xpath=ancestor::div[.//*[local-name()="circle"]][1]')

/**
 * Owls are told apart by the fill of the first circle in the row; equal colours count as the same
 * owl.
 */
const owlOf = (row: Locator) => row.locator('circle').first().getAttribute('fill')

const openMenu = async (page: Page, item: string) => {
  // Exact, because the button of a comment's menu, "댓글 메뉴", contains the same word.
  await page.getByRole('button', { name: '메뉴', exact: true }).click()
  await page.getByRole('menuitem', { name: item, exact: true }).click()
}
const openMenuOf = async (page: Page, text: string, item: string) => {
  // The button is looked for inside the comment, the item on the whole page, as only one menu is
  // expected to be open.
  await commentOf(page, text).getByRole('button', { name: '댓글 메뉴' }).click()
  await page.getByRole('menuitem', { name: item, exact: true }).click()
}

/** The button that ends a modal; the screen below takes touches again once it has left. */
const answerModal = async (page: Page, name: string) => {
  // Only for answers that end the modal. Where it stays open, as for a report without a reason on
  // a vote, the button is pressed directly.
  const modal = page.getByRole('dialog')
  await modal.getByRole('button', { name }).click()
  await expect(modal).toHaveCount(0)
}

test('a comment written in the middle of 45 stands last, and once, when all have been read', async ({
  page,
  platform,
}) => {
  await openApp(page, platform.world, 'newcomer', 'vote-one-thing')
  // Attached is enough here: the comment must have loaded, but may lie below the visible part.
  await expect(page.getByText('버스 기사님이 기다려 주셨어요')).toBeAttached()
  await write(page, '저는 이 화면이 고마워요')
  const own = page.getByText('저는 이 화면이 고마워요')
  // The new comment has to come into view although the ones between are not loaded yet.
  await expect(own).toBeInViewport()

  // The rest of the comments now arrive from the platform, which by then holds the new one as
  // well. It must not show twice.
  await page.getByRole('button', { name: '댓글 더 불러오기' }).click()
  const last = page.getByText('이 투표를 올려 준 분께 고마워요')
  await page.mouse.move(200, 400)
  // One turn of the wheel may not reach the end, so turning and looking are repeated until the
  // last comment is in view.
  await expect(async () => {
    await page.mouse.wheel(0, 1_500)
    await expect(last).toBeInViewport({ timeout: 300 })
  }).toPass()
  await expect(own).toHaveCount(1)
  const [lastBox, ownBox] = [await last.boundingBox(), await own.boundingBox()]
  // A larger y stands lower on the page. If the last comment had no box, infinity makes the
  // comparison fail instead of passing by chance.
  expect(ownBox?.y).toBeGreaterThan(lastBox?.y ?? Number.POSITIVE_INFINITY)
})

test('somebody answers, answers an answer, likes, reports and blocks', async ({ page, platform }) => {
  const { world } = platform
  // Taken away before the app loads the vote; the attempt to block its author at the end depends
  // on it.
  Reflect.deleteProperty(world.votes.get('vote-quit-or-stay') ?? {}, 'authorId')
  const member = await openApp(page, world, 'newcomer', 'vote-quit-or-stay')
  const commentsOf = (text: string) =>
    [...world.voteCommentsById.values()].filter(({ content }) => content === text)

  const comment = '석 달 치면 생각보다 금방이에요. 면접을 몇 개 잡아 두고 나오세요'
  const reply = '이 말이 맞아요. 마음이 훨씬 편해요'
  // In commentOf the last matching div is the innermost, since outer boxes come first in the
  // document. Text is matched in part, so the words given should belong to one comment.
  await commentOf(page, comment).getByRole('button', { name: '답글달기' }).click()
  await write(page, '면접은 몇 군데가 좋을까요?')
  await expect(page.getByText('면접은 몇 군데가 좋을까요?')).toBeInViewport()
  await commentOf(page, reply).getByRole('button', { name: '답글달기' }).click()
  await write(page, '저도 그렇게 생각해요')
  await expect(page.getByText('저도 그렇게 생각해요')).toBeInViewport()
  const [{ _id: parentId }] = commentsOf(comment)
  // An answer to an answer is stored under the comment that began the thread, not under the reply
  // it was written to.
  expect(commentsOf('저도 그렇게 생각해요')[0].parentCommentId).toBe(parentId)

  // A double click on the text is a like; the button then offers to take it back.
  await page.getByText(reply).dblclick()
  await expect(commentOf(page, reply).getByRole('button', { name: '좋아요 취소' })).toBeVisible()
  await commentOf(page, reply).getByRole('button', { name: '좋아요 취소' }).click()
  // Exact, as "좋아요" is also the beginning of "좋아요 취소".
  await expect(commentOf(page, reply).getByRole('button', { name: '좋아요', exact: true })).toBeVisible()

  await openMenuOf(page, reply, '신고하기')
  // A comment may be reported without a reason, which the platform keeps as an empty string. A
  // vote may not, as the message further down shows.
  await answerModal(page, '확인')
  await openMenuOf(page, reply, '신고하기')
  await page.getByRole('radio', { name: '기타' }).click()
  await page.getByLabel('기타 신고 사유').fill('광고 같아요')
  await answerModal(page, '확인')
  await expect(page.getByText('댓글 신고가 완료되었습니다.')).toBeVisible()
  await openMenu(page, '신고하기')
  await page.getByRole('dialog').getByRole('button', { name: '확인' }).click()
  await expect(page.getByText('신고 항목을 선택해주세요')).toBeVisible()
  await page.getByRole('radio', { name: '개인정보를 악용하는 것을 발견해서' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '확인' }).click()
  await expect(page.getByText('신고되었습니다')).toBeVisible()
  await answerModal(page, '확인')
  // The newest report comes first: the vote's, then the comment's with its typed words behind "기타:
  // ", then the one without a reason.
  const reasons = world.reports.slice(0, 3).map(({ reason }) => reason)
  expect(reasons).toEqual(['개인정보를 악용하는 것을 발견해서', '기타: 광고 같아요', ''])

  await openMenuOf(page, reply, '이 사용자의 글 보지 않기')
  await expect(page.getByText('(차단한 사용자의 댓글입니다)')).toBeVisible()
  // Nobody says who wrote the vote.
  await openMenu(page, '이 사용자의 글 보지 않기')
  await expect(page.getByText('작성자를 알 수 없어')).toBeVisible()
  // Just one entry: blocking the vote's unknown author has added nothing.
  expect(member.relation.blockedUserIds).toEqual([commentsOf(reply)[0].authorId])
})

test('an author chooses the comment that helped, closes one vote and deletes another', async ({
  page,
  platform,
}) => {
  const { world } = platform
  await openApp(page, world, 'member', 'vote-quit-or-stay')
  const comment = '한 달 무급 휴직이 되는지 먼저 물어보는 건 어때요?'
  await commentOf(page, comment).getByRole('button', { name: '채택하기' }).click()
  // A message leads away from the open card, and back to it.
  const card = page.getByRole('dialog')
  await expect(card).toBeVisible()
  // The card belongs to the vote below. It must vanish while another vote is on top, and be there
  // to answer after going back.
  await openVote(page, 'vote-brunch')
  await expect(card).toHaveCount(0)
  await goBack(page)
  await answerModal(page, '채택하기')
  await expect(page.getByText('댓글 채택이 완료되었습니다.')).toBeVisible()
  await expect(commentOf(page, comment).getByText('채택 완료')).toBeVisible()
  // One choice ends the choosing, so no other comment may offer it any longer.
  await expect(page.getByRole('button', { name: '채택하기' })).toHaveCount(0)

  await openMenu(page, '마감하기')
  await answerModal(page, '마감하기')
  expect(world.votes.get('vote-quit-or-stay')?.closed).toBe(true)

  await goBack(page)
  // What the choosing had cost came back.
  const credit = memberOf(world, 'member').user.credit
  await page.getByRole('tab', { name: '홈' }).click()
  await expect(
    page.getByRole('button', { name: `내 크레딧 ${credit.toLocaleString('ko-KR')}` }),
  ).toBeVisible()
  await openVote(page, 'vote-golden-seat')
  await openMenu(page, '삭제하기')
  await answerModal(page, '삭제하기')
  await expect(page.getByRole('heading', { name: '버스에서 명당자리는 어디?' })).toHaveCount(0)

  // A message may still point at a deleted vote. The app must say so and offer a way back.
  await openVote(page, 'vote-golden-seat')
  await expect(page.getByText('삭제된 투표입니다.')).toBeVisible()
  await answerModal(page, '돌아가기')
})

test('an author hears how a challenge ended until the credit has come, though its answer is lost', async ({
  page,
  network,
  platform,
}) => {
  const voteId = 'vote-golden-seat'
  const { user } = await openApp(page, platform.world, 'member', voteId)
  const { credit } = user
  const hint = page.getByText('최소 100명이 투표해야 챌린지가 시작돼요!')
  await expect(hint).toBeAttached()

  // The challenge ends on the platform behind the app's back, with 50 of the 100 voters it needed.
  Object.assign(platform.world.votes.get(voteId) ?? {}, { closed: true, participantsNum: 50 })
  const openAgain = async () => {
    await goBack(page)
    await openVote(page, voteId)
    // Seeing the new number proves that the vote was loaded again and not shown from before.
    await expect(page.getByText('50명 투표')).toBeAttached()
  }
  // First the claim never reaches the platform, so the modal must come again. Next it is paid but
  // its answer is lost, and the credit may still rise by 300 only once.
  await network.cut('POST users/claim-credit/challenge')
  await openAgain()
  await answerModal(page, '확인')
  await network.loseAnswer('POST users/claim-credit/challenge')
  await openAgain()
  await expect(hint).toHaveCount(0)
  await answerModal(page, '확인')
  expect(user.credit).toBe(credit + 300)
  await openAgain()
  // A count of zero would pass at once, before a late modal had its chance to appear.
  await letPass(page, 500)
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await goBack(page)
  await expect(page.getByText((credit + 300).toLocaleString('en')).first()).toBeVisible()
})

test('a choice whose answer is lost is made, and one that failed says so', async ({
  page,
  network,
  platform: { world },
}) => {
  // Prepares the second vote for the end of this test: choosing is supported and nothing has been
  // chosen yet.
  Object.assign(world.votes.get('vote-golden-seat') ?? {}, {
    supportCommentChoice: true,
    commentChosen: false,
  })
  const { user } = await openApp(page, world, 'member', 'vote-quit-or-stay')
  const { credit } = user
  const choose = page.getByRole('button', { name: '채택하기' })
  // This request never arrives, so the app must report failure and leave the buttons for another
  // try. With the lost answer below the choice has been made, and the screen must show it as done.
  await network.cut('PATCH votes/choose-comment')
  await choose.first().click()
  await answerModal(page, '채택하기')
  await expect(page.getByText('댓글 채택에 실패했습니다')).toBeVisible()
  await network.loseAnswer('PATCH votes/choose-comment')
  await choose.first().click()
  await answerModal(page, '채택하기')
  await expect(page.getByText('채택 완료')).toBeVisible()
  await expect(choose).toHaveCount(0)

  await openVote(page, 'vote-golden-seat')
  await network.loseAnswer('PATCH votes/close-comment-choose')
  await page.getByRole('button', { name: '채택하고 싶은 댓글이 없어요.' }).click()
  await answerModal(page, '채택 취소하기')
  await expect(page.getByText('댓글 채택이 취소되었습니다.')).toBeVisible()
  await expect(choose).toHaveCount(0)
  // Two votes lie on top of each other, so it takes two steps to get back to the home screen.
  await goBack(page)
  await goBack(page)
  // The 200 are what both votes bring together, the one with a choice and the one closed without.
  await expect(
    page.getByRole('button', { name: `내 크레딧 ${(credit + 200).toLocaleString('ko-KR')}` }),
  ).toBeVisible()
})

test('who writes anonymously is known by neither name nor owl', async ({ page, browser, platform }) => {
  const { world, url } = platform
  const voteId = 'vote-quit-or-stay'
  await openApp(page, world, 'member', voteId)
  await write(page, '작성자예요')
  // Ticked once for both comments that follow; it has to stay on after the first is sent.
  await page.getByRole('checkbox', { name: '익명' }).click()
  await write(page, '누구게요?')
  await write(page, '한 번 더, 누구게요?')

  // High enough for all comments at once.
  const reader = await browser.newPage({ baseURL: url, viewport: { width: 390, height: 3_000 } })
  // One comment loses its time before the reader loads it; no NaN may appear in its place.
  Object.assign(world.voteComments.get(voteId)?.[0] ?? {}, { createdAt: undefined })
  await openApp(reader, world, 'newcomer', voteId)
  const readOwl = (text: string) => owlOf(commentOf(reader, text))
  // The owl the author has while the vote names them, kept to compare with the others below.
  const own = await readOwl('작성자예요')
  await expect(commentOf(reader, '작성자예요').getByText('글쓴이')).toBeVisible()
  for (const text of ['누구게요?', '한 번 더, 누구게요?']) {
    await expect(commentOf(reader, text).getByText('익명')).toBeVisible()
    expect(await readOwl(text)).not.toBe(own)
  }
  await expect(reader.getByText('NaN')).toHaveCount(0)

  // Where the vote hides its author, none of their comments may tell.
  Object.assign(world.votes.get(voteId) ?? {}, { anonymous: true })
  await goBack(reader)
  // The vote has to be opened again for the reader to learn that its author is hidden now.
  await openVote(reader, voteId)
  await expect(commentOf(reader, '누구게요?').getByText('글쓴이')).toBeVisible()
  // With an anonymous comment marked as the author's, the named comment must no longer carry the
  // author's owl, or the two could be joined.
  expect(await readOwl('작성자예요')).not.toBe(own)
  await reader.close()
})

test('whoever blocks an anonymous writer is not told who it was, on votes and projects', async ({
  page,
  phone,
  platform,
}) => {
  const { world } = platform
  // Takes the first and third comments and skips the second.
  const [named, , hidden] = world.voteComments.get('vote-quit-or-stay') ?? []
  const [onProject] = world.researchComments.get('project-fridge') ?? []
  const { author, authorId } = named
  // The anonymous comment, the named one and the one on the project now share a writer. Blocking
  // through the anonymous one must cover all three without showing that they belong together.
  Object.assign(hidden, { authorId, anonymous: true, author: { nickname: '익명' } })
  Object.assign(onProject, { authorId, author })
  await openApp(page, world, 'newcomer', 'vote-quit-or-stay')
  // The reply is begun before the blocking, so the writer's name in the open field has to change
  // along with the rows.
  await commentOf(page, hidden.content).getByRole('button', { name: '답글달기' }).click()
  await expect(fieldOf(page)).toHaveAttribute('placeholder', '익명님에게 답글 다는 중')
  await openMenuOf(page, hidden.content, '이 사용자의 글 보지 않기')

  // From the notice the search climbs to the nearest div that holds a circle, the owl. The circle
  // is matched by its local name because SVG elements have their own namespace.
  const rows = commentsOfBlocked(page)
  // A list also fixes the count: exactly two rows, each beginning with the blocked wording in
  // place of a name.
  await expect(rows).toHaveText([/^차단한 사용자/, /^차단한 사용자/])
  await expect(page.getByText(author?.nickname ?? '')).toHaveCount(0)
  const owls = await Promise.all([0, 1].map(row => owlOf(rows.nth(row))))
  expect(owls[0]).toBe(owls[1])
  await expect(fieldOf(page)).toHaveAttribute('placeholder', '차단한 사용자님에게 답글 다는 중')

  await phone.follow({ researchId: 'project-fridge' })
  // The vote's rows may still be in the document beneath the project, so only visible ones count.
  const row = commentsOfBlocked(page).filter({ visible: true })
  await expect(row).toHaveText(/^차단한 사용자/)
  expect(await owlOf(row)).toBe(owls[0])
  await row.getByRole('button', { name: '답글달기' }).click()
  await expect(page.getByPlaceholder('차단한 사용자님에게 답글 달기')).toBeVisible()
})

test('an advertisement pays once, for a look at a page that was there', async ({
  page,
  network,
  platform,
}) => {
  const { user, activities } = await openApp(page, platform.world, 'newcomer', 'vote-cafe-ad')
  const { credit } = user
  const visit = (name: string) => page.getByRole('button', { name }).click()
  const thanks = page.getByText('참여 완료!')

  // The advertiser's page fails to load, and such a visit may not be paid.
  await page.route('**/advertisers/cafe', route => route.abort())
  await visit('30 크레딧 받기')
  await expect(page.getByText('불러오지 못했어요')).toBeVisible()
  // Gives a participation sent too late the time to arrive, or the empty list would prove little.
  await letPass(page, 1_000)
  expect(activities.voteParticipations).toEqual([])
  await page.unroute('**/advertisers/cafe')
  await goBack(page)

  await visit('30 크레딧 받기')
  await expect(page.getByText('30 크레딧을 드려요!')).toBeVisible()
  await answerModal(page, '확인')
  await goBack(page)

  const call = 'votes/advertisement/participate'
  // The answer to this visit is kept back until the member has left, then let go, to see whether
  // it thanks them on the next visit.
  const arriveLate = await network.hold(`POST ${call}`)
  const asked = page.waitForRequest(`**/${call}`)
  await visit('광고 다시 보기')
  await asked
  await goBack(page)
  const late = page.waitForResponse(`**/${call}`)
  arriveLate()
  await late
  // Held again, so any thanks seen before arrive is called can only come from the visit before.
  const arrive = await network.hold(`POST ${call}`)
  await visit('광고 다시 보기')
  await expect(page.getByText('광고 이벤트')).toBeVisible()
  // A single look on purpose. An expectation that waits would also pass if wrong thanks showed and
  // then vanished.
  expect(await thanks.count(), 'thanks for the visit before').toBe(0)
  arrive()
  await expect(thanks).toBeVisible()
  await expect(page.getByText('크레딧을 드려요!')).toHaveCount(0)
  // Three visits reached the advertiser's page, and the 30 credits came once.
  expect(user.credit).toBe(credit + 30)
})

test('a visitor tries again what did not load, and writes only where visitors may', async ({
  page,
  platform,
}) => {
  // Gathers uncaught errors from the first load on; the refused call further down must not add
  // one.
  const errors: Error[] = []
  page.on('pageerror', error => errors.push(error))
  const voteId = 'vote-lost-wallet'
  // What stands where a video's id belongs is a path, so no player may appear and no space be kept
  // for one.
  Object.assign(platform.world.votes.get(voteId) ?? {}, {
    embeddedYoutubeUrl: 'https://www.youtube.com/watch?v=no/../video',
  })
  // Fails a single time, so the retry button reaches the platform.
  await page.route(`**/votes/${voteId}`, route => route.fulfill({ status: 500 }), { times: 1 })
  await openAppAsVisitor(page, voteId)
  await expect(page.getByText('투표를 불러오지 못했습니다')).toBeVisible()
  await expect(page.getByRole('button', { name: '메뉴', exact: true })).toHaveCount(0)
  await expect(fieldOf(page)).toHaveCount(0)
  await page.getByRole('button', { name: '다시 시도' }).click()
  await expect(page.getByRole('heading', { name: /^지갑을 주웠는데/ })).toBeVisible()
  // A text that is not found gives NaN, which fails the comparison below instead of slipping
  // through.
  const topOf = async (text: string) => (await page.getByText(text).first().boundingBox())?.y ?? Number.NaN
  const gap = (await topOf('경찰서에 맡긴다')) - (await topOf('연락처는 없고'))
  expect(gap, 'no room for a video whose address is none').toBeLessThan(200)

  // The platform refuses this call from a visitor, yet the screen still answers politely. The wait
  // is set up before the menu is used, so the response cannot be missed.
  const refusal = page.waitForResponse('**/users/vote-deprioritized-category')
  await openMenu(page, '이런 투표 보지 않기')
  expect((await refusal).ok()).toBe(false)
  await expect(page.getByText('다음 투표 추천에 참고할게요!')).toBeVisible()
  expect(errors).toEqual([])

  await write(page, '분실물 앱에도 올려 보세요')
  await expect(page.getByText('분실물 앱에도 올려 보세요')).toBeInViewport()
  await goBack(page)
  await openVote(page, 'vote-desk-plant')
  // Force skips Playwright's check that the field can take a click, as visitors may not write on
  // this vote.
  await fieldOf(page).click({ force: true })
  await expect(page.getByText('로그인 후 이용할 수 있어요')).toBeVisible()
})

test('a member watches, scraps, thinks better of it, votes and counts heads', async ({
  page,
  phone,
  platform,
}) => {
  const { activities } = await openApp(page, platform.world, 'newcomer', 'vote-camping-video')
  // The button is inside the video's frame, so the event below shows that the player's start
  // reached the app.
  await page.frameLocator('iframe').getByRole('button', { name: '재생' }).click()
  await expect.poll(() => phone.told('events')).toContainEqual({ name: 'play_video_at_vote_detail' })

  await page.getByRole('button', { name: '스크랩', exact: true }).click()
  await page.getByRole('button', { name: '스크랩 취소' }).click()
  // Taking a scrap back asks first; only after this answer may it be gone from the platform too.
  await answerModal(page, '예')
  await expect(page.getByRole('button', { name: '스크랩', exact: true })).toBeVisible()
  expect(activities.voteScraps).toEqual([])

  await page.getByRole('radio', { name: '빗소리가 더 좋아요' }).click()
  await page.getByRole('button', { name: '투표하기' }).click()
  await answerModal(page, '다음에 하기')
  await page.getByRole('button', { name: '득표 수로 보기' }).click()
  // Each of the three options must now show a number of people.
  await expect(page.getByText(/^\d+명$/)).toHaveCount(3)
})

test('two members write on one vote, and what the platform refuses stays in the field', async ({
  page,
  browser,
  platform,
}) => {
  const { world, url } = platform
  const voteId = 'vote-desk-plant'
  const other = await browser.newPage({ baseURL: url })
  await openApp(page, world, 'newcomer', voteId)
  await openApp(other, world, 'member', voteId)

  // The platform's refusal and, below, a connection that breaks need different messages, and
  // neither may empty the field.
  await page.route('**/v1/votes/comments', route => route.fulfill({ status: 500 }))
  await fieldOf(page).fill('선인장도 있어요')
  await send(page)
  await expect(page.getByText('서버 에러입니다.')).toBeVisible()
  await page.unroute('**/v1/votes/comments')
  await page.route('**/v1/votes/comments', route => route.abort())
  await send(page)
  await expect(page.getByText('투표 댓글 등록에 실패했습니다')).toBeVisible()
  await page.unroute('**/v1/votes/comments')
  // Nothing is typed again: this sends the text that stayed in the field through both failures.
  await send(page)
  await write(other, '이름부터 지어 주세요')
  // Each reader looks for what the other one wrote, after opening the vote again to load it.
  for (const [reader, text] of [
    [page, '이름부터 지어 주세요'],
    [other, '선인장도 있어요'],
  ] as const) {
    await expect(fieldOf(reader)).toHaveValue('')
    await goBack(reader)
    await openVote(reader, voteId)
    await expect(commentOf(reader, text)).toBeAttached()
  }
  await other.close()
})
