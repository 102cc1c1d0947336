/*
 * Drives the app in a real browser through what members and authors do with projects, finding
 * controls by their visible role and Korean name. Many tests open a project as a pressed message
 * would, act on it, then compare the screen with the platform's own records. Those records are
 * read in the test's process, so `member` and `author` from `phone.open` must be the live objects
 * that the platform changes. Requests are held back or cut just before the step that sends them,
 * which turns races and failures into a fixed order of events.
 */
import type { Page } from '@playwright/test'
import { modalOf, press, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

/**
 * Exact, because Playwright otherwise accepts any heading that merely contains the title.
 */
const titleOf = (page: Page, title: string) => page.getByRole('heading', { name: title, exact: true })

/** A pressed message about a project starts the app. */
const openAt = (researchId: string) => ({ initialMessage: { data: { researchId } } })

/**
 * The items are looked up after the menu button is pressed. Exact names matter here: a loose '메뉴'
 * would also match '댓글 메뉴', the button on a comment.
 */
const chooseFromMenu = async (page: Page, item: string) => {
  await page.getByRole('button', { name: '메뉴', exact: true }).click()
  await page.getByRole('menuitem', { name: item, exact: true }).click()
}

/** Tells how often the app sends this call. */
const countCalls = (page: Page, method: string, path: string) => {
  // Each call of `countCalls` has its own counter, kept alive by the listener and the returned
  // function. Requests sent before the listener is added are missed, so call it ahead of the
  // action.
  let count = 0
  page.on('request', request => {
    // Counts requests as they leave, whether or not an answer comes. The path must end the
    // address, so a call with a query string after it is not counted.
    if (request.method() === method && request.url().endsWith(path)) count += 1
  })
  // A function and not the number, which would still be 0 at this moment.
  return () => count
}

test('an answer given on a card is found chosen in the project, and another one keeps the member out', async ({
  page,
  phone,
}) => {
  const member = await phone.open({ as: 'regular' })
  await tab(page, '프로젝트').click()
  const answer = page.getByRole('radio', { name: '매일 써요' })
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  await page.mouse.move(200, 500)
  // Scrolls another 500 pixels on each try until the card turns up. The short timeout keeps a try
  // without the card from waiting out the default before the next scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 500)
    await expect(answer).toBeVisible({ timeout: 500 })
  }).toPass()
  await answer.click()

  const question = page.getByRole('dialog', { name: '참여 조건 질문' })
  await expect(question.getByRole('radio', { name: '매일 써요' })).toBeChecked()
  await question.getByRole('radio', { name: '쓰지 않아요' }).click()
  await question.getByRole('button', { name: '확인' }).dblclick()
  await expect(question).toBeHidden()
  await expect(page.getByRole('button', { name: '참여 대상이 아닙니다' })).toBeDisabled()
  // Matching against an array also compares its length: the changed answer must replace '매일 써요',
  // and the double press must not leave a second entry for the same question.
  expect(member?.activities.advancedProperties.filter(({ key }) => key === '안경 착용 여부')).toMatchObject([
    { values: ['쓰지 않아요'] },
  ])
})

test('a project whose answer is late never takes the place of the one opened after it', async ({
  page,
  phone,
  network,
}) => {
  // Held before the app opens, since the starting message makes it ask for this project at once.
  const arrive = await network.hold('GET researches/project-fridge')
  await phone.open({ as: 'regular', outside: openAt('project-fridge') })
  await expect(page.getByLabel('불러오는 중')).toBeVisible()
  await phone.follow({ researchId: 'project-banking-app' })
  const later = titleOf(page, '송금 화면 두 가지, 어느 쪽이 편한가요?')
  await expect(later).toBeVisible()
  // Listening starts before `arrive()`; a response that came in between would otherwise be missed.
  const late = page.waitForResponse('**/researches/project-fridge')
  arrive()
  await (await late).finished()
  await expect(page.getByRole('button', { name: '참여하기' })).toBeVisible()
  // The same check as before the release, but now the late body has arrived in full. Only this
  // second look shows that it did not replace the newer project.
  await expect(later).toBeVisible()
})

test('an author whose project did not come asks again, and is told to pay', async ({
  page,
  phone,
  network,
}) => {
  // Two failures cover the first load and the first '다시 시도'; the second press gets the project.
  await network.cut('GET researches/author-unpaid', 2)
  await phone.open({ as: 'author', outside: openAt('author-unpaid') })
  await expect(page.getByRole('button', { name: '다시 시도' })).toBeVisible()
  await expect(page.getByRole('button', { name: '메뉴', exact: true })).toBeHidden()
  await press(page, '다시 시도')
  await press(page, '다시 시도')
  await expect(modalOf(page).getByRole('heading', { name: '결제를 기다리는 프로젝트입니다!' })).toBeVisible()
  // Going back closes only the modal, so the project with its pay button must still be beneath it.
  await phone.pressBack()
  await expect(page.getByRole('button', { name: '결제하기' })).toBeVisible()
})

