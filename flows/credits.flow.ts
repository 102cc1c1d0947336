/*
 * Walks through the app wherever a member's credit or benefits change hands: coupons, gifts, a
 * shared account, memberships, student verification and exchanges. A test drives the page as one
 * member and compares what the screen says with the records in `platform.world`, which are live
 * and change while the test runs. Faults of the network are ordered just before the press they are
 * meant to hit. After each test a hook adds up the histories of all members and organisations, so
 * a movement booked twice or without its balance fails even where the screen looked right.
 */
import type { Page } from '@playwright/test'
import type { Organisation } from '../server/world'
import { memberOf, press } from './finding'
import { expect, test } from './member'

// Some of these are long walks.
test.describe.configure({ timeout: 90_000 })

interface Movement {
  isIncome: boolean
  /**
   * The amount without its direction. The sign comes from `isIncome` alone, and anything falsy
   * there, `undefined` included, counts as spending.
   */
  scale: number
  balance: number
}

/** Every balance is the one before it and the movement, up to what the account holds now. */
const expectToAddUp = (credit: number | undefined, newestFirst: Movement[]) => {
  // Starts from nothing, so a history has to reach back to the very first movement. With 300 in
  // and then 50 out, the told balances must be 300 and 250, and the credit 250.
  let balance = 0
  // `toReversed` makes a copy. Reversing in place would turn round the world's own history, which
  // is kept newest first.
  for (const { isIncome, scale, balance: told } of newestFirst.toReversed()) {
    balance += isIncome ? scale : -scale
    expect(told).toBe(balance)
  }
  // An account without movements must hold exactly 0; an `undefined` credit fails here too.
  expect(credit).toBe(balance)
}

const openMypage = (page: Page) => page.getByRole('tab', { name: '마이페이지' }).click()
/** My page says how much the member has. */
const expectBalance = (page: Page, credit: number) =>
  expect(
    page.getByRole('button', { name: `${credit.toLocaleString('ko-KR')} 크레딧 크레딧 내역` }),
  ).toBeVisible()

// Holds for the whole world, not just for the members a test has touched. A test that sets a
// credit by hand must therefore add the movement that explains it.
test.afterEach(({ platform: { world } }) => {
  for (const { user, activities } of world.members.values()) {
    expectToAddUp(user.credit, activities.creditHistories)
  }
  for (const { partner, creditHistories } of world.organisations.values()) {
    expectToAddUp(partner.credit, creditHistories)
  }
})

// The welcome coupon brings 500 and the two later ones 400 together, while the repeated code adds
// nothing, hence 900 at the end.
test('a coupon counts once, and one whose answer was lost still reaches the balance', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const { user } = memberOf(platform.world, 'member')
  // Kept as a number now, because `user` is the live record and its credit moves with the coupons.
  const before = user.credit
  await phone.open({ as: 'member' })
  await openMypage(page)
  await press(page, 'MY 쿠폰')
  const code = page.getByLabel('쿠폰 번호')
  // One hyphen and the field takes nothing of the text, instead of dropping just that character.
  await code.fill('tolvanewelcome-01')
  await expect(code).toHaveValue('')
  // Fifteen characters keep the button disabled. The sixteenth enables it, and small letters come
  // out as capitals.
  await code.fill('tolvanewelcome0')
  await expect(page.getByRole('button', { name: '등록하기' })).toBeDisabled()
  await code.fill('tolvanewelcome01')
  await expect(code).toHaveValue('TOLVANEWELCOME01')
  // The second click may fall while the first is still being answered. Counted twice, the coupon
  // would show 1000 more instead of 500.
  await page.getByRole('button', { name: '등록하기' }).dblclick()
  await expect(page.getByRole('dialog').getByText('[첫 만남 쿠폰]')).toBeVisible()
  await press(page, '등록 내역 확인하기')
  await expect(page.getByText(`${(before + 500).toLocaleString('ko-KR')} C`, { exact: true })).toBeVisible()
  await phone.pressBack()
  await expectBalance(page, before + 500)

  await press(page, 'MY 쿠폰')
  await code.fill('TOLVANEWELCOME01')
  await press(page, '등록하기')
  await expect(page.getByText('이미 등록한 쿠폰이에요')).toBeVisible()
  // The coupon is booked, but the app doesn't hear of it. It can claim neither success nor
  // failure, so it says that the outcome is unknown.
  await network.loseAnswer('POST users/coupon')
  await code.fill('TOLVANESPRING026')
  await press(page, '등록하기')
  const open = page.getByText(/^처리 결과를 확인하지 못했습니다/)
  await expect(open).toBeVisible()
  // What is told of one coupon doesn't stand under the success of the next.
  await code.fill('TOLVANECOFFEE100')
  await press(page, '등록하기')
  await expect(page.getByRole('dialog').getByText('[커피 한 잔 쿠폰]')).toBeVisible()
  // `count()` looks once and doesn't wait. `toHaveCount(0)` would also pass if the old line went
  // away some time after the new success had appeared.
  expect(await open.count()).toBe(0)
  await press(page, '등록 내역 확인하기')
  await phone.pressBack()
  await expectBalance(page, before + 900)
})

