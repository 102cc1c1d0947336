/*
 * Walks through the store, a web page that the app shows in a frame, and checks that page, app and
 * platform agree on who is there, what is paid and where the back key leads. Tests act inside the
 * frame through storeOf and on the app around it through page and tab. The member that phone.open
 * returns is the platform's own record: tests read orders and credits from it, and change it to
 * stand for things that happen elsewhere. Network troubles are set just before the step that
 * should meet them.
 */
import type { Page } from '@playwright/test'
import { tab } from './finding'
import { expect, expectToStandOn, test } from './member'

// Some of these are long walks.
test.describe.configure({ timeout: 90_000 })

/**
 * Writes an amount as the store does, so 1000 becomes "1,000 크레딧".
 */
const toCredits = (amount: number) => `${amount.toLocaleString('ko-KR')} 크레딧`
/**
 * A frame locator is looked up again at each use, so one kept in a variable goes on working after
 * the frame has loaded another page.
 */
const storeOf = (page: Page) => page.frameLocator('iframe[title="웹 페이지"]')

test('a visitor looks around in the store, finds the way out of a page that never came, and is led to the login', async ({
  page,
  phone,
  network,
}) => {
  await phone.open()
  await tab(page, '스토어').click()
  const store = storeOf(page)
  await expect(store.getByText('로그인하면 모은 크레딧으로 교환할 수 있어요.')).toBeVisible()

  // Deeper pages have the whole screen, and the phone's back key leads through them.
  await store.getByRole('link', { name: '치즈버거 세트' }).click()
  await expect(store.getByText('구매하기')).toBeVisible()
  await expect(tab(page, '홈')).toBeHidden()
  await phone.pressBack()
  await expect(store.getByText('아메리카노')).toBeVisible()
  await expect(tab(page, '홈')).toBeVisible()

  // Cut only now, since the front page and the first product had to load undisturbed.
  await network.cut('GET products/product-coffee')
  await store.getByRole('link', { name: '아메리카노' }).click()
  // The filter picks the alert that holds a retry button, so another alert cannot pass for this
  // one.
  const failure = page.getByRole('alert').filter({ has: page.getByRole('button', { name: '다시 시도' }) })
  await expect(failure).toBeVisible()
  // With the product missing, the tabs must stay as a way out; they hide again once the page has
  // come.
  await expect(tab(page, '홈')).toBeVisible()
  await failure.getByRole('button').click()
  await expect(store.getByText('구매하기')).toBeVisible()
  await expect(tab(page, '홈')).toBeHidden()

  await store.getByRole('link', { name: '구매하기' }).click()
  await store.getByRole('button', { name: '로그인하기' }).click()
  await expectToStandOn(page, 'AuthLandingScreen')
})

test('a member buys in the store, pays once though the answer was lost, and the balance follows everywhere', async ({
  page,
  phone,
  network,
}) => {
  const member = (await phone.open({ as: 'member' }))!
  // Copied before paying, because the platform changes this same record when the order is made.
  const before = member.user.credit
  const price = 900
  await tab(page, '스토어').click()
  const store = storeOf(page)
  await expect(store.getByText(toCredits(before))).toBeVisible()
  await store.getByRole('link', { name: '아메리카노' }).click()
  await store.getByRole('link', { name: '구매하기' }).click()
  // Without exact, "900 크레딧" would also be found inside an amount like "1,900 크레딧".
  await expect(store.getByText(toCredits(price), { exact: true })).toBeVisible()

  await network.cut('POST commerce/orders')
  const pay = store.getByRole('button', { name: '크레딧으로 결제하기' })
  await expect(pay).toBeVisible()
  await expect(store.getByRole('link', { name: '다른 상품 보기' })).toBeVisible()
  // Two quick presses on a cut connection must end in the message. An order slipping through here
  // would show as a second price missing from the balance below.
  await pay.dblclick()
  await expect(store.getByText('인터넷 연결을 확인하고 다시 시도해 주세요.')).toBeVisible()
  // Now the order does reach the platform and only its answer is lost. The member must still see
  // it completed, with 900 taken off once.
  await network.loseAnswer('POST commerce/orders')
  await pay.click()
  await expect(store.getByText(`남은 크레딧은 ${toCredits(before - price)}이에요.`)).toBeVisible()
  expect(member.user.credit).toBe(before - price)
  // The newest entry stands first. Its scale is positive even for a payment; isIncome tells the
  // direction.
  expect(member.activities.creditHistories[0]).toMatchObject({ scale: price, isIncome: false })

  // Nobody gets back to the paid order by the back key.
  await phone.pressBack()
  await store.getByRole('button', { name: '주문 내역 보기' }).click()
  await expectToStandOn(page, 'MypageCommerceOrderListScreen')
  await expect(page.getByText('아메리카노')).toBeVisible()
  await phone.pressBack()
  await store.getByRole('link', { name: '스토어로 돌아가기' }).click()
  await expect(store.getByText(toCredits(before - price))).toBeVisible()
  // From the store's front the back key leads to the home tab, not into the pages of the finished
  // order.
  await phone.pressBack()
  await expectToStandOn(page, 'HomeLandingScreen')
  await tab(page, '마이페이지').click()
  await page.getByRole('button', { name: '크레딧 내역' }).click()
  // The app's own history writes the same amounts with a "C", so toCredits would not match here.
  await expect(page.getByText(`${(before - price).toLocaleString('ko-KR')} C`, { exact: true })).toBeVisible()
  await expect(page.getByText(`${price} C`, { exact: true })).toBeVisible()
  await page.getByRole('button', { name: '스토어로 이동하기' }).click()
  await expect(store.getByText(toCredits(before - price))).toBeVisible()
})