test('an author pulls up, closes, asks for an inspection and deletes, each once though pressed twice', async ({
  page,
  phone,
  platform,
  network,
}) => {
  test.slow()
  const { world } = platform
  // Set up before the app opens, so that no call escapes the count. The numbers are read at the
  // very end.
  const calls = [
    countCalls(page, 'PATCH', '/researches/pullup'),
    countCalls(page, 'PATCH', '/researches/close'),
    countCalls(page, 'POST', '/researches/request-inspection'),
    countCalls(page, 'DELETE', '/researches/author-edited'),
  ]
  const author = await phone.open({ as: 'author', outside: openAt('author-running') })
  const before = author?.user.credit ?? 0

  // While the answer is held, the progress text stays up long enough to be seen, and the second
  // press of the double click falls into the time when the first call is unanswered.
  let arrive = await network.hold('PATCH researches/pullup')
  await chooseFromMenu(page, '끌올하기')
  // Read before the button is pressed, because the modal then changes to its progress text.
  const price = await modalOf(page)
    .getByText(/크레딧이 차감됩니다/)
    .textContent()
  await modalOf(page).getByRole('button', { name: '끌어올리기' }).dblclick()
  await expect(modalOf(page).getByText('끌올하는 중')).toBeVisible()
  arrive()
  await expect(modalOf(page)).toBeHidden()
  // `parseInt` takes the digits the sentence starts with: '500 크레딧…' gives 500, so 2000 must
  // become 1500. A text that starts otherwise gives NaN and fails the test, and '1,000' would be
  // read as 1.
  expect(author?.user.credit).toBe(before - Number.parseInt(price ?? '', 10))

  arrive = await network.hold('PATCH researches/close')
  await press(page, '마감하기')
  // The page and its modal both have a button of this name, so the second press is limited to the
  // modal.
  await modalOf(page).getByRole('button', { name: '마감하기' }).dblclick()
  await expect(modalOf(page).getByText('마감하는 중')).toBeVisible()
  arrive()
  await expect(modalOf(page)).toBeHidden()
  await expect(page.getByRole('button', { name: '재등록하기' })).toBeVisible()

  await phone.follow({ researchId: 'author-edited' })
  await modalOf(page).getByRole('button', { name: '등록 요청' }).dblclick()
  await expect(page.getByText('재검수 요청이 완료되었습니다.')).toBeVisible()
  await expect(modalOf(page)).toBeHidden()

  arrive = await network.hold('DELETE researches/author-edited')
  await chooseFromMenu(page, '삭제하기')
  await modalOf(page).getByRole('button', { name: '삭제하기' }).dblclick()
  // Back is pressed while the deletion is still unanswered; it must neither stop the deletion nor
  // keep the author from ending up at the tabs.
  await phone.pressBack()
  arrive()
  await expect(tab(page, '홈')).toBeVisible()
  // A deleted project stays in the map and is only marked, so look at the flag and not for a
  // missing entry.
  expect(world.researches.get('author-edited')?.deleted).toBe(true)
  expect(calls.map(count => count())).toEqual([1, 1, 1, 1])
})

test('an author starts anew on the project tab: registration opens once the old draft is gone', async ({
  page,
  phone,
  network,
}) => {
  const countDeletions = countCalls(page, 'DELETE', '/researches/drafts')
  await phone.open({ as: 'author' })
  await tab(page, '프로젝트').click()
  const arrive = await network.hold('DELETE researches/drafts')
  await press(page, '등록하기')
  await modalOf(page).getByRole('button', { name: '새로 등록하기' }).dblclick()
  // Gives a form that opens too early the time to show itself. Without the pause the next check
  // could pass before the app had reacted at all.
  await letPass(page, 500)
  await expectToStandOn(page, 'ResearchLandingScreen')
  arrive()
  await expectToStandOn(page, 'ResearchUploadScreen')
  expect(countDeletions()).toBe(1)
})

test('of two types chosen quickly, the one chosen last fills the list', async ({ page, phone, network }) => {
  await phone.open()
  await tab(page, '프로젝트').click()
  // Set after the tab is opened, so the held call is the one for the first chosen type. The list
  // for the second type comes through while that one waits.
  const arrive = await network.hold('GET researches')
  await press(page, '전체')
  await modalOf(page).getByRole('radio', { name: '설문조사' }).click()
  await expect(modalOf(page)).toBeHidden()
  // The filter button carries the name of the current choice: '전체' at first, then '설문조사', then
  // '체험단/서포터즈'.
  await press(page, '설문조사')
  await modalOf(page).getByRole('radio', { name: '체험단/서포터즈' }).click()
  await expect(modalOf(page)).toBeHidden()
  const testers = page.getByRole('link', { name: '[체험단] 새로 구운 쌀과자, 집으로 보내 드려요' })
  await expect(testers).toBeVisible()
  arrive()
  // Reopening the choice after the release checks that the filter, and not just the list, still
  // stands on the last type.
  await press(page, '체험단/서포터즈')
  await expect(modalOf(page).getByRole('radio', { name: '체험단/서포터즈' })).toBeChecked()
  await phone.pressBack()
  await expect(testers).toBeVisible()
  await expect(page.getByRole('link', { name: '우리 집 냉장고, 얼마나 비우고 사세요?' })).toBeHidden()
})

