/*
 * Sends the app to a vote by every kind of link and message, both at its start and while it runs.
 * One destination is wrapped in the form that each kind needs; `open` hands the phone's answers
 * over before the app loads, and `feed` delivers events to the running app. The tests then compare
 * the screen, the last attribution event and the requests that report the link. `listenToReports`
 * has to be called before `open`, or reports from the start would be missed.
 */
import type { Page } from '@playwright/test'
import type { OutsideAnswers } from '@/Device/fromOutside'
import { expect, test } from './member'

const question = '주말 아침, 나를 일으키는 음식은?'
const destination = { voteId: 'vote-brunch', sharerId: 'member-author' }
const text = JSON.stringify(destination)
const message = { data: { ...destination, notificationId: 'n1' } }
/**
 * The same JSON in two encodings: `encodeURIComponent` here escapes colons and commas too, whereas
 * `encodeURI` in the next address leaves them as they are. The app has to read both.
 */
const oneLink = `/?pid=kakao&deep_link_value=${encodeURIComponent(text)}`
const dynamicLink = `/?dynamicLink=${encodeURI(text)}`
/**
 * Takes plain text rather than an object, so that broken content can be wrapped in a valid address
 * as well.
 */
const kakaoLink = (params: string) =>
  `kakao${'0'.repeat(32)}://kakaolink?kakaoLinkParams=${encodeURIComponent(params)}`

const open = async (page: Page, answers: OutsideAnswers, address = '/') => {
  // Runs at every load of the page, a reload included, and before the app's own scripts, which
  // therefore find the answers ready.
  await page.addInitScript(given => {
    localStorage.setItem('VISITED', 'true')
    window.tolvane = given
  }, answers)
  await page.goto(address)
  // A busy machine takes its time to start.
  const countScreens = () => page.evaluate(() => window.tolvane?.seen?.screenViews?.length ?? 0)
  await expect.poll(countScreens, { timeout: 25_000 }).toBeGreaterThan(0)
}

/** What the app tells the platform about the link that it followed. */
const listenToReports = (page: Page) => {
  // The array is returned at once and filled as requests go out, so callers have to look at it
  // again rather than copy it.
  const reports: string[] = []
  page.on('request', request => {
    // The longer name contains the shorter one. The match that begins furthest left wins, so a
    // Kakao report isn't taken for a plain one. Other addresses give undefined and are passed
    // over.
    const [report] = /kakao-share-access|share-access|notifications\/check/.exec(request.url()) ?? []
    if (report) reports.push(report)
  })
  return reports
}

const lastEvent = (page: Page) =>
  page.evaluate(() => (window.tolvane?.seen?.attributionEvents?.at(-1) as { name: string } | undefined)?.name)

const goBack = (page: Page) => page.evaluate(() => window.tolvane?.feed?.('back', undefined))

/**
 * A row without an event expects that none was sent at all, and one without reports expects an
 * empty list.
 */
const starts: [name: string, answers: OutsideAnswers, address: string, event?: string, reports?: string[]][] =
  [
    ['a OneLink', {}, oneLink, 'open_app_by_dynamiclink_for_vote', ['share-access']],
    ['a dynamic link', {}, dynamicLink, 'open_app_by_dynamiclink_for_vote'],
    [
      'a Kakao link',
      { initialAddress: kakaoLink(text) },
      '/',
      'open_app_by_kakao_for_vote',
      ['share-access'],
    ],
    [
      'a link from before the install',
      { installData: { is_first_launch: true }, deferredLink: { deferred: true, value: text } },
      '/',
    ],
    [
      'a push message',
      { initialMessage: message },
      '/',
      'open_app_by_push_for_vote',
      ['notifications/check'],
    ],
    ['a local notification', { initialNotification: { data: destination } }, '/'],
  ]

for (const [name, answers, address, event, expectedReports = []] of starts) {
  test(`${name} starts the app and leads to its vote, with the tabs below`, async ({ page }) => {
    const reports = listenToReports(page)
    await open(page, answers, address)
    await expect(page.getByText(question)).toBeVisible()
    expect(await lastEvent(page)).toBe(event)
    await expect.poll(() => reports).toEqual(expectedReports)
    // The app was started by the link, yet going back has to reach the home tab instead of
    // leaving.
    await goBack(page)
    await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
  })
}

test('a tab that a shared link has opened leads there once, not at every reload', async ({ page }) => {
  await open(page, {}, oneLink)
  await expect(page.getByText(question)).toBeVisible()
  // The address that opened the tab mustn't lead to the vote a second time, so the reload ends at
  // home.
  await page.reload()
  await expect(page.getByRole('tab', { name: '홈' })).toHaveAttribute('aria-selected', 'true')
})

