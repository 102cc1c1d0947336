/*
 * Plays an author's payments, by card, transfer or credits, for new projects and for extensions.
 * Most tests open the payment order, agree to everything, and choose an outcome in the gateway's
 * iframe, then check three places: what the page says, the bills and orders of the platform, and
 * the money taken at the gateway. Answers can be lost or held in between, which leaves the app in
 * doubt while the world already knows the result. The rule behind it is that one purchase is
 * charged once, and that the author is told the truth about it.
 */
import type { Page } from '@playwright/test'
import type { World } from '../server/world'
import { button, scrollTo, tab } from './finding'
import { expect, expectToStandOn, test } from './member'

/**
 * A part of the text is enough, so a message may go on after the words given.
 */
const toast = (page: Page, text: string) => page.getByText(text, { exact: false })

/** Accepts everything on the payment order, and leaves its button ready. */
const agree = async (page: Page) => {
  const [terms, order] = [page.getByRole('checkbox').first(), page.getByRole('checkbox').nth(1)]
  // The order is ticked first, while no sheet lies over it. Pressing the terms opens one with a
  // checkbox of its own, and ticking that closes the sheet and marks the terms.
  await order.click()
  await terms.click()
  const sheet = page.getByRole('dialog')
  await sheet.getByRole('checkbox').click()
  await expect(sheet).toBeHidden()
  await expect(terms).toBeChecked()
}

/**
 * The gateway lives in a frame of its own, so its buttons are not found through the page. Both
 * sides have one named 결제하기, and this keeps them apart.
 */
const gatewayOf = (page: Page) => page.frameLocator('iframe[title="payment"]')
const atGateway = (page: Page, choice: string) => button(gatewayOf(page), choice).click()

/** The sample project that waits for its payment, opened from its notice. */
const openOrder = async (page: Page, follow: (to: { researchId: string }) => Promise<unknown>) => {
  // A link is followed only after the home tab shows, when the app is ready to receive it.
  await expect(tab(page, '홈')).toBeVisible()
  await follow({ researchId: 'author-unpaid' })
  await button(page.getByRole('dialog', { name: '결제 대기' }), '결제하기').click()
  await expectToStandOn(page, 'PaymentOrderScreen')
  await expect(page.getByText('결제 방법 선택')).toBeVisible()
}

const projectOf = (world: World, researchId: string) => {
  const research = world.researches.get(researchId)
  // A wrong name stops the test here with a clear message. What is returned is the world's own
  // object, so a test that keeps it can see later changes, and can make some.
  if (!research) throw new Error(`There is no sample project ${researchId}`)
  return research
}
/**
 * These are the platform's books, with an empty list for a project that has no bills.
 */
const paidBillsOf = (world: World, researchId: string) =>
  (world.bills.get(researchId) ?? []).filter(({ paid }) => paid)
/**
 * This is the gateway's side, counted apart from the bills: money taken twice would show here even
 * if the platform had recorded one payment.
 */
const takenAtGateway = (world: World) =>
  [...world.outside.payments.values()].filter(({ status }) => status === 'paid')

test('an author is refused, gives up, pays by card at last, and is charged once', async ({
  page,
  phone,
  platform: { world },
}) => {
  const author = await phone.open({ as: 'author' })
  await openOrder(page, phone.follow)
  await page.getByRole('radio', { name: '신용카드' }).click()
  await agree(page)
  const pay = button(page, '결제하기')

  // Refusal and cancelling both have to leave the author on the order, ready to try again. Each
  // round is a double press that may create one order, so two rounds make two.
  for (const trouble of ['카드사에서 거절', '취소']) {
    await pay.dblclick()
    await atGateway(page, trouble)
    await expect(toast(page, '결제에 실패하였습니다.')).toBeVisible()
    await expectToStandOn(page, 'PaymentOrderScreen')
  }
  expect(world.orders.size).toBe(2)

  await pay.click()
  await atGateway(page, '결제하기')
  await expect(page.getByText('프로젝트가 성공적으로 등록되었어요')).toBeVisible()
  await expect(toast(page, '결제에 성공하였습니다.')).toBeVisible()
  await expect(page.getByText('37,400원')).toBeVisible()
  expect(takenAtGateway(world)).toHaveLength(1)
  expect(projectOf(world, 'author-unpaid')).toMatchObject({ paid: true, goalParticipants: 50 })
  // The card paid the whole price, so the credits stay at the 50,000 the author began with.
  expect(author?.user.credit).toBe(50_000)

  await button(page, '프로젝트 확인하기').click()
  await expect(button(page, '마감하기')).toBeVisible()
  // Back leads straight home: the order must not lie below the project, where it could be paid
  // again.
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  await tab(page, '프로젝트').click()
  await scrollTo(page, page.getByRole('link', { name: projectOf(world, 'author-unpaid').title }))
})