test('a movement of which nobody says that it came in stands among the spendings', async ({
  page,
  phone,
  platform,
}) => {
  const { creditHistories } = memberOf(platform.world, 'member').activities
  const spending = creditHistories.find(({ isIncome }) => !isIncome)!
  // Changes the world's own record, so it has to happen before the phone opens and loads the
  // history. The sums of the closing hook still hold, since `undefined` is subtracted just as
  // `false` was.
  Object.assign(spending, { isIncome: undefined, reason: '방향 없는 사용' })
  await phone.open({ as: 'member' })
  await openMypage(page)
  await press(page, /크레딧 내역/)
  await page.getByRole('radio', { name: '사용 내역' }).click()
  await expect(page.getByText(spending.reason)).toBeVisible()
  // The movement has to be missing here as well; standing in both lists would be as wrong as
  // standing in the other one.
  await page.getByRole('radio', { name: '적립 내역' }).click()
  await expect(page.getByText(spending.reason)).toHaveCount(0)
})

test('a student gives credit to a fellow student: not to somebody else, not too much, and once though the answer is lost', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const giver = memberOf(platform.world, 'student')
  const receiver = memberOf(platform.world, 'classmate')
  await phone.open({ as: 'student' })
  await openMypage(page)
  await press(page, '학생')
  await press(page, '크레딧 선물하기')

  const email = page.getByLabel('받는 분의 이메일')
  const next = page.getByRole('button', { name: '다음' })
  // Keeps the first search waiting, so that its answer comes when the field already names somebody
  // else.
  const arrive = await network.hold('GET users/credit-receiver')
  await email.fill('classmate@tolvane.example')
  await press(page, '찾기')
  // The late answer is about classmate, who can receive a gift. Taken for the address now in the
  // field, it would open the way to freshman, who can't.
  await email.fill('freshman@tolvane.example')
  arrive()
  await email.press('Enter')
  await expect(page.getByText('조회할 수 없는 계정입니다.')).toBeVisible()
  await expect(next).toBeDisabled()
  await email.fill('classmate@tolvane.example')
  // Nobody is called unknown for a search without an answer. The line keeps its place.
  await network.cut('GET users/credit-receiver')
  await email.press('Enter')
  await expect(page.getByText('요청을 처리하지 못했습니다.')).toBeVisible()
  await expect(page.getByText('조회할 수 없는 계정입니다.')).toHaveAttribute('aria-hidden', 'true')
  // The cut was used up by the search before, so the same address now gets its answer.
  await email.press('Enter')
  await expect(page.getByText('선물 가능한 계정입니다.')).toBeVisible()
  await next.click()

  await expect(page.getByText('도서관지박령 님에게,')).toBeVisible()
  const amount = page.getByLabel('보낼 크레딧')
  // The dialog's confirming button bears the same name. `give` is therefore used while the dialog
  // is closed, and the other one is looked up inside `card`.
  const give = page.getByRole('button', { name: '크레딧 선물하기' })
  const card = page.getByRole('dialog')
  await expect(give).toBeDisabled()
  // Too much for an account of 300. The hint appears, but the button still works here, and the
  // refusal comes after confirming, with the dialog left open.
  await amount.fill('999')
  await expect(page.getByText('* 보유 크레딧이 부족해요!')).toBeVisible()
  await give.click()
  await card.getByRole('button', { name: '크레딧 선물하기' }).click()
  await expect(page.getByText('크레딧이 부족해요. 지금 300크레딧이 있어요')).toBeVisible()
  await phone.pressBack()
  await expect(card).toBeHidden()
  // Pasted with a sign.
  await amount.fill('-50')
  await expect(amount).toHaveValue('50')
  await give.click()
  await expect(card.getByText(': classmate@tolvane.example (도서관지박령 님)')).toBeVisible()
  // Two clicks and a lost answer, yet one gift: 300 less 50 is 250 for the giver. A second booking
  // would leave 200.
  await network.loseAnswer('POST users/send-credit-univ')
  await card.getByRole('button', { name: '크레딧 선물하기' }).dblclick()
  await expect(page.getByText('50 크레딧 선물하기 완료')).toBeVisible()
  await expect(card).toBeHidden()
  await press(page, '확인했어요')
  await phone.pressBack()
  await expectBalance(page, 250)
  // The screen has told the giver's side; the records also show that the same 50 arrived, taking
  // the receiver from 300 to 350.
  expect([giver.user.credit, receiver.user.credit]).toEqual([250, 350])
})

