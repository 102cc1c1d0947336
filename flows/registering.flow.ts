/*
 * Takes an author through registering a project, from the first step to the payment, and through
 * what can go wrong on the way: a lost answer, silence, a page that is down. The form lives in an
 * iframe, so its fields, alerts and confirmation are sought there, while tabs, the choice of how
 * to begin and the finished project belong to the page around it. Tests repeat a sending after a
 * failure and then look into the platform's world to see that there is one project, paid once.
 */
import type { Page } from '@playwright/test'
import type { World } from '../server/world'
import { scrollTo, tab } from './finding'
import { expect, expectToStandOn, letPass, test } from './member'

/**
 * Takes the last iframe in the page. The locator is looked up anew at each use, so a `form` or
 * `confirm` kept in a variable still works after the frame has loaded again.
 */
const formOf = (page: Page) => page.frameLocator('iframe').last()
/**
 * Exact, because '임시 저장' is also the beginning of '임시 저장 삭제하기'.
 */
const pressInForm = (page: Page, name: string) =>
  formOf(page).getByRole('button', { name, exact: true }).click()

/**
 * `way` is the wording of a choice in the app's own dialog: '시작하기' for a new project, '이어하기' for
 * the draft, '견적 문의하기' for a quote. The dialog is outside the iframe.
 */
const openForm = async (page: Page, way: string) => {
  await tab(page, '프로젝트').click()
  await page.getByRole('button', { name: '등록하기', exact: true }).click()
  await page.getByRole('dialog').getByText(way, { exact: true }).click()
}

/** From the first step to the last, with what every project needs. */
const describe = async (page: Page, method: string, title: string) => {
  const form = formOf(page)
  // The radio's name may go on after the method, so only its beginning is compared.
  await form.getByRole('radio', { name: new RegExp(`^${method}`) }).check()
  await pressInForm(page, '다음')
  await form.getByLabel('프로젝트 유형').selectOption('SURVEY')
  await pressInForm(page, '다음')
  // Stops on the last step with the title filled in and sends nothing. `fillRest` goes on from
  // exactly here.
  await form.getByLabel('프로젝트 제목').fill(title)
}

const fillRest = async (page: Page) => {
  const form = formOf(page)
  await form.getByLabel('프로젝트 소개').fill('어떤 길을 자주 걷는지 알려 주세요.')
  await form.getByLabel('연결 페이지 링크').fill('https://forms.tolvane.example/walk')
  await form.getByLabel('담당자 정보/소속').fill('개인')
}

/**
 * Returns every match and not the first, so that a project registered twice shows up as a second
 * entry.
 */
const projectsCalled = (world: World, title: string) =>
  [...world.researches.values()].filter(research => research.title === title)

test('an author leaves with a draft, comes back to it, registers it once, and pays after the inspection', async ({
  page,
  phone,
  network,
  operate,
  platform: { world },
}) => {
  test.slow()
  const title = '저녁 산책길에 만난 것들'
  await phone.open({ as: 'regular' })
  await openForm(page, '시작하기')
  await describe(page, 'Pro', title)
  // Only the first saving fails. The form must show an alert and keep the title, and the same
  // button must then work.
  await network.cut('POST researches/drafts')
  await pressInForm(page, '임시 저장')
  await expect(formOf(page).getByRole('alert')).not.toBeEmpty()
  await expect(formOf(page).getByLabel('프로젝트 제목')).toHaveValue(title)
  await pressInForm(page, '임시 저장')
  await expect(page.getByText('임시 저장이 완료되었습니다.')).toBeVisible()
  await expectToStandOn(page, 'ResearchLandingScreen')

  await openForm(page, '이어하기')
  await expect(formOf(page).getByRole('radio', { name: /^Pro/ })).toBeChecked()
  // A slip of the thumb deletes nothing.
  await pressInForm(page, '임시 저장 삭제하기')
  await formOf(page).getByRole('dialog').getByRole('button', { name: '취소' }).click()
  // Two presses lead past method and type to the title. Neither is chosen again, so both have to
  // come from the draft.
  await pressInForm(page, '다음')
  await pressInForm(page, '다음')
  await expect(formOf(page).getByLabel('프로젝트 제목')).toHaveValue(title)
  await fillRest(page)
  // Set once the form is complete, so that it strikes the registration itself. The author sees an
  // alert and cannot tell whether the project was taken.
  await network.loseAnswer('POST v2/researches')
  await formOf(page).getByRole('button', { name: '등록하기' }).dblclick()
  await expect(formOf(page).getByRole('alert')).not.toBeEmpty()
  // What is written after a lost answer counts too.
  const content = '어떤 길을 언제 걷는지 알려 주세요.'
  await formOf(page).getByLabel('프로젝트 소개').fill(content)
  await pressInForm(page, '등록하기')
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
  await expect(page.getByText(content)).toBeVisible()
  // After a double press and one more sending, exactly one project may bear the title. Its id is
  // needed for the steps below.
  const [project, ...others] = projectsCalled(world, title)
  expect(others).toEqual([])

  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')
  await phone.follow({ researchId: project._id })
  await expect(page.getByRole('dialog').getByText('검수 중인 프로젝트입니다!')).toBeVisible()
  // The first back closes the dialog over the project, the second leaves the project.
  await phone.pressBack()
  await expect(page.getByRole('dialog')).toBeHidden()
  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')

  // The operator's side of the story: once the inspection is confirmed, the same message leads to
  // the payment dialog and no longer to the notice about the inspection.
  await operate('confirm-research', { researchId: project._id })
  await phone.follow({ researchId: project._id })
  await page.getByRole('dialog', { name: '결제 대기' }).getByRole('button', { name: '결제하기' }).click()
  await expectToStandOn(page, 'PaymentOrderScreen')
  await expect(page.getByText('99,000원')).toBeVisible()
})

