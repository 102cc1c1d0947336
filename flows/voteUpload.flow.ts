/*
 * Drives the app in a browser through writing, mending and publishing votes and reading their
 * statistics, with the server's world open to the same test. Helpers at the top fill the form,
 * press its buttons and close its dialogs; the tests string them together and compare what the
 * page shows with what the world holds. Where timing matters, a test holds, cuts or answers a
 * request through the network fixture before the press that sends it. A hold gives back a
 * function, and calling that lets the request go on.
 */
import type { Page } from '@playwright/test'
import type { World } from '../server/world'
import { button } from './finding'
import { expect, test } from './member'
import type { createPhone } from './phone'

// Forms of many fields take their time on a busy machine.
test.describe.configure({ timeout: 90_000 })

/**
 * Stands first in the pictures that pictureOf builds, with the mark right behind it. marksIn finds
 * a mark again by cutting off this many bytes, so nothing may be put before it.
 */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNkYPj/HwADAgH/p9sSFwAAAABJRU5ErkJggg==',
  'base64',
)
/** A picture of its own, though it is called like every other one. */
const pictureOf = (mark: string, size = 0) => ({
  name: 'image.png',
  mimeType: 'image/png',
  buffer: Buffer.concat([pixel, Buffer.from(mark), Buffer.alloc(size)], size || undefined),
})

/**
 * Waits until no dialog is left, so that the next step can't press something in the one that is
 * just closing.
 */
const answer = async (page: Page, name: string) => {
  await button(page.getByRole('dialog'), name).click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
}
/**
 * Finds the button anew at each use. While a vote is being sent the form shows another label, so
 * this one finds nothing then.
 */
const publish = (page: Page) => button(page, '작성 완료!')
/**
 * Counts from 1. The match must be exact, because with twenty options the name of the first is
 * also the beginning of those from 10 to 19.
 */
const option = (page: Page, number: number) =>
  page.getByRole('textbox', { name: `항목 ${number}`, exact: true })

/**
 * The wait for the chooser begins before the click and is awaited only after it. Awaiting it first
 * would hang, and beginning it later could miss the event.
 */
const pick = async (page: Page, opener: string, files: ReturnType<typeof pictureOf>[]) => {
  const chooser = page.waitForEvent('filechooser')
  await button(page, opener).click()
  await (await chooser).setFiles(files)
}

/**
 * The opener is matched by how its name begins, since a chosen category is added to it, as in
 * '카테고리 음식'. The dialog has to be confirmed: picking the radio alone doesn't close it.
 */
const choose = async (page: Page, category: string) => {
  await page.getByRole('button', { name: /^카테고리/ }).click()
  await page.getByRole('radio', { name: category, exact: true }).click()
  await answer(page, '선택 완료')
}

/**
 * Fills only fields that are already there, and adds none. Whoever passes more options than the
 * form has at first must press the add button beforehand. Places count from 0 and fields from 1,
 * hence the plus one.
 */
const write = async (page: Page, draft: { title: string; category: string; options: string[] }) => {
  await page.getByRole('textbox', { name: '제목' }).fill(draft.title)
  await choose(page, draft.category)
  for (const [place, text] of draft.options.entries()) await option(page, place + 1).fill(text)
}

/** The app with its tabs: only then does it hear of pressed messages. */
const openApp = async (page: Page, phone: ReturnType<typeof createPhone>, as?: string) => {
  const member = await phone.open({ as })
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()
  return member
}

/**
 * Asks the server's world and not the page. It returns a list, so that a vote sent twice shows as
 * two entries and one never sent as none.
 */
const votesCalled = (world: World, title: string) =>
  [...world.votes.values()].filter(vote => vote.title === title)

