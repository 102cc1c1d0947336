import { NavigationContainer } from '@react-navigation/native'
import type { FlashListProps } from '@shopify/flash-list'
import { act, type ComponentType, memo, type ReactElement } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, onTestFinished, test, vi } from 'vitest'
import type { StateCreator, StoreApi } from 'zustand'
import { isRecord } from '@/Helper/isRecord'
import type { Route } from '@/Navigation/routes'
import { type AppModalType, useAppStore } from '@/Store/appStore'
import { useOperationStore } from '@/Store/operationStore'
import { startPlatform } from '@/Store/testPlatform'
import { appModals } from './Modal/appModals'
import { createAppStack } from './navigators/appStack'
import { landingRoutes } from './routes/landing'
import { stackRoutes } from './routes/stackRoutes'
import { ScreenBoundary } from './ScreenBoundary'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// React remarks on every answer that comes between two steps.
vi.spyOn(console, 'error').mockImplementation(() => {})

/** Where records lie: the stores of the app and of every open screen. */
const stores = vi.hoisted(() => new Set<StoreApi<object>>())
vi.mock('zustand', async importOriginal => {
  const zustand = await importOriginal<typeof import('zustand')>()
  type Make = (content: StateCreator<object>) => StoreApi<object>
  const noting = (make: Make) => {
    const note: Make = content => {
      const store = make(content)
      stores.add(store)
      return store
    }
    return (content?: StateCreator<object>) => (content ? note(content) : note)
  }
  return { ...zustand, create: noting(zustand.create), createStore: noting(zustand.createStore) }
})

// Pictures need a real browser, and so does what asks how much room there is. The first rows hold a card of every kind.
vi.mock('expo-image', () => ({ Image: () => null }))
vi.mock('expo-linear-gradient', async () => ({ LinearGradient: (await import('react-native')).View }))
vi.mock('react-native-safe-area-context', async () => {
  const { createContext } = await import('react')
  const insets = { top: 0, right: 0, bottom: 0, left: 0 }
  return { SafeAreaInsetsContext: createContext(insets), useSafeAreaInsets: () => insets }
})
vi.mock('@react-navigation/material-top-tabs', async () => ({
  createMaterialTopTabNavigator: (await import('./navigators/appTabs')).createAppTabs,
}))
vi.mock('@shopify/flash-list', () => ({
  FlashList: ({ data, renderItem, ...list }: FlashListProps<unknown>) => (
    <>
      {list.ListHeaderComponent as ReactElement}
      {data?.slice(0, 16).map((item, index) => (
        <div key={String(index)}>{renderItem?.({ item, index, target: 'Cell' })}</div>
      ))}
      {data?.length === 0 && (list.ListEmptyComponent as ReactElement)}
      {list.ListFooterComponent as ReactElement}
    </>
  ),
}))

const platform = startPlatform()

/** A screen or an app-wide modal, what it is given, and a text that tells that the record is drawn. */
type Place = [name: Route | AppModalType, params: object, text: string]