test('a project without rewards starts at once, costs its credits once though its author then saves a draft, and the balance follows', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const title = '우리 동네 벤치 지도'
  const member = await phone.open({ as: 'member' })
  // Taken as a number now, because the member's record changes when the project is paid.
  const before = member?.user.credit ?? 0
  await openForm(page, '시작하기')
  await describe(page, 'Free', title)
  await fillRest(page)
  await pressInForm(page, '등록하기')
  // The first '등록하기' only opens the confirmation, so there is still time to set this before
  // `confirm` sends the project.
  await network.loseAnswer('POST v2/researches')
  const confirm = formOf(page).getByRole('dialog').getByRole('button', { name: '등록하기' })
  await confirm.click()
  await expect(formOf(page).getByRole('alert')).not.toBeEmpty()
  // Kept as a draft, it would be registered and paid a second time later on.
  const [newTitle, content] = ['우리 동네 의자 지도', '어디에 앉아 쉬는지 알려 주세요.']
  await formOf(page).getByLabel('프로젝트 제목').fill(newTitle)
  await formOf(page).getByLabel('프로젝트 소개').fill(content)
  // Saving after a lost answer must lead to the registered project and carry the new words into
  // it, not store a draft beside it.
  await pressInForm(page, '임시 저장')
  await expect(page.getByRole('heading', { name: newTitle })).toBeVisible()
  // Nothing under the old title and one entry under the new one: the project was renamed, not
  // registered again.
  expect(projectsCalled(world, title)).toEqual([])
  expect(projectsCalled(world, newTitle)).toMatchObject([
    { paid: true, uploadMethod: 'ZERO_REWARD', content },
  ])
  expect(member?.activities.researchDraft).toBeUndefined()
  // Charged once for the two sendings: a balance of 1,000 has to be 900 now, not 800.
  expect(member?.user.credit).toBe(before - 100)
  await phone.pressBack()
  await scrollTo(page, page.getByRole('link', { name: newTitle }))
  await tab(page, '마이페이지').click()
  // The page writes the balance with separators, so 12900 is sought as '12,900 크레딧'.
  await expect(page.getByText(`${(before - 100).toLocaleString('ko-KR')} 크레딧`)).toBeVisible()
})

test.describe('the platform never answers', () => {
  // Time can pass at once then.
  test.use({ beginsAt: '2030-03-04T12:00' })

  test('after 20 seconds the author goes on, with every word, and nobody leaves while it is sent', async ({
    page,
    phone,
    clock,
    operate,
    platform: { world },
  }) => {
    const title = '밤에도 밝은 골목'
    const member = await phone.open({ as: 'member' })
    const before = member?.user.credit ?? 0
    // Waits until the app has started before the silence is ordered, as only one call will be
    // swallowed and it is meant for the form.
    await expect(tab(page, '프로젝트')).toBeVisible()
    await operate('fail-calls', { kind: 'SILENCE', calls: 1, path: 'researches/drafts' })
    await openForm(page, '시작하기')
    // The waiting sign must be there before the clock is moved. Time that passes before the form
    // has begun to wait would not count towards its 20 seconds.
    await expect(formOf(page).getByRole('status')).toBeVisible({ timeout: 20_000 })
    await clock.pass(20_000)
    await pressInForm(page, '다시 시도')

    await describe(page, 'Free', title)
    await fillRest(page)
    await operate('fail-calls', { kind: 'SILENCE', calls: 1, path: 'v2/researches' })
    await pressInForm(page, '등록하기')
    const confirm = formOf(page).getByRole('dialog').getByRole('button', { name: '등록하기' })
    await confirm.click()
    // Pressed while the registration is unanswered: the form stays and asks for patience.
    await phone.pressBack()
    const alert = formOf(page).getByRole('alert')
    await expect(alert).toHaveText('프로젝트를 등록하고 있어요. 잠시만 기다려 주세요.')
    await clock.pass(20_000)
    await expect(alert).toHaveText('응답이 늦어지고 있어요. 잠시 후 다시 시도해 주세요.')
    await pressInForm(page, '등록하기')
    // The form asks for confirmation again on the second attempt; `confirm` finds the new dialog
    // because locators are looked up at each use.
    await confirm.click()
    await expect(page.getByRole('heading', { name: title })).toBeVisible()
    expect(projectsCalled(world, title)).toHaveLength(1)
    expect(member?.user.credit).toBe(before - 100)
  })
})