test('a vote is written with warnings, left, found again, published once, and seen first', async ({
  page,
  phone,
  platform: { world },
}) => {
  await openApp(page, phone, 'member')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await button(page, '글쓰기').click()
  // Tries to publish and expects to be refused. The calls below depend on their order: each step
  // mends just what the last warning named, so that the next press gets as far as the next
  // warning.
  const expectWarning = async (text: string) => {
    await publish(page).click()
    await expect(page.getByText(text)).toBeVisible()
  }

  await expectWarning('제목을 입력해주세요')
  await page.getByRole('textbox', { name: '제목' }).fill('비 오는 날엔 무엇을 먹나요?')
  await expectWarning('카테고리를 선택해주세요')
  await choose(page, '음식')
  await option(page, 1).fill('파전')
  await expectWarning('투표 항목을 2개 이상 입력해주세요')
  // Differs from the first option only by a space, and still has to count as the same.
  await option(page, 2).fill('파 전')
  await expectWarning('투표 항목 내용이 중복되었습니다')
  await option(page, 2).fill('칼국수')
  // One option with a picture and one without is refused. The other tests publish options without
  // pictures, so it is either all of them or none.
  await pick(page, '항목 1 사진 추가', [pictureOf('pancake')])
  await expectWarning('모든 선택지에 사진을 업로드해주세요')
  await pick(page, '항목 2 사진 추가', [pictureOf('noodles')])
  await pick(page, '이미지 추가', [pictureOf('rain'), pictureOf('window')])

  // Going back with a draft begun opens a dialog, and so does coming back to a saved one. Both
  // have to be answered before the form can be used.
  await phone.pressBack()
  await answer(page, '임시저장하기')
  await button(page, '글쓰기').click()
  await answer(page, '이어서 작성하기')
  // The draft must bring back its pictures as well as its words. A delete button for the second
  // picture shows that both pictures of the vote are there again.
  await expect(option(page, 2)).toHaveValue('칼국수')
  await expect(button(page, '사진 2 삭제')).toBeVisible()

  // The second press comes before the first can have been answered, and must not make a second
  // vote. The empty rest of the list below proves it.
  await publish(page).dblclick()
  await expect(page.getByRole('heading', { name: '비 오는 날엔 무엇을 먹나요?' })).toBeVisible()
  const [vote, ...others] = votesCalled(world, '비 오는 날엔 무엇을 먹나요?')
  expect(others).toEqual([])
  // Reads the marks back from the stored uploads, so that a picture put in the wrong place is
  // noticed although the files share one name. An upload the world doesn't know gives an empty
  // mark, which then fails the comparison.
  const marksIn = (urls: (string | undefined)[] = []) =>
    urls.map(url => {
      const { content } = world.uploads.get(new URL(url ?? '').pathname) ?? {}
      return Buffer.from(content ?? new ArrayBuffer())
        .subarray(pixel.length)
        .toString()
    })
  // The lists are compared in order: the pictures must belong to their own options, and those of
  // the vote must stay as they were picked.
  expect(marksIn(vote.options.map(({ imageUrl }) => imageUrl))).toEqual(['pancake', 'noodles'])
  expect(marksIn(vote.imageUrls)).toEqual(['rain', 'window'])

  await button(page, '이전 화면').click()
  // Measures once and doesn't try again. Without a box the result is NaN, and as no comparison
  // with NaN holds, a missing title fails the test and can't slip through.
  const titleAt = async (title: string) =>
    (await page.getByRole('button', { name: title }).first().boundingBox())?.y ?? Number.NaN
  // The last of the fixed votes. The new one belongs between it and the first ordinary one, and a
  // smaller y means further up.
  const [fixed] = world.fixedVotes.slice(-1)
  // It may lie below what is in sight, so it only has to be attached. This waits for the list to
  // hold the new vote before anything is measured.
  await expect(button(page, vote.title)).toBeAttached()
  expect(await titleAt(vote.title)).toBeGreaterThan(await titleAt(fixed.title))
  expect(await titleAt(vote.title)).toBeLessThan(await titleAt('마지막 만두 하나, 누가 먹어야 할까?'))
})

test('an author mends a vote: nothing is left unasked, and a failure keeps what was typed', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  await openApp(page, phone, 'member')
  await phone.follow({ voteId: 'vote-quit-or-stay' })
  await button(page, '메뉴').click()
  await page.getByRole('menuitem', { name: '수정하기' }).click()
  const title = page.getByRole('textbox', { name: '제목' })
  const save = button(page, '수정 완료!')
  await title.fill('')
  await save.click()
  await expect(page.getByText('제목을 입력해주세요')).toBeVisible()
  await title.fill('퇴사, 하루만 더 생각할까요?')
  // The title is changed but not saved, so going back has to ask first. Choosing to go on leaves
  // the form as it is.
  await phone.pressBack()
  await answer(page, '아니요, 계속 수정할래요')

  // Makes the next save fail. The one after it goes through, with the title that is still in the
  // field.
  await network.answer('PATCH v1/votes')
  await save.click()
  await expect(page.getByText('투표 수정에 실패했습니다')).toBeVisible()
  await expect(title).toHaveValue('퇴사, 하루만 더 생각할까요?')
  await save.dblclick()
  await expect(page.getByRole('heading', { name: '퇴사, 하루만 더 생각할까요?' })).toBeVisible()
  expect(world.votes.get('vote-quit-or-stay')?.title).toBe('퇴사, 하루만 더 생각할까요?')

  await button(page, '메뉴').click()
  await page.getByRole('menuitem', { name: '수정하기' }).click()
  await title.fill('아무것도 아니에요')
  // Keeps the save on its way until arrive is called, which leaves time to go to another vote in
  // between.
  const arrive = await network.hold('PATCH v1/votes')
  await save.click()
  await expect(title).not.toBeEditable()
  await phone.follow({ voteId: 'vote-last-dumpling' })
  const other = page.getByRole('heading', { name: '마지막 만두 하나, 누가 먹어야 할까?' })
  await expect(other).toBeVisible()
  // Begun before the request is let go, or the response could be over before anyone waits for it.
  const late = page.waitForResponse('**/v1/votes')
  arrive()
  await late
  await expect(page.getByText('투표가 수정되었습니다')).toBeVisible()
  // The late success may say so in a message, but must not take the reader away from the vote
  // opened meanwhile. Going back then leads to the mended vote and no longer to its form.
  await expect(other).toBeVisible()
  await button(page, '이전 화면').click()
  await expect(page.getByRole('heading', { name: '아무것도 아니에요' })).toBeVisible()
})