const listPlaces = (viewer: string): Place[] => {
  const { votes, researches, notices, events } = platform.world
  const vote = votes.get('vote-last-dumpling')!
  const research = researches.get('project-fridge')!
  const { user, activities } = platform.member('member')
  const [ownVote] = activities.uploadedVotes
  const [notification] = activities.notifications.ETC
  const [ownResearch] = platform.member('author').activities.uploadedResearches

  useOperationStore.setState({ appModalEvent: events[0] })
  const item = viewer === 'an author' ? research : vote
  useAppStore.setState({ appModalProps: { share: { item }, payCreditForVoteResult: { vote } } })

  if (viewer === 'an author')
    return [
      ['ResearchDetailScreen', { researchId: ownResearch._id }, ownResearch.title],
      ['MypageUploadedScreen', {}, ownResearch.title],
      ['HomeLandingScreen', {}, research.title],
      ['ResearchGiftScreen', { research }, '선물하기'],
      ['ResearchExtendScreen', { research }, '프로젝트 재등록'],
      ['PaymentOrderScreen', { research }, '결제하기'],
      ['PaymentSucceedScreen', { research, price: 1000, onSucceedPaymentProps: {} }, research.title],
      ['SHARE', {}, research.title],
    ]
  const forAll: Place[] = [
    ['HomeLandingScreen', {}, research.title],
    ['ResearchLandingScreen', {}, research.title],
    ['CommunityLandingScreen', {}, vote.title],
    ['MypageLandingScreen', {}, viewer === 'a member' ? user.nickname : '로그인이 필요합니다'],
    ['VoteDetailScreen', { voteId: vote._id }, vote.title],
    ['ResearchDetailScreen', { researchId: research._id }, research.title],
  ]
  if (viewer === 'a visitor') return forAll
  return [
    ...forAll,
    ['VoteDetailScreen', { voteId: ownVote._id }, ownVote.title],
    ['VoteEditScreen', { voteDetail: vote }, vote.options[0].content],
    ['HomeDailyContentScreen', { page: 'VOTE' }, '오늘의 투표'],
    ['MypageUploadedScreen', {}, ownVote.title],
    ['MypageScrappedScreen', {}, research.title],
    ['MypageParticipatedResearchScreen', {}, '출근길 지하철에서 무엇을 하나요?'],
    ['MypageParticipatedVoteScreen', {}, '세 장 중 대표 사진 골라 주세요!'],
    ['MypageNotificationScreen', {}, notification.title],
    ['MypageNotificationDetailScreen', { notification }, notification.title],
    ['MypageNoticeScreen', {}, notices[0].title],
    ['MypageNoticeDetailScreen', { notice: notices[0] }, notices[0].title],
    ['MypageSettingScreen', {}, user.nickname],
    ['StoreMotivationProductSelectScreen', {}, '아메리카노'],
    ['EVENT', {}, '오늘의 루틴 시작하기'],
    ['SHARE', {}, vote.title],
    ['CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT', {}, vote.title],
  ]
}

const listRecords = (): Record<string, { _id: string }[]> => {
  const { votes, researches, members, products, notices, events } = platform.world
  const people = [...members.values()]
  return {
    vote: [...votes.values()],
    project: [...researches.values()],
    member: people.flatMap(({ user, property }) => [user, property]),
    notification: people.flatMap(({ activities }) => Object.values(activities.notifications).flat()),
    product: [...products.values()],
    notice: notices,
    event: events,
  }
}

const listFields = (records: object[]) =>
  new Set(records.flatMap(record => Object.keys(record)).filter(field => field !== '_id'))

type Change = <Value>(value: Value) => Value

/** Takes a field from all records with these ids. Whatever holds none of them stays the same. */
const dropping = (field: string, ids: Set<unknown>) => {
  const drop: Change = value => {
    if (Array.isArray(value)) {
      const items = value.map(drop)
      return items.some((item, index) => item !== value[index]) ? (items as typeof value) : value
    }
    if (!isRecord(value) || value.constructor !== Object) return value
    const kept = Object.entries(value).filter(([key]) => key !== field || !ids.has(value._id))
    const changed = kept.map(([key, held]) => [key, drop(held)] as const)
    const isSame =
      changed.length === Object.keys(value).length && changed.every(([key, held]) => held === value[key])
    return isSame ? value : (Object.fromEntries(changed) as typeof value)
  }
  return drop
}

const Stack = createAppStack()
const codes: Record<string, { load?: () => Promise<unknown> }> = {
  ...stackRoutes,
  ...landingRoutes,
  ...appModals,
}

interface PageProps {
  number: number
  name: string
  params: object
  Content: ComponentType<{ route: object }>
}