test('in the running app each of them leads to its vote at once', async ({ page, baseURL }) => {
  const reports = listenToReports(page)
  await open(page, {})
  await expect(page.getByRole('tab', { name: '홈' })).toBeVisible()

  // Each round has to end with the vote closed, or the next would find the question already there
  // and pass without having done anything.
  const follow = async (feed: () => Promise<unknown>, event?: string, expectedReports: string[] = []) => {
    await feed()
    await expect(page.getByText(question)).toBeVisible()
    // Checked only when given, because the last event of an earlier round is still the latest one.
    if (event) expect(await lastEvent(page)).toBe(event)
    // Sorted, since two reports of one link may go out in either order.
    await expect.poll(() => reports.toSorted()).toEqual(expectedReports)
    // Emptied in place: the listener goes on pushing into this very array.
    reports.length = 0
    await goBack(page)
    await expect(page.getByText(question)).toBeHidden()
  }
  const arrive = (address: string) => () =>
    page.evaluate(given => window.tolvane?.feed?.('address', given), address)

  await follow(arrive(baseURL + oneLink), 'open_app_by_dynamiclink_for_vote', ['share-access'])
  await follow(arrive(baseURL + dynamicLink), 'open_app_by_dynamiclink_for_vote')
  // In the running app this kind sends two reports, and its event begins with goto instead of
  // open.
  await follow(arrive(kakaoLink(text)), 'goto_app_by_kakao_for_vote', ['kakao-share-access', 'share-access'])
  await follow(
    () => page.evaluate(given => window.tolvane?.feed?.('openedMessage', given), message),
    'goto_app_by_push_for_vote',
    ['notifications/check'],
  )
  // These two carry the destination directly, without the `data` around it that a message has.
  for (const press of ['notificationPress', 'backgroundNotificationPress'] as const)
    await follow(() =>
      page.evaluate(([name, data]) => window.tolvane?.feed?.(name, data), [press, destination] as const),
    )
  // A message that arrives while the app is in use doesn't lead anywhere by itself; the member
  // presses its title first.
  const receiveAndPress = async () => {
    const notification = { title: '새 투표가 올라왔어요', body: '지금 참여해 보세요' }
    await page.evaluate(given => window.tolvane?.feed?.('foregroundMessage', given), {
      ...message,
      notification,
    })
    await page.getByText(notification.title).click()
  }
  await follow(receiveAndPress, undefined, ['notifications/check'])
})

test('a broken link leads nowhere and takes no other with it, one without its record leads back', async ({
  page,
  baseURL,
}) => {
  // Collects what the page throws and nobody catches, so that a failed parse can't pass unnoticed.
  const errors: Error[] = []
  page.on('pageerror', error => errors.push(error))
  // One good message starts together with two broken links. The vote has to open all the same.
  await open(page, {
    initialMessage: message,
    initialAddress: kakaoLink('[oops'),
    deferredLink: { deferred: true, value: '[oops' },
  })
  await expect(page.getByText(question)).toBeVisible()

  const arrive = (data: Record<string, string>) =>
    page.evaluate(given => window.tolvane?.feed?.('openedMessage', { data: given }), data)
  for (const address of [
    kakaoLink('null'),
    `${baseURL}/?dynamicLink=[oops`,
    `${baseURL}/?deep_link_value=[oops`,
  ])
    await page.evaluate(given => window.tolvane?.feed?.('address', given), address)
  // Were this address run, the whole body would vanish, and the question with it. It mustn't be
  // handed to the phone either, which the check of `openedAddresses` covers.
  await arrive({ outerLink: 'javascript:document.body.remove()' })
  await expect(page.getByText(question)).toBeVisible()
  // This screen needs a record that the link doesn't bring, so it shows a notice and a way back to
  // the vote.
  await arrive({ screen: 'VoteAdvertisementScreen' })
  await expect(page.getByText('보여 드릴 내용이 없어요')).toBeVisible()
  await page.getByRole('button', { name: '돌아가기' }).click()
  await expect(page.getByText(question)).toBeVisible()
  expect(await page.evaluate(() => window.tolvane?.seen?.openedAddresses)).toBeUndefined()
  expect(errors).toEqual([])
})

for (const screen of ['ServiceStatusScreen', 'ForceUpdateScreen'])
  test(`a link to ${screen} shuts nobody out`, async ({ page }) => {
    await open(page, { initialMessage: message })
    await expect(page.getByText(question)).toBeVisible()
    await page.evaluate(given => window.tolvane?.feed?.('openedMessage', { data: { screen: given } }), screen)
    const screenViews = () => page.evaluate(() => window.tolvane?.seen?.screenViews?.slice(-2))
    // Both views are expected: the screen is entered and then left for the vote without any press.
    await expect.poll(screenViews).toEqual([screen, 'VoteDetailScreen'])
    await expect(page.getByText(question)).toBeVisible()
  })

test('no event, link or address ever carries a token or a password', async ({ page, platform }) => {
  const told: string[] = []
  // Both listeners are set before the app opens, so even the first address is among what is
  // searched.
  page.on('request', request => told.push(request.url()))
  page.on('framenavigated', frame => told.push(frame.url()))
  await open(page, { initialMessage: message })
  await expect(page.getByText(question)).toBeVisible()
  await page.evaluate(() => window.tolvane?.feed?.('openedMessage', { data: { screen: 'LoginScreen' } }))
  await page.getByLabel('이메일', { exact: true }).fill('linked@tolvane.example')
  await page.getByLabel('비밀번호', { exact: true }).fill('tolvane1234')
  await page.getByRole('button', { name: '로그인', exact: true }).click()
  // This screen has the token among its parameters.
  await expect(page.getByText('linked-old@tolvane.example')).toBeVisible()

  // Moves on from the screen that holds the token, so that the move itself is recorded too.
  await page.evaluate(() => window.tolvane?.feed?.('openedMessage', { data: { voteId: 'vote-coffee' } }))
  // Adds everything the phone was told, the state of the current history entry and the address as
  // one string, so a single search covers them.
  told.push(await page.evaluate(() => JSON.stringify([window.tolvane?.seen, history.state, location.href])))
  const tokens = [...platform.world.tokens.keys()]
  // Exactly one login has taken place. Without this check an empty list of tokens would leave the
  // loop with only the password to look for.
  expect(tokens).toHaveLength(1)
  for (const secret of ['tolvane1234', ...tokens])
    expect(told.filter(each => each.includes(secret))).toEqual([])
})