test('whoever comments on a project sees their words below the others, and more of those when they want', async ({
  page,
  phone,
  platform: { world },
}) => {
  const [sample] = world.researchComments.get('project-fridge') ?? []
  // Copies of one sample keep the shape of a comment, while the number gives each its own id and
  // text, from 1 to 45. They must be in place before the app loads the project.
  const others = Array.from({ length: 45 }, (_, place) => ({
    ...sample,
    _id: `comment-${place + 1}`,
    content: `${place + 1}번째 댓글`,
  }))
  world.researchComments.set('project-fridge', others)
  await phone.open({ as: 'member', outside: openAt('project-fridge') })
  await press(page, '댓글 달기')
  await page.getByRole('textbox', { name: '댓글' }).fill('저도 대파부터 버려요')
  await press(page, '댓글 등록')
  const own = page.getByText('저도 대파부터 버려요')
  await expect(own).toBeInViewport()
  await press(page, '댓글 더 불러오기')
  // The next batch scrolls into view and pushes the member's own comment off the screen, though it
  // was visible right after sending.
  await expect(page.getByText('21번째 댓글')).toBeInViewport()
  await expect(own).not.toBeInViewport()
})

test('a member scraps a project, talks about it, reports a comment, and gives the project to a friend', async ({
  page,
  phone,
  platform,
  network,
}) => {
  test.slow()
  const { world } = platform
  const member = await phone.open({ as: 'member', outside: openAt('project-women-shoes') })
  // The comma tells '스크랩,' from '스크랩 취소,'. A double press must count once; taken as two, it would
  // scrap the project and undo that again.
  await page.getByRole('button', { name: /^스크랩,/ }).dblclick()
  await expect(page.getByRole('button', { name: /^스크랩 취소,/ })).toBeVisible()
  const isScrapped = () =>
    member?.activities.researchScraps.some(({ researchId }) => researchId === 'project-women-shoes')
  expect(isScrapped()).toBe(true)

  // Makes the first sending fail. The text must survive that, and also the attempt to leave,
  // before it is sent again below.
  await network.cut('POST researches/comments')
  await press(page, '댓글 달기')
  const field = page.getByRole('textbox', { name: '댓글' })
  await field.fill('저는 굽 없는 게 좋아요')
  await press(page, '댓글 등록')
  await expect(field).toBeEditable()
  await expect(field).toHaveValue('저는 굽 없는 게 좋아요')
  await phone.pressBack()
  await press(page, '계속 작성하기')
  await page.getByRole('button', { name: '댓글 등록' }).dblclick()
  await expect(page.getByText('저는 굽 없는 게 좋아요')).toBeVisible()
  await expect(modalOf(page)).toBeHidden()
  await page.getByRole('button', { name: '답글달기' }).first().click()
  await field.fill('맞아요')
  await press(page, '댓글 등록')
  await expect(page.getByText('맞아요', { exact: true })).toBeVisible()
  const comments = world.researchComments.get('project-women-shoes') ?? []
  // One comment must remain from a failed sending and a double press. The reply is not counted
  // here, since it is stored inside `replies` of the comment it answers.
  expect(comments.filter(({ authorId }) => authorId === member?.user._id)).toHaveLength(1)
  expect(comments[0].replies).toMatchObject([{ content: '맞아요' }])

  await expect(modalOf(page)).toBeHidden()
  await page.getByRole('button', { name: '댓글 메뉴' }).first().click()
  await page.getByRole('menuitem', { name: '신고하기', exact: true }).click()
  await modalOf(page).getByRole('radio').first().click()
  await modalOf(page).getByRole('button', { name: '확인' }).dblclick()
  await expect(page.getByText('댓글 신고가 성공적으로 처리되었습니다.')).toBeVisible()
  expect(world.reports).toHaveLength(1)

  await press(page, '프로젝트 선물하기')
  await press(page, '메시지 수정')
  await page.getByRole('textbox', { name: '메시지' }).fill('구두 이야기, 너도 해 줘')
  await press(page, '선물하기')
  await modalOf(page)
    .getByRole('button', { name: /카카오톡/ })
    .click()
  // Polled, because the app may tell the outside party some time after the click, and `told` reads
  // the list only once per call.
  await expect.poll(() => phone.told('kakaoFeeds')).toMatchObject([{ title: '선물 확인하기' }])
})