/** Each has a navigation of its own, in which nobody moves. */
const Page = memo(({ number, name, params, Content }: PageProps) => (
  <NavigationContainer documentTitle={{ enabled: false }}>
    <Stack.Navigator>
      <Stack.Screen name={name}>
        {() => (
          <ScreenBoundary>
            <Content route={{ key: String(number), name, params }} />
          </ScreenBoundary>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
))

const nearest = (names: string[]) =>
  names
    .filter(name => /^[A-Z]/.test(name) && name !== 'View')
    .slice(0, 3)
    .join(' < ')

/** React keeps with each element which components wrote it. */
const writersOf = (element: unknown) => {
  const [, fiber] = Object.entries(element ?? {}).find(([key]) => key.startsWith('__reactFiber')) ?? []
  const names: string[] = []
  for (let writer = fiber; writer; writer = writer._debugOwner) names.push(writer.type.name ?? '')
  return nearest(names)
}

const isWrong = (text: unknown) => /NaN|undefined/.test(String(text))

/** Labels are heard, and are attributes. */
const attributes = vi.spyOn(Element.prototype, 'setAttribute')

const findWrongTexts = () => {
  const found = attributes.mock.calls.flatMap(([name, value], index) =>
    isWrong(value) ? `${name} "${value}" in ${writersOf(attributes.mock.contexts[index])}` : [],
  )
  attributes.mockClear()
  if (!isWrong(document.body.textContent)) return found
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  while (texts.nextNode()) {
    const { textContent, parentElement } = texts.currentNode
    if (isWrong(textContent)) found.push(`"${textContent}" in ${writersOf(parentElement)}`)
  }
  return found
}

/** Draws all places side by side, as the app would, and tells what is wrong with them. */
const openPlaces = async (places: Place[]) => {
  const pages = await Promise.all(
    places.map(async ([name, params], number) => ({
      number,
      name,
      params,
      Content: (await codes[name].load?.()) as PageProps['Content'],
    })),
  )
  const errors: string[] = []
  const ground = document.body.appendChild(document.createElement('div'))
  const root = createRoot(ground, {
    onCaughtError: (error, { componentStack }) =>
      errors.push(`${error} in ${nearest(componentStack?.match(/(?<=at )\w+/g) ?? [])}`),
  })
  let states = new Map<StoreApi<object>, object>()

  const draw = (change: Change) => {
    for (const [store, state] of states) store.setState(change(state))
    root.render(
      pages.map(page => (
        <section key={page.number}>
          <Page {...change(page)} />
        </section>
      )),
    )
  }
  const settle = async () => {
    for (let round = 0; round < 4; round++) await act(platform.calm)
  }
  const open = async () => {
    // Whatever closes tidies up before the stores are whole again.
    act(() => root.render(null))
    await act(async () => draw(whole => whole))
    await settle()
    // A tab is drawn from its first visit on.
    for (const tab of ground.querySelectorAll<HTMLElement>('[role=tab]')) act(() => tab.click())
    await settle()
    states = new Map([...stores].map(store => [store, store.getState()]))
    if (errors.length > 0) return
    for (const [index, [name, , text]] of places.entries())
      expect(ground.children[index].textContent, name).toContain(text)
  }
  onTestFinished(() => act(() => root.unmount()))
  await open()

  const findFaults = () => [...new Set([...errors.splice(0), ...findWrongTexts()])]
  return {
    open,
    findFaults,
    findFaultsAfter: async (change: Change) => {
      act(() => draw(change))
      const faults = findFaults()
      if (faults.length > 0) await open()
      return faults
    },
  }
}

/** A busy machine takes its time: only what hangs gets there. */
const patience = 600_000

test.each(['a visitor', 'a member', 'an author'])(
  '%s sees no trace of a field that a record lacks',
  async viewer => {
    if (viewer !== 'a visitor') await platform.logIn(viewer === 'a member' ? 'member' : 'author')
    await useAppStore.getState().loadInitialData()
    await useAppStore.getState().getDynamicConstants()
    const { findFaults, findFaultsAfter } = await openPlaces(listPlaces(viewer))

    const faults = findFaults()
    for (const [kind, records] of Object.entries(listRecords())) {
      const ids = new Set<unknown>(records.map(({ _id }) => _id))
      for (const field of listFields(records)) {
        const found = await findFaultsAfter(dropping(field, ids))
        faults.push(...found.map(fault => `${kind} without ${field}: ${fault}`))
      }
    }
    expect(faults).toEqual([])
  },
  patience,
)

test(
  'nor does a member where a screen keeps the products that it asked for',
  async () => {
    await platform.logIn('member')
    const products = [...platform.world.products.values()]
    const { open, findFaults } = await openPlaces([
      ['StoreProductScreen', { productId: products[0]._id }, '교환하기'],
      ['HomeLandingScreen', {}, '스토어 구경하기'],
    ])

    const faults = findFaults()
    for (const field of listFields(products)) {
      const whole = products.map(product => ({ ...product }))
      for (const product of products) Reflect.deleteProperty(product, field)
      await open()
      faults.push(...findFaults().map(fault => `product without ${field}: ${fault}`))
      for (const [index, product] of products.entries()) Object.assign(product, whole[index])
    }
    expect(faults).toEqual([])
  },
  patience,
)