test('who leaves an order while it is on its way finds it made, pays once, and can then buy the same again', async ({
  page,
  phone,
  network,
}) => {
  // Holds the first order's answer for good, as the returned function is not kept. The second
  // order further down is answered as usual.
  await network.hold('POST commerce/orders')
  const member = (await phone.open({ as: 'member' }))!
  const before = member.orders.length
  await tab(page, '스토어').click()
  const store = storeOf(page)
  await store.getByRole('link', { name: '아메리카노' }).click()
  const buy = store.getByRole('link', { name: '구매하기' })
  const pay = store.getByRole('button', { name: '크레딧으로 결제하기' })
  const done = store.getByText('주문이 완료되었어요')
  await buy.click()
  await pay.click()
  // The platform's list is asked, not the page: the order has to exist before the member leaves,
  // while the page has heard nothing yet.
  await expect.poll(() => member.orders).toHaveLength(before + 1)

  await phone.pressBack()
  // Going to buy again right after leaving must show the order already made, not a second one to
  // pay.
  await buy.click()
  await expect(done).toBeVisible()
  expect(member.orders).toHaveLength(before + 1)

  // Once the member has seen the order done, the same product starts a new purchase, so the count
  // rises to two more than before.
  await store.getByRole('link', { name: '스토어로 돌아가기' }).click()
  await store.getByRole('link', { name: '아메리카노' }).click()
  await buy.click()
  await pay.click()
  await expect(done).toBeVisible()
  expect(member.orders).toHaveLength(before + 2)
})

test('who lacks credits for an order collects some, and can buy when the browser’s "back" leads to it again', async ({
  page,
  phone,
}) => {
  const member = (await phone.open({ as: 'member' }))!
  // Set before the store loads; 100 is too little for the coffee at 900.
  member.user.credit = 100
  await tab(page, '스토어').click()
  const store = storeOf(page)
  await store.getByRole('link', { name: '아메리카노' }).click()
  await store.getByRole('link', { name: '구매하기' }).click()
  await expect(store.getByText('크레딧이 조금 모자라요.')).toBeVisible()
  await store.getByRole('button', { name: '크레딧 더 모으기' }).click()
  // The payment page has to be gone before the credits change, so that going back is what brings
  // the new balance.
  await expect(storeOf(page).getByText('결제할 크레딧')).toBeHidden()
  member.user.credit = 1000
  await page.evaluate(() => history.back())
  await expectToStandOn(page, 'StoreLandingScreen')
  await expect(store.getByText(toCredits(1000))).toBeVisible()
  await expect(store.getByRole('button', { name: '크레딧으로 결제하기' })).toBeEnabled()

  // An iPhone keeps the whole page for that, and tells it no more than this.
  member.user.credit = 2000
  // Nothing is loaded again, so the event alone must make the store ask for the balance. Made
  // without options, its persisted flag is false, and the refresh may not depend on it.
  await store.locator('body').evaluate(() => dispatchEvent(new PageTransitionEvent('pageshow')))
  await expect(store.getByText(toCredits(2000))).toBeVisible()
})