test('credit from an organisation’s shared account goes on to one of its members', async ({
  page,
  phone,
  network,
  platform,
}) => {
  const { world } = platform
  const { partner, creditHistories } = world.organisations.get('partner-lab') as Organisation
  const shared = partner.credit ?? 0
  // The last entry is the oldest. It gets a reason of its own so that it can be recognised at the
  // far end of the list.
  Object.assign(creditHistories.at(-1) ?? {}, { reason: '맨 처음 적립' })
  const receiver = memberOf(world, 'neighbour-2')
  await phone.open({ as: 'neighbour-1' })
  await openMypage(page)
  await press(page, /공용 통장 내역/)
  await expect(page.getByText('한빛생활연구소 공용 통장')).toBeVisible()
  const card = page.getByRole('dialog')
  // One movement from opening the dialog to its closing, confirmed with a double click that must
  // book once. It returns when the dialog is gone, so a held answer keeps it pending.
  const move = async (button: '입금하기' | '출금하기', typed: string, reason = '') => {
    await press(page, button)
    const amount = card.getByLabel('크레딧', { exact: true })
    await amount.click()
    // Where a tap into the field may put the caret.
    await amount.press('Home')
    // Typed key by key in front of whatever the field holds, unlike `fill`, which replaces it. The
    // leading zero of '0500' must not count: 500 is what leaves the account.
    await amount.pressSequentially(typed)
    await card.getByLabel('사유').fill(reason)
    await card.getByRole('button', { name: button }).dblclick()
    await expect(card).toBeHidden()
  }
  const arrive = await network.hold('PATCH partners/withdraw-credit')
  // Not awaited on purpose. The dialog closes after `arrive()`, so waiting here would block the
  // very line that lets the answer through.
  const withdrawing = move('출금하기', '0500')
  // What is on its way can't be changed any more.
  for (const field of ['크레딧', '사유'])
    await expect(card.getByLabel(field, { exact: true })).not.toBeEditable()
  arrive()
  await withdrawing
  await expect(page.getByText(`${shared - 500} C`).first()).toBeVisible()
  // A reason may be long. What has no answer has gone all the same, and nobody reads that it failed.
  await network.loseAnswer('PATCH partners/deposit-credit')
  // Thirty times ten characters make a reason of 300.
  await move('입금하기', '100', '함께 쓰는 연구비 '.repeat(30))
  expect(await page.getByText(/실패했습니다/).count()).toBe(0)
  await expect(page.getByText(`${shared - 400} C`).first()).toBeVisible()
  // The oldest movement can be reached also after the list began anew.
  await expect(async () => {
    // The wheel turns what lies under the pointer, so the pointer is put on the last row drawn.
    // The whole step is repeated, as more rows may come with each turn.
    await page.getByText('neighbour-1@tolvane.example').last().hover()
    await page.mouse.wheel(0, 2000)
    await expect(page.getByText('맨 처음 적립')).toBeInViewport({ timeout: 500 })
  }).toPass()
  await phone.pressBack()
  // 500 taken out less 100 put back: the 400 missing from the shared account are now the member's
  // own.
  await expectBalance(page, 400)

  await press(page, /크레딧 내역/)
  await press(page, '크레딧 보내기')
  const nickname = page.getByLabel('받는 분의 톨바네 닉네임')
  await nickname.fill('아침')
  await page.getByRole('radio', { name: '아침산책' }).click()
  await press(page, '다음')
  await expect(page.getByText('아침산책 님에게,')).toBeVisible()
  // Changed their mind: the next visit begins anew.
  await phone.pressBack()
  await press(page, '크레딧 보내기')
  // The person chosen on the first visit must be forgotten, or credit could go to somebody picked
  // earlier.
  await expect(page.getByRole('button', { name: '다음' })).toBeDisabled()
  await nickname.fill('없는 사람')
  await expect(page.getByText('조회할 수 없는 계정입니다')).toBeVisible()
  await nickname.fill('새벽')
  await page.getByRole('radio', { name: '새벽두시' }).click()
  await press(page, '다음')

  const amount = page.getByLabel('보낼 크레딧')
  const send = page.getByRole('button', { name: '크레딧 보내기' })
  // One more than the account holds. Here the button itself is disabled, and the whole 400 is
  // still allowed.
  await amount.fill('401')
  await expect(page.getByText('* 보유 크레딧이 부족해요!')).toBeVisible()
  await expect(send).toBeDisabled()
  await amount.fill('400')
  await send.dblclick()
  await expect(page.getByText('400 ⓒ 보내기 완료')).toBeVisible()
  await press(page, '확인했어요')
  // Without `exact`, '0 C' would also be found inside '400 C'.
  await expect(page.getByText('0 C', { exact: true }).first()).toBeVisible()
  expect(receiver.user.credit).toBe(400)
})