test('while a vote is being sent only its words are open, and while they are saved nothing', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  await openApp(page, phone, 'member')
  await phone.follow({ screen: 'VoteUploadScreen' })
  await write(page, { title: '첫 제목', category: '음식', options: ['네', '아니요'] })
  const title = page.getByRole('textbox', { name: '제목' })
  // With the upload held, the form stays in its sending state. The locked option below shows that
  // sending has begun, and only then are the other controls checked.
  const arrive = await network.hold('POST v1/votes/images')
  await publish(page).click()
  await expect(option(page, 1)).not.toBeEditable()
  for (const name of ['카테고리 음식', '이미지 추가', '항목 1 사진 추가', '+ 항목 추가', 'AI 추천 받기'])
    await expect(button(page, name)).toBeDisabled()
  // The all method takes the checkboxes that are there at that moment and doesn't wait. It works
  // here because the form has long been drawn.
  for (const setting of await page.getByRole('checkbox').all()) await expect(setting).toBeDisabled()
  await title.fill('새 제목')

  // The new title travels in a request of its own after the upload. That one must be held before
  // the upload is released, or it could pass before the locked title is seen.
  const save = await network.hold('PATCH v1/votes')
  arrive()
  await expect(title).not.toBeEditable()
  save()
  await expect(page.getByRole('heading', { name: '새 제목' })).toBeVisible()
  // One vote under the new title and none under the old: the change went to the same vote and
  // didn't make another.
  expect(['첫 제목', '새 제목'].map(each => votesCalled(world, each).length)).toEqual([0, 1])
})

test('whoever leaves while a vote is being sent is asked nothing, and hears that it is up', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  await openApp(page, phone, 'member')
  await page.getByRole('tab', { name: '커뮤니티' }).click()
  await button(page, '글쓰기').click()
  await write(page, { title: '느린 투표', category: '음식', options: ['네', '아니요'] })
  const arrive = await network.hold('POST v1/votes/images')
  await publish(page).click()
  await expect(option(page, 1)).not.toBeEditable()
  await phone.pressBack()
  await button(page, '글쓰기').click()
  await expect(button(page, '업로드 중...')).toBeDisabled()
  // The count is read at once, without waiting. It says something only because the line before has
  // waited for the form to be back on the screen.
  expect(await page.getByRole('dialog').count()).toBe(0)

  arrive()
  await expect(page.getByText('투표가 올라갔습니다')).toBeVisible()
  // What was sent is no longer a draft, so the form that was open meanwhile starts empty.
  await expect(page.getByRole('textbox', { name: '제목' })).toHaveValue('')
  expect(votesCalled(world, '느린 투표')).toHaveLength(1)
})

