/*
 * Plays one long story in a world where neither person has an account yet. An author signs up,
 * registers a project and pays for it once an operator has confirmed it; then a second person
 * signs up, takes part and spends the reward in the store. Both use the same `page` one after the
 * other, so the order of the steps is fixed. Amounts and names given in one step are expected
 * again in later ones.
 */
import type { Page } from '@playwright/test'
import type { World } from '../server/world'
import { press, tab } from './finding'
import { expect, test } from './member'

test.describe.configure({ timeout: 90_000 })

/**
 * Looked up anew at each use, so it means whichever frame is last in the page at that moment. A
 * locator kept from here can point into another frame once one is opened.
 */
const pageInside = (page: Page) => page.frameLocator('iframe').last()

interface Person {
  email: string
  name: string
  phoneNumber: string
}

/** From a phone that knows nothing to a certified account. */
const signUp = async (page: Page, world: World, { email, name, phoneNumber }: Person) => {
  await page.goto('/')
  await tab(page, '마이페이지').click()
  await press(page, '로그인')
  await press(page, '이메일로 시작하기')
  await press(page, '동의하고 시작하기')
  await page.getByLabel('이메일 주소').fill(email)
  await press(page, '인증번호 받기')
  // `insertText` types into whatever has the focus, so the first digit's field must have it before
  // the code is entered.
  await expect(page.getByLabel('인증번호 1번째 자리')).toBeFocused()
  // The newest mail stands first. It is read after the code was asked for, since the second person
  // would otherwise get the one sent to the author.
  await page.keyboard.insertText(world.mails[0].content)
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await press(page, '다음')
  await press(page, '저장하고 톨바네 시작하기')
  await press(page, '본인인증하고 300크레딧 받기')
  const certification = pageInside(page)
  await certification.getByLabel('이름').fill(name)
  await certification.getByLabel('휴대폰 번호').fill(phoneNumber)
  await certification.getByRole('button', { name: '인증하기' }).click()
  await page.getByRole('dialog', { name: '톨바네와 친해지기' }).getByRole('button', { name: '닫기' }).click()
}

const register = async (page: Page, title: string, link: string) => {
  await tab(page, '프로젝트').click()
  await press(page, '등록하기')
  await page.getByRole('dialog').getByText('시작하기', { exact: true }).click()
  const form = pageInside(page)
  // The button is called '다음' on the way and '등록하기' at the end; one pattern serves for all steps.
  const next = form.getByRole('button', { name: /^(다음|등록하기)$/ })
  await form.getByRole('radio', { name: /^Standard/ }).check()
  await next.click()
  await form.getByLabel('프로젝트 유형').selectOption('SURVEY')
  // The same 4000 that `takePart` expects to be paid.
  await form.getByLabel('참여 시 보상').fill('4000')
  await next.click()
  await form.getByLabel('프로젝트 제목').fill(title)
  await form.getByLabel('프로젝트 소개').fill('무엇을 즐겨 먹는지 알려 주세요.')
  await form.getByLabel('연결 페이지 링크').fill(link)
  await form.getByLabel('담당자 정보/소속').fill('개인')
  await next.click()
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
}

const payByCard = async (page: Page) => {
  await page.getByRole('dialog', { name: '결제 대기' }).getByRole('button', { name: '결제하기' }).click()
  await page.getByRole('radio', { name: '신용카드' }).click()
  // The second box goes first, because pressing the first one is followed by a dialog with a
  // checkbox of its own.
  await page.getByRole('checkbox').nth(1).click()
  await page.getByRole('checkbox').first().click()
  await page.getByRole('dialog').getByRole('checkbox').click()
  await press(page, '결제하기')
  await pageInside(page).getByRole('button', { name: '결제하기' }).click()
  await expect(page.getByText('프로젝트가 성공적으로 등록되었어요')).toBeVisible()
}

const takePart = async (page: Page) => {
  await press(page, '참여하기')
  const form = pageInside(page)
  for (const name of ['다음', '제출하기']) {
    const next = form.getByRole('button', { name })
    await expect(next).toBeVisible()
    // The cover takes every press as long as it is there.
    await expect(page.getByText('외부 폼으로 이동 중입니다.')).toBeHidden()
    // `all()` takes what is there at once and doesn't wait. Without the checks above, it could
    // find no questions and the form would go on unanswered.
    for (const question of await form.getByRole('group').all())
      await question.locator('label').first().click()
    await next.click()
  }
  const thanks = page.getByRole('dialog')
  await expect(thanks.getByText('4000 크레딧')).toBeVisible()
  await thanks.getByRole('button', { name: '확인' }).click()
}

test('a new member’s project pays another new member, who buys a voucher', async ({
  page,
  phone,
  operate,
  platform: { world, url },
}) => {
  // Three times the 90 seconds set above, so 270 for the whole story.
  test.slow()
  const author = { email: 'author-to-be@tolvane.example', name: '이연구', phoneNumber: '010-1111-2222' }
  await signUp(page, world, author)
  const title = '퇴근길 간식, 무엇을 고르나요?'
  await register(page, title, `${url}/forms/food`)
  // The project gets its id when it is registered, so it is found by its title. `register` has
  // returned by then, with the project's page on the screen.
  const researchId = [...world.researches.values()].find(research => research.title === title)?._id ?? ''
  await operate('confirm-research', { researchId })
  await phone.follow({ researchId })
  await payByCard(page)

  // Another phone.
  await page.evaluate(() => localStorage.clear())
  const participant = { email: 'guest@tolvane.example', name: '박참여', phoneNumber: '010-3333-4444' }
  await signUp(page, world, participant)
  await phone.follow({ researchId })
  await takePart(page)
  await phone.pressBack()
  await tab(page, '스토어').click()
  const store = pageInside(page)
  await store.getByRole('link', { name: '싱글 아이스크림' }).click()
  await store.getByRole('link', { name: '구매하기' }).click()
  await store.getByRole('button', { name: '크레딧으로 결제하기' }).click()
  // The 300 offered for certification and the 4000 earned make 4300, of which 800 remain after a
  // voucher for 3500.
  await expect(store.getByText('남은 크레딧은 800 크레딧이에요.')).toBeVisible()
  const { phoneNumber } = participant
  // The number was typed during certification, not in the store, and has to reach the one order
  // from the account.
  expect(world.membersByEmail.get(participant.email)?.orders).toMatchObject([{ phoneNumber }])
})