test('a member looks at the partners’ pages and joins an association by its code', async ({
  page,
  phone,
  platform,
}) => {
  await phone.open({ as: 'newcomer' })
  await openMypage(page)
  await press(page, '파트너')
  await press(page, '파트너 페이지')
  const partners = page.frameLocator('iframe[title="웹 페이지"]')
  await partners.getByRole('button', { name: '해그늘' }).click()
  await expect(partners.getByRole('heading', { name: '해그늘' })).toBeVisible()
  // The first step back stays within the partners' page and returns to its list; the second one
  // leaves it.
  await phone.pressBack()
  await expect(partners.getByRole('button', { name: '해그늘' })).toBeVisible()
  await phone.pressBack()

  await press(page, '제휴사 등록하기')
  const code = page.getByLabel('제휴사 코드')
  const join = page.getByRole('button', { name: '등록하기' })
  await code.fill('LIFESTUDY')
  await expect(join).toBeDisabled()
  // Complete enough to be sent, but not a code that exists, so the refusal comes after the press.
  // The right one is then accepted in small letters.
  await code.fill('LIFESTUDY27')
  await join.click()
  await expect(page.getByText('가입 코드를 확인해 주세요')).toBeVisible()
  await code.fill('lifestudy26')
  await join.dblclick()
  await expect(page.getByText('<한국생활연구학회>')).toBeVisible()
  await expect(page.getByText('• 프로젝트 등록 비용 10% 할인')).toBeVisible()
  await press(page, '톨바네 이용하기')
  await expect(page.getByRole('tab', { name: '홈', selected: true })).toBeVisible()
  // `toMatchObject` also compares the length of an array, so a double click that joined twice
  // would fail.
  expect(memberOf(platform.world, 'newcomer').activities.benefits).toMatchObject([
    { associationId: 'association-researchers' },
  ])
})