test('a transfer that comes later is neither told as failed nor made twice, and the credits beside it leave once', async ({
  page,
  phone,
  operate,
  platform: { world },
}) => {
  const author = await phone.open({ as: 'author' })
  await openOrder(page, phone.follow)
  await page.getByLabel('사용할 크레딧').fill('3000')
  await page.getByRole('radio', { name: '실시간 계좌이체' }).click()
  await agree(page)
  await button(page, '결제하기').click()
  await atGateway(page, '나중에 입금하기')
  await expect(toast(page, '결제 결과가 아직 확인되지 않았습니다.')).toBeVisible()
  // While the transfer is open, the credits set beside it are still the author's. They leave
  // together with the money, not before.
  expect(author?.user.credit).toBe(50_000)

  const [orderId] = world.orders.keys()
  // The money arrives without the app being told. The next press on the button has to find this
  // out, and it never gets to the gateway again.
  await operate('settle-payment', { orderId })
  await button(page, '결제하기').click()
  await expect(page.getByText('프로젝트가 성공적으로 등록되었어요')).toBeVisible()
  // The same project costs 37,400 without credits, so 3,000 of them take off 3,300. That fits a
  // tenth added to what the credits leave: (34,000 - 3,000) x 1.1 = 34,100.
  await expect(page.getByText('34,100원')).toBeVisible()
  // The second press went on with the order it had. A new one would have meant paying a second
  // time for a transfer already on its way.
  expect([...world.orders.keys()]).toEqual([orderId])
  expect(paidBillsOf(world, 'author-unpaid')).toMatchObject([
    { orderId, amount: 34_100, creditAmount: 3_000 },
  ])
  expect(author?.user.credit).toBe(47_000)

  await button(page, '프로젝트 확인하기').click()
  await expect(button(page, '마감하기')).toBeVisible()
  await phone.follow({ screen: 'MypageCreditHistoryScreen' })
  await expect(page.getByText('47,000 C', { exact: true })).toBeVisible()
})

test('the platform’s answer is lost after the money has moved: the payment is told as made, wherever the author is', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  await phone.open({ as: 'author' })
  await openOrder(page, phone.follow)
  await page.getByRole('radio', { name: '신용카드' }).click()
  await agree(page)
  await button(page, '결제하기').click()

  // The author opens a message over the gateway, which is still being asked.
  await network.loseAnswer('GET iamport/payments')
  // With the first answer lost, the bill is what can still tell whether the payment was made.
  // Holding it back gives the author time to open another screen.
  const arrive = await network.hold('GET v1/researches/bill')
  await atGateway(page, '결제하기')
  await expect(page.getByText('결제를 확인하고 있습니다')).toBeVisible()
  await phone.follow({ screen: 'GuideScreen' })
  await expectToStandOn(page, 'GuideScreen')
  arrive()
  await expect(toast(page, '결제에 성공하였습니다.')).toBeVisible()
  // The good news comes as a message only. The screen that the author has opened meanwhile stays
  // where it is.
  await expectToStandOn(page, 'GuideScreen')
  // Beneath the guide the order and the gateway have given way to the paid project, and home comes
  // next.
  await phone.pressBack()
  await expect(button(page, '마감하기')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  expect(paidBillsOf(world, 'author-unpaid')).toHaveLength(1)
})

test('who leaves the gateway while it checks finds the payment made, and can’t make it again', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  await phone.open({ as: 'author' })
  await openOrder(page, phone.follow)
  await page.getByRole('radio', { name: '신용카드' }).click()
  await agree(page)
  await button(page, '결제하기').click()
  // Both sources are held, so the app knows nothing while the author leaves. They are let go in
  // turn, the bill first, to show that it alone settles the matter.
  const arrive = await network.hold('GET iamport/payments')
  const tell = await network.hold('GET v1/researches/bill')
  await atGateway(page, '결제하기')
  await expect(page.getByText('결제를 확인하고 있습니다')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'PaymentOrderScreen')
  // As long as the outcome is open, the button must not start another payment.
  await expect(button(page, '잠시만 기다려 주세요')).toBeDisabled()
  tell()
  await expect(page.getByText('프로젝트가 성공적으로 등록되었어요')).toBeVisible()
  // The answer from the gateway's check comes after the success has been shown, and must neither
  // repeat it nor bring anything back.
  arrive()
  await button(page, '프로젝트 확인하기').click()
  await expect(button(page, '마감하기')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  expect(takenAtGateway(world)).toHaveLength(1)
  expect(world.orders.size).toBe(1)
})