test('in a tab of its own a product leads to the app for the login', async ({ page }) => {
  // The store is opened as the page itself, with no app around it, so its login button has to load
  // the app.
  await page.goto('/web-client/store/products/product-coffee')
  await page.getByRole('link', { name: '구매하기' }).click()
  await page.getByRole('button', { name: '로그인하기' }).click()
  await expect(tab(page, '홈')).toBeVisible()
})

test('who has not certified yet learns it before an address is asked for, and where to do it', async ({
  page,
  phone,
  network,
}) => {
  const member = (await phone.open({ as: 'newcomer' }))!
  await tab(page, '스토어').click()
  const store = storeOf(page)
  // Exact matters most for zero: "0 크레딧" is also the end of "1,000 크레딧".
  await expect(store.getByText(toCredits(0), { exact: true })).toBeVisible()
  // The product page asks for the wallet too. That call must be over before the next one is held,
  // or the hold would catch the wrong one.
  const wallet = page.waitForResponse('**/commerce/wallet')
  await store.getByRole('link', { name: '무릎 담요' }).click()
  await wallet
  const arrive = await network.hold('GET commerce/wallet')
  await store.getByRole('link', { name: '구매하기' }).click()
  const address = store.getByLabel('주소', { exact: true })
  await expect(store.getByText('결제할 크레딧')).toBeVisible()
  // While the wallet is unknown, the order page may not ask for an address it might have no use
  // for.
  await expect(address).toBeHidden()
  arrive()
  const certify = store.getByRole('button', { name: '본인인증하기' })
  await expect(certify).toBeVisible()
  await expect(address).toBeHidden()
  await certify.click()
  await expectToStandOn(page, 'MypageSettingScreen')
  // Stands for the certification itself. The back key must then make the order page look again and
  // offer the address.
  member.user.unique_key = 'certified'
  await phone.pressBack()
  await expect(address).toBeVisible()
  await expect(certify).toBeHidden()
})

test('a page that is not the store’s, shown in the store’s web view, learns no token and moves nothing', async ({
  page,
  phone,
  platform,
}) => {
  // The app stands on `localhost`, so this address is another origin, and pages on `localhost` are strangers to it.
  platform.world.constants.service = {
    ...platform.world.constants.service,
    WEBVIEW_STORE_URL: `${platform.url}/web-client/store`,
  }
  const appOrigin = platform.url.replace('127.0.0.1', 'localhost')
  await phone.open({ as: 'member', address: appOrigin })
  await tab(page, '스토어').click()
  const store = storeOf(page)
  await expect(store.getByText('아메리카노')).toBeVisible()

  // It asks for the token as soon as it has loaded, as the store's own page does.
  const shown = store.locator('body')
  // The same server is reached under the app's own host name, so the frame now shows a page that
  // looks like the store but has another origin than the one configured.
  await shown.evaluate((_, address) => location.assign(address), `${appOrigin}/web-client/store`)
  await expect.poll(() => shown.evaluate(() => location.origin)).toBe(appOrigin)
  // Added after the move, since a new document drops earlier listeners. Each message heard
  // lengthens the title, so an unchanged title at the end means that none arrived.
  await shown.evaluate(() => {
    addEventListener('message', ({ data }) => {
      document.title += ` heard ${data}`
    })
  })
  // These buttons led the app elsewhere when the real store's page was shown. From this page they
  // must leave it standing where it is.
  await store.getByRole('button', { name: '크레딧 더 모으기' }).click()
  await store.getByRole('button', { name: '로그인하기' }).click()
  await expectToStandOn(page, 'StoreLandingScreen')
  // Each return to the tab tells the store who is there, and only the store.
  await phone.follow({ screen: 'MypageCreditHistoryScreen' })
  await expectToStandOn(page, 'MypageCreditHistoryScreen')
  await phone.pressBack()
  await expectToStandOn(page, 'StoreLandingScreen')
  await expect(store.getByText('로그인하면 모은 크레딧으로 교환할 수 있어요.')).toBeVisible()
  expect(await shown.evaluate(() => document.title)).toBe('스토어')
})