test('a student applies, is verified by an operator, and finds the students’ event', async ({
  page,
  phone,
  operate,
  platform,
}) => {
  const email = 'freshman@tolvane.example'
  await phone.open({ as: 'freshman' })
  await openMypage(page)
  await press(page, '학생')
  await expect(page.getByText('새 학기 응원 이벤트')).toBeHidden()
  await press(page, '학생 인증하기')
  const form = page.frameLocator('iframe[title="웹 페이지"]')
  const address = form.getByLabel('톨바네 계정 이메일')
  // The address comes from the account and is locked, so nobody can apply in the name of another
  // one.
  await expect(address).toHaveValue(email)
  await expect(address).not.toBeEditable()
  await form.getByLabel('이름').fill('김한빛')
  await form.getByLabel('학교').fill('한빛대학교')
  await form.getByRole('button', { name: '인증 신청하기' }).click()
  await expect(page.getByRole('dialog').getByText('학생 인증 신청 완료')).toBeVisible()
  await press(page, '나중에 할게요')
  await expect(page.getByText('인증 진행 중')).toBeVisible()
  // Having applied isn't enough: gifts stay closed until an operator has confirmed.
  await expect(page.getByRole('button', { name: '크레딧 선물하기' })).toBeDisabled()

  // Done from the operator's side while the student's page is open. The student then leaves the
  // page and enters it again, and finds the new state.
  await operate('verify-student', { email, university: '한빛대학교' })
  await phone.pressBack()
  await press(page, '학생')
  await expect(page.getByText('인증 완료')).toBeVisible()
  await expect(page.getByRole('button', { name: '크레딧 선물하기' })).toBeEnabled()
  await press(page, '새 학기 응원 이벤트')
  await expect(page.getByText('학생 인증을 마치고 첫 프로젝트에 참여하면 응원 쿠폰을 드려요.')).toBeVisible()
  expect(memberOf(platform.world, 'freshman').activities.benefits).toHaveLength(1)
})

test('credit is exchanged for a voucher that was sold out for a moment, and for a thing that is sent home', async ({
  page,
  phone,
  platform,
}) => {
  const { world } = platform
  const { user, activities } = memberOf(world, 'member')
  const before = user.credit
  // The live record of the product. Changing its status below changes the stock behind a page that
  // is already open.
  const coffee = world.products.get('product-coffee')!
  await phone.open({ as: 'member', address: '/kit/unopened' })
  await press(page, 'StoreProductScreen, voucher')
  await expect(page.getByText('첫 교환 할인')).toBeVisible()
  const card = page.getByRole('dialog')
  // Ends when the dialog closes, which happens after a refusal as well as after a success. What
  // came of it has to be checked by the caller.
  const exchange = async () => {
    await press(page, '교환하기')
    await expect(card.getByText(/010.0000.0001/)).toBeVisible()
    await card.getByRole('button', { name: '교환하기' }).dblclick()
    await expect(card).toBeHidden()
  }
  coffee.status = 'SOLD_OUT'
  await exchange()
  // The refused attempt must cost nothing, although the page still offered the voucher.
  expect(user.credit).toBe(before)
  coffee.status = 'ON_SALE'
  await exchange()
  await expect(page.getByText((before - 900).toLocaleString('ko-KR'))).toBeVisible()
  // The discount is for a first exchange, so it goes once one has succeeded. The refused attempt
  // before must not have used it up.
  await expect(page.getByText('첫 교환 할인')).toBeHidden()
  await phone.pressBack()

  await press(page, 'StoreProductScreen, delivery')
  await press(page, '교환하기')
  // Approving without an address asks for one instead of ordering.
  await press(page, '승인')
  await expect(page.getByText('주소를 입력해주세요')).toBeVisible()
  await press(page, /주소 찾기/)
  const search = page.frameLocator('iframe[title="웹 페이지"]')
  await search.getByLabel('도로명').fill('유성구')
  await search.getByRole('button', { name: '대학로 291' }).click()
  await card.getByLabel('상세 주소').fill('기숙사 301호')
  await card.getByRole('button', { name: '승인' }).dblclick()
  await expect(card).toBeHidden()
  await expect(page.getByText((before - 900 - 9900).toLocaleString('ko-KR'))).toBeVisible()
  // Two and not three: the sold-out attempt leaves no exchange behind. The newest stands first,
  // and its address joins the postcode and street found by the search with the detail typed by
  // hand.
  expect(activities.exchanges).toHaveLength(2)
  expect(activities.exchanges[0]).toMatchObject({
    shippingAddress: '(34141) 대전광역시 유성구 대학로 291 기숙사 301호',
  })
})