/** Through the steps of the wizard, up to the payment order. */
const extend = async (page: Page, more: number) => {
  await expect(page.getByText('프로젝트 재등록 방식 선택')).toBeVisible()
  await button(page, '세부 정보 설정하기').click()
  // A tap may put the caret before what stands in the field.
  const field = page.getByLabel('필요한 데이터 수')
  // The number is typed at the very start of the field, as after a careless tap. Filling the field
  // would clear it first and pass over this case.
  await field.click({ position: { x: 4, y: 10 } })
  await field.press('Home')
  await page.keyboard.type(`${more}`)
  await button(page, '다음 단계로 이동').click()
  await button(page, '결제하기').click()
  await expect(page.getByText('결제 방법 선택')).toBeVisible()
}

test('nobody can tell whether credits have paid an extension: back in the wizard the author is told, and buys no second one', async ({
  page,
  phone,
  network,
  platform: { world },
}) => {
  const author = await phone.open({ as: 'author' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ researchId: 'author-running' })
  await button(page, '등록 방식 변경 및 연장하기').click()
  await extend(page, 20)
  await button(page, '전액 사용').click()
  await agree(page)
  // The credits are taken but the answer is lost, and the question about the bill is cut as well.
  // That leaves the app unable to say how it went, and it must admit so.
  await network.loseAnswer('PATCH researches/credit-pay')
  await network.cut('GET v1/researches/bill')
  await button(page, '등록하기').dblclick()
  await expect(toast(page, '결제 결과가 아직 확인되지 않았습니다.')).toBeVisible()
  // The extension has cost 16,000 of the 50,000 credits, although the page can't confirm it yet.
  expect(author?.user.credit).toBe(34_000)

  await phone.pressBack()
  await expectToStandOn(page, 'ResearchExtendScreen')
  // By now both troubles are used up, so this press can learn that the extension is paid. It has
  // to report that instead of buying another, even when pressed twice.
  await button(page, '결제하기').dblclick()
  await expect(toast(page, '결제에 성공하였습니다.')).toBeVisible()
  await expectToStandOn(page, 'ResearchDetailScreen')
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  expect(author?.user.credit).toBe(34_000)
  // One bill for the project and one for its extension. A second purchase would make three, and
  // would take more credits.
  expect(world.bills.get('author-running')).toHaveLength(2)
  expect(projectOf(world, 'author-running')).toMatchObject({ paid: true, goalParticipants: 140 })
})

/** The project's card in a list, with its state. */
const cardOf = (page: Page, title: string) =>
  page
    .locator('div')
    .filter({ has: page.getByRole('link', { name: title }) })
    .filter({ hasText: /결제하기|재등록하기|추가 수집하기|데이터 수집 중/ })
    .last()