test('a suggestion completes the draft that asked for it, and no later one', async ({
  page,
  phone,
  network,
}) => {
  await openApp(page, phone, 'member')
  await phone.follow({ screen: 'VoteUploadScreen' })
  const ask = button(page, 'AI 추천 받기')
  await ask.click()
  await expect(page.getByText('제목이나 내용을 입력해주세요')).toBeVisible()

  const title = page.getByRole('textbox', { name: '제목' })
  await title.fill('점심은 국밥 vs 냉면')
  // Holds the first suggestion until its draft is thrown away and a second one begun. The two
  // titles name different dishes, so a late answer put in the wrong draft would be seen.
  const arrive = await network.hold('POST votes/ai-suggest')
  await ask.click()
  await expect(page.getByText('AI가 분석 중...').first()).toBeVisible()
  await button(page, '닫기').click()
  await answer(page, '작성 취소하기')
  await phone.follow({ screen: 'VoteUploadScreen' })
  await title.fill('저녁은 파스타 vs 피자')
  const late = page.waitForResponse('**/votes/ai-suggest')
  arrive()
  await late
  await expect(title).toHaveValue('저녁은 파스타 vs 피자')
  await expect(option(page, 1)).toHaveValue('')

  // Fails the next request only. Pressing again must work without anything being typed anew.
  await network.answer('POST votes/ai-suggest')
  await ask.click()
  await expect(page.getByText('API 호출 실패')).toBeVisible()
  await ask.click()
  await expect(page.getByText('AI 추천 완료!')).toBeVisible()
  // Both sides of the second title, 파스타 and 피자, become the options.
  await expect(option(page, 1)).toHaveValue('파스타')
  await expect(option(page, 2)).toHaveValue('피자')
  await expect(page.getByRole('textbox', { name: '내용' })).not.toHaveValue('')
  await expect(button(page, '카테고리 음식')).toBeVisible()
})

test('an anonymous vote whose answer was lost is up once and paid for once', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const member = await openApp(page, phone, 'member')
  // Copied as a number before anything is paid, since the member's credit is read again from the
  // same object at the end.
  const credit = member?.user.credit ?? Number.NaN
  await phone.follow({ screen: 'VoteUploadScreen' })
  await write(page, { title: '몰래 묻습니다', category: '직장인', options: ['네', '아니요'] })
  await page.getByRole('checkbox', { name: '익명으로 소통하고 싶어요' }).click()
  await publish(page).click()
  await expect(page.getByText('100 크레딧을 사용해 투표를 업로드할까요?')).toBeVisible()
  await expect(page.getByText('• 익명 투표 업로드')).toBeVisible()

  // The vote reaches the server but its answer doesn't reach the app. With two reads of the votes
  // cut as well, the app can't find out that the vote is up until a later press.
  await network.loseAnswer('POST v1/votes/images')
  await network.cut('GET v1/votes', 2)
  const send = button(page.getByRole('dialog'), '업로드하기')
  await send.dblclick()
  await expect(page.getByText('투표 업로드에 실패했습니다')).toBeVisible()
  // Nobody tells whether it is up: nothing is sent again.
  await send.click()
  // The button is enabled again once the attempt is over. Counting the votes earlier could miss a
  // second one still on its way.
  await expect(send).toBeEnabled()
  expect(votesCalled(world, '몰래 묻습니다')).toHaveLength(1)

  await send.click()
  await expect(page.getByRole('heading', { name: '몰래 묻습니다' })).toBeVisible()
  expect(votesCalled(world, '몰래 묻습니다')).toHaveLength(1)
  expect(member?.user.credit).toBe(credit - 100)
  await button(page, '이전 화면').click()
  await page.getByRole('tab', { name: '마이페이지' }).click()
  // The balance is shown with commas, so 1400 would be looked for as 1,400. The filter leaves out
  // places that hold the same number but aren't in sight.
  const balance = page.getByText((credit - 100).toLocaleString('en')).filter({ visible: true })
  await expect(balance.first()).toBeVisible()
})

test('twenty options and 16 MiB of pictures outlast a cut network, and one byte more is too much', async ({
  page,
  phone,
  context,
  platform: { world },
}) => {
  await openApp(page, phone, 'member')
  await phone.follow({ screen: 'VoteUploadScreen' })
  const add = button(page, '+ 항목 추가')
  // The form begins with two options, so eighteen presses, for a count from 2 to 19, make twenty.
  // The press after the loop asks for one more and is refused.
  for (let count = 2; count < 20; count += 1) await add.click()
  await add.click()
  await expect(page.getByText('선택지는 20개까지 가능합니다')).toBeVisible()
  const options = Array.from({ length: 20 }, (_, place) => `${place + 1}번째 선택`)
  await write(page, { title: '스무 가지 중 하나', category: '음식', options })
  // Given a size, pictureOf cuts or fills the file to exactly that many bytes, pixel and mark
  // included. Four times 4,194,304 bytes make 16,777,216, which is 16 MiB to the byte.
  const quarter = 4 * 1024 * 1024
  const parts = ['a', 'b', 'c', 'd'].map(mark => pictureOf(mark, quarter))
  // The fifth picture is a single byte and takes the sum to 16,777,217. Once it is deleted the sum
  // equals the limit, and that is still allowed.
  await pick(page, '이미지 추가', [...parts, pictureOf('', 1)])
  await publish(page).click()
  await expect(page.getByText('전체 사진 용량은 16MB 를 초과할 수 없습니다')).toBeVisible()
  await button(page, '사진 5 삭제').click()

  await context.setOffline(true)
  await publish(page).click()
  await expect(page.getByText('투표 업로드에 실패했습니다')).toBeVisible()
  await context.setOffline(false)
  // The failed attempt must leave the form filled, as the next press sends it again without typing
  // or picking anything.
  await expect(option(page, 20)).toHaveValue('20번째 선택')
  expect(votesCalled(world, '스무 가지 중 하나')).toEqual([])

  await publish(page).click()
  await expect(page.getByRole('heading', { name: '스무 가지 중 하나' })).toBeVisible()
  const votes = votesCalled(world, '스무 가지 중 하나')
  expect(votes.map(vote => [vote.options.length, vote.imageUrls?.length])).toEqual([[20, 4]])
})