test('the page is down: the author gets out, and can try again', async ({ page, phone, network }) => {
  await phone.open({ as: 'member' })
  // It arrives, but nothing on it can be pressed.
  await network.answer('GET projects/register', { body: '<p>점검 중</p>' })
  await openForm(page, '시작하기')
  await expect(formOf(page).getByText('점검 중')).toBeVisible()
  // Leaves time for the close button to disappear if the app took this page for a working form.
  await letPass(page, 300)
  await expect(page.getByRole('button', { name: '닫기', exact: true })).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')

  // Two calls, one for each opening of the form below. The retry after the second opening then
  // gets the real page.
  await network.answer('GET projects/register', { status: 502, calls: 2 })
  await openForm(page, '시작하기')
  await expect(page.getByRole('alert').getByRole('button', { name: '다시 시도' })).toBeVisible()
  await page.getByRole('button', { name: '닫기', exact: true }).click()
  await expectToStandOn(page, 'ResearchLandingScreen')

  await openForm(page, '시작하기')
  await page.getByRole('alert').getByRole('button', { name: '다시 시도' }).click()
  await expect(formOf(page).getByText('어떻게 등록할까요?')).toBeVisible()
  // The app's own close button goes away once the real form is there, and back still leads out.
  await expect(page.getByRole('button', { name: '닫기', exact: true })).toBeHidden()
  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')
})

test('an author asks for a quote, and keeps every word when sending it fails', async ({
  page,
  phone,
  network,
  platform,
}) => {
  await phone.open({ as: 'member' })
  await openForm(page, '견적 문의하기')
  const form = formOf(page)
  await form.getByLabel('연락받을 곳').fill('quote@tolvane.example')
  await form.getByLabel('문의 내용').fill('20대 1,000명에게 묻고 싶어요.')
  // The first sending gets no answer, so the form has to keep its text for the double press that
  // follows.
  await network.loseAnswer('POST researches/inquiries')
  await pressInForm(page, '문의 보내기')
  await expect(form.getByRole('alert')).not.toBeEmpty()
  await form.getByRole('button', { name: '문의 보내기' }).dblclick()
  await expect(page.getByText('프로젝트 견적 문의가 정상적으로 접수되었습니다')).toBeVisible()
  await expectToStandOn(page, 'ResearchLandingScreen')
  // A second page in the same browser context shows what the operator received. Three presses in
  // all may leave one inquiry.
  const operator = await page.context().newPage()
  await operator.goto(`${platform.url}/operator`)
  await expect(operator.getByText('20대 1,000명에게 묻고 싶어요.')).toHaveCount(1)
})

test('the calculator, opened by a link, ends on the price of the last of many changes, and leads on to the form', async ({
  page,
  phone,
  network,
}) => {
  await phone.open({ as: 'member' })
  // `follow` does nothing, and reports nothing, as long as the app has not set up its `feed`, so
  // the app must be on screen first.
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ screen: 'ResearchCalculateScreen' })
  const goOn = page.getByRole('button', { name: '이어서 등록하기' })
  await page.getByRole('radio', { name: 'Pro' }).click()
  await page.getByRole('button', { name: /^데이터 수집 방법/ }).click()
  await page.getByText('설문조사').last().click()
  await expect(page.getByText('₩ 99,000')).toBeVisible()
  // Set after the first price is shown, so it catches a bill asked for by the changes below.
  const arrive = await network.hold('POST v1/researches/bill')
  const goal = page.getByLabel('필요한 데이터 수')
  // Twenty changes in quick succession, from 110 to 300. Only the price for 300 may remain: ₩
  // 297,000, three times the ₩ 99,000 shown before.
  for (let count = 110; count <= 300; count += 10) await goal.fill(`${count}`)
  await expect(page.getByText('₩ 297,000')).toBeVisible()
  arrive()
  await expect(goOn).toBeEnabled()
  // Checked again after the release: the held bill belongs to an earlier number and must not
  // overwrite the last price.
  await expect(page.getByText('₩ 297,000')).toBeVisible()
  await goOn.click()
  await expectToStandOn(page, 'ResearchUploadScreen')
})