test('a closed project is extended by card, and the project tab recruits for it again', async ({
  page,
  phone,
  platform: { world },
}) => {
  await phone.open({ as: 'author' })
  await tab(page, '프로젝트').click()
  const project = projectOf(world, 'author-closed')
  // The card is searched for anew at each use, by its title and a button or state it may show. So
  // the same name still finds it once 재등록하기 has turned into 데이터 수집 중.
  const card = cardOf(page, project.title)
  await scrollTo(page, card)
  await button(card, '재등록하기').click()
  await extend(page, 10)
  await page.getByRole('button', { name: '프로젝트 정보' }).click()
  // The date is written by the browser, so that it has the language and time zone of the page. The
  // test's own process may have others. It is also read before the payment, while the old deadline
  // still stands.
  const end = await page.evaluate(
    time => new Date(time).toLocaleString(undefined, { dateStyle: 'medium', timeStyle: 'short' }),
    project.deadline ?? '',
  )
  await expect(page.getByText('(이전) 마감 기한').locator('..')).toContainText(end)
  await page.getByRole('radio', { name: '신용카드' }).click()
  await agree(page)
  await button(page, '결제하기').click()
  await atGateway(page, '결제하기')
  await button(page, '프로젝트 확인하기').click()
  await expect(button(page, '마감하기')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')
  // The list was loaded before the payment, so the card has to take on its new state without a
  // reload.
  await expect(card).toContainText('데이터 수집 중')
  expect(project).toMatchObject({ paid: true, closed: false, goalParticipants: 90 })
  expect(takenAtGateway(world)).toHaveLength(1)
})

test('a full project is extended with credits from the rows of its type, which then recruit for it again', async ({
  page,
  phone,
  platform: { world },
}) => {
  const author = await phone.open({ as: 'author' })
  await tab(page, '프로젝트').click()
  await button(page, '전체').click()
  // Choosing a type narrows the tab to other rows than the test before used, and these must learn
  // of the extension too.
  await page.getByRole('dialog').getByRole('radio', { name: 'UI/UX 리서치' }).click()
  await expect(page.getByRole('dialog')).toBeHidden()
  const project = projectOf(world, 'author-full')
  const card = cardOf(page, project.title)
  await scrollTo(page, card)
  await button(card, '추가 수집하기').click()
  await extend(page, 10)
  await button(page, '전액 사용').click()
  await agree(page)
  await button(page, '등록하기').last().click()
  await button(page, '프로젝트 확인하기').click()
  await expect(button(page, '마감하기')).toBeVisible()
  await phone.pressBack()
  await expectToStandOn(page, 'ResearchLandingScreen')
  await expect(card).toContainText('데이터 수집 중')
  expect(project).toMatchObject({ paid: true, goalParticipants: 70 })
  // The credits have paid it all: 50,000 - 37,000 = 13,000, with no visit to the gateway.
  expect(author?.user.credit).toBe(37_000)
})

test('from the list of their own projects an author pays one and extends another, and finds both recruiting there', async ({
  page,
  phone,
  platform: { world },
}) => {
  await phone.open({ as: 'author' })
  await page.getByRole('tab', { name: '마이페이지' }).click()
  await button(page, '작성한 글').click()

  // Starts on a payment order and ends on the author's list, which the second payment relies on.
  // Both ways to the order, paying and extending, come together here.
  const payByCard = async (researchId: string) => {
    await page.getByRole('radio', { name: '신용카드' }).click()
    await agree(page)
    await button(page, '결제하기').last().click()
    await atGateway(page, '결제하기')
    await expect(page.getByText('프로젝트가 성공적으로 등록되었어요')).toBeVisible()
    await button(page, '프로젝트 확인하기').click()
    await expectToStandOn(page, 'ResearchDetailScreen')
    await expect(page.getByRole('heading', { name: projectOf(world, researchId).title })).toBeVisible()
    await phone.pressBack()
    await expectToStandOn(page, 'MypageUploadedResearchScreen')
  }

  // The two cards are told apart by their titles, as both stand in the same list.
  const unpaid = cardOf(page, projectOf(world, 'author-unpaid').title)
  await scrollTo(page, unpaid)
  await button(unpaid, '결제하기').click()
  await payByCard('author-unpaid')
  await expect(unpaid).toContainText('데이터 수집 중')

  const full = cardOf(page, projectOf(world, 'author-full').title)
  await scrollTo(page, full)
  await button(full, '추가 수집하기').click()
  await extend(page, 10)
  await payByCard('author-full')
  await expect(full).toContainText('데이터 수집 중')

  expect(projectOf(world, 'author-unpaid')).toMatchObject({ paid: true, goalParticipants: 50 })
  expect(projectOf(world, 'author-full')).toMatchObject({ paid: true, goalParticipants: 70 })
  // Two projects and two payments: neither purchase was taken for the other or made again.
  expect(takenAtGateway(world)).toHaveLength(2)
  await phone.pressBack()
  await expectToStandOn(page, 'MypageLandingScreen')
})

test('the card of a project without rewards leads to its own change, and to its extension once it has ended', async ({
  page,
  phone,
  platform: { world },
}) => {
  const project = projectOf(world, 'author-free')
  const author = await phone.open({ as: 'author' })
  const draft = { title: '다른 프로젝트', form: { title: '다른 프로젝트' } }
  // The draft bears another title. When the form shows the project's own, it was filled from the
  // project and not from what the author had begun elsewhere.
  if (author) author.activities.researchDraft = draft
  // The link opens the list afresh each time, so the same steps serve before and after the project
  // has ended.
  const pressOnCard = async () => {
    await phone.follow({ screen: 'MypageUploadedScreen' })
    const card = cardOf(page, project.title)
    await scrollTo(page, card)
    await button(card, '결제하고 더 빠르게 참여자 모으기').click()
  }
  await expect(tab(page, '홈')).toBeVisible()
  await pressOnCard()
  await expectToStandOn(page, 'ResearchEditScreen')
  await expect(page.frameLocator('iframe').last().getByLabel('프로젝트 제목')).toHaveValue(project.title)
  expect(author?.activities.researchDraft).toEqual(draft)

  // The project is closed behind the app's back, and the reload makes the app fetch it again. The
  // same button now has to lead to the extension instead of the edit.
  project.closed = true
  await page.reload()
  await expect(tab(page, '홈')).toBeVisible()
  await pressOnCard()
  await expectToStandOn(page, 'ResearchExtendScreen')
})

test('an extension has to bring something, and another method ends in an inspection, which is asked for once', async ({
  page,
  phone,
  platform: { world },
}) => {
  await phone.open({ as: 'author' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ researchId: 'author-running' })
  await button(page, '등록 방식 변경 및 연장하기').click()
  await button(page, '세부 정보 설정하기').click()
  // Nobody pays for what the project has already.
  await expect(page.getByText('데이터 수를 늘리거나 마감일을 늦춰 주세요')).toBeVisible()
  // Neither the number nor the deadline has changed yet, so there is nothing to buy and the way on
  // stays shut.
  await expect(button(page, '다음 단계로 이동')).toBeDisabled()
  await button(page, '이전').click()
  // Another method is a change in itself, but it needs an inspection. The wizard therefore ends in
  // a request and not in a payment.
  await page.getByRole('radio', { name: 'Basic' }).click()
  await button(page, '세부 정보 설정하기').click()
  await expect(page.getByText('요청하면 검수와 결제가 끝날 때까지 참여자 모집이 멈춰요')).toBeVisible()
  await page.getByLabel('필요한 데이터 수').fill('50')
  await button(page, '재등록 요청하기').dblclick()
  await expect(toast(page, '프로젝트 재등록 검수가 요청되었습니다.')).toBeVisible()
  await expectToStandOn(page, 'ResearchDetailScreen')
  await expect(button(page, '수정하기')).toBeVisible()
  await expect(button(page, '마감하기')).toBeHidden()
  // The double press has added a single bill to the one that was there. It isn't paid yet, which
  // is why the project stops recruiting.
  expect(world.bills.get('author-running')).toHaveLength(2)
  expect(projectOf(world, 'author-running')).toMatchObject({ uploadMethod: 'PAYMENT_PUBLISH', paid: false })
})

test('an author edits a project in the page, and the lists have its new title, and tell when it is sent back', async ({
  page,
  phone,
  network,
  operate,
  platform: { world },
}) => {
  const project = projectOf(world, 'author-inspection')
  // The old title is noted now, because the project is the world's own object and will carry the
  // new one after the edit.
  const [old, title] = [project.title, '혼자 사는 사람의 공구 상자']
  await phone.open({ as: 'author' })
  await expect(tab(page, '홈')).toBeVisible()
  await phone.follow({ screen: 'MypageUploadedScreen' })
  await page.getByRole('link', { name: old }).click()
  await expect(page.getByRole('dialog').getByText('검수 중인 프로젝트입니다!')).toBeVisible()
  await phone.pressBack()
  await button(page, '수정하기').click()
  const form = page.frameLocator('iframe').last()
  // One name for both buttons, as the last step has 수정하기 where the earlier ones have 다음. The same
  // locator thus leads through the whole form.
  const next = form.getByRole('button', { name: /^(다음|수정하기)$/ })
  await next.click()
  await next.click()
  await form.getByLabel('프로젝트 제목').fill(title)
  // The change is saved, but the form doesn't hear of it. It has to say so, keep what was typed,
  // and accept the same change a second time.
  await network.loseAnswer('PATCH researches/author-inspection')
  await next.dblclick()
  await expect(form.getByRole('alert')).not.toBeEmpty()
  await expect(form.getByLabel('프로젝트 제목')).toHaveValue(title)
  await next.click()

  const notice = page.getByRole('dialog', { name: /재검수/ })
  await button(notice, '등록 요청').click()
  await expect(toast(page, '재검수 요청이 완료되었습니다.')).toBeVisible()
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
  expect(project).toMatchObject({ title, onInspection: true, inspectionRequestable: false })
  // Each screen on the way back was opened under the old title, first the project and then the
  // list. Both must show the new one.
  await phone.pressBack()
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
  await phone.pressBack()
  await expect(page.getByRole('link', { name: title })).toBeVisible()

  // The platform sends the project back while the app is running. The author meets this on opening
  // the project, and the card in the list must tell it afterwards as well.
  await operate('return-research', { researchId: project._id, reason: '사진을 하나 더 넣어 주세요.' })
  await page.getByRole('link', { name: title }).click()
  await expect(button(page, '등록 요청')).toBeVisible()
  await phone.pressBack()
  await button(page, '수정이 필요해요').click()
  await expectToStandOn(page, 'ResearchDetailScreen')
  await expect(page.getByRole('heading', { name: title })).toBeVisible()
})