test("a visitor's draft waits for the login, and is then published", async ({
  page,
  phone,
  platform: { world },
}) => {
  await openApp(page, phone)
  await phone.follow({ screen: 'VoteUploadScreen' })
  await write(page, { title: '처음 묻습니다', category: '음식', options: ['좋아요', '글쎄요'] })
  await publish(page).click()
  await expect(page.getByText('로그인 후 이용할 수 있어요')).toBeVisible()
  await answer(page, '로그인하러 가기')
  await page.getByRole('link', { name: '이미 계정이 있어요 로그인' }).click()
  await page.getByLabel('이메일', { exact: true }).fill('newcomer@tolvane.example')
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await button(page, '로그인').click()
  // The login leads back to the form with its words still in it. It doesn't publish by itself:
  // that takes another press, and the vote then belongs to whoever logged in.
  await expect(option(page, 2)).toHaveValue('글쎄요')
  await publish(page).click()
  await expect(page.getByRole('heading', { name: '처음 묻습니다' })).toBeVisible()
  expect(votesCalled(world, '처음 묻습니다').map(({ authorId }) => authorId)).toEqual(['member-newcomer'])
})

test('statistics open for the author, for who voted and for who pays, and say when they fail', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const member = await openApp(page, phone, 'member')
  const credit = member?.user.credit ?? Number.NaN
  const open = async (voteId: string) => {
    await phone.follow({ voteId })
    await page.getByRole('button', { name: /상세 보기/ }).click()
  }
  // Works out the expected numbers from the world's ballots at the time of the call. Choices are
  // counted and not voters, so a ballot with two chosen options counts twice.
  const expectCounts = async (voteId: string) => {
    const ballots = world.ballots.get(voteId) ?? []
    const choices = (gender: string) =>
      ballots.filter(ballot => ballot.gender === gender).flatMap(ballot => ballot.selectedOptionIndexes)
        .length
    const [men, women] = [choices('MALE'), choices('FEMALE')]
    // Cuts the share after one decimal and doesn't round it. With 2 choices of 3, 2000 / 3 is
    // 666.6…, cut to 666 and shown as 66.6%; the other side gets 33.3%.
    const share = (count: number) => `${count}명 (${Math.floor((count * 1000) / (men + women)) / 10}%)`
    await expect(page.getByText(share(men), { exact: true })).toBeVisible()
    await expect(page.getByText(share(women), { exact: true })).toBeVisible()
    await expect(page.getByText(`(총 ${men + women}명)`, { exact: true })).toBeVisible()
  }

  // The first request fails. The page must then offer another try, and not pass the missing
  // numbers off as zero votes.
  await network.cut('GET votes/participations')
  await open('vote-quit-or-stay')
  await expect(page.getByText(/^0명/)).toHaveCount(0)
  await button(page, '다시 시도').click()
  await expectCounts('vote-quit-or-stay')
  await page.getByRole('tab', { name: '연령' }).click()
  await expect(page.getByText(/^\d+명 \([\d.]+%\)$/)).toHaveCount(4)

  const { voteId = '' } = member?.activities.voteParticipations[0] ?? {}
  await open(voteId)
  await expectCounts(voteId)
  // Neither the member's own vote nor one already voted on may cost anything.
  expect(member?.user.credit).toBe(credit)

  await open('vote-last-dumpling')
  await expect(page.getByText('투표 결과가 궁금하시나요?')).toBeVisible()
  // Pressed twice but paid for once: the credit falls by 100 and not by 200.
  await button(page, '100크레딧 사용하고 결과보기').dblclick()
  await expectCounts('vote-last-dumpling')
  expect(member?.user.credit).toBe(credit - 100)
})
