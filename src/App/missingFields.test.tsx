import { NavigationContainer } from '@react-navigation/native'
import type { FlashListProps } from '@shopify/flash-list'
import { act, type ComponentType, memo, type ReactElement, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import { type StateCreator, type StoreApi, useStore } from 'zustand'
import type { ScreenModalEntry } from '@/Component/Modal'
import { isRecord } from '@/Helper/isRecord'
import { tabRoutes } from '@/Navigation/routes'
import { useAppStore } from '@/Store/appStore'
import { useOperationStore } from '@/Store/operationStore'
import { startPlatform } from '@/Store/testPlatform'
import { createPlaces } from '../../phones/places'
import { lazyComponent } from './lazyComponent'
import { AppModal } from './Modal/AppModal'
import { createAppTabs } from './navigators/appTabs'
import { landingRoutes } from './routes/landing'
import { stackRoutes } from './routes/stackRoutes'
import { ScreenBoundary } from './ScreenBoundary'

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
// Some screens lead out of the app after a while.
vi.stubGlobal('open', () => null)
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

interface CardsProps {
  modals: Record<string, ScreenModalEntry>
  modalProps?: object
}

const loadedCards = new Map<ScreenModalEntry, ComponentType>()
const getCard = (entry: ScreenModalEntry) => {
  const load = entry.load as () => Promise<() => ReactNode>
  const Card = entry.Card ?? loadedCards.get(entry) ?? lazyComponent(load)
  loadedCards.set(entry, Card)
  return Card
}

/** All cards that a screen may open, each where it breaks alone. */
const Cards = ({ modals, modalProps }: CardsProps) =>
  Object.entries(modals).map(([type, entry]) => {
    const Card = getCard(entry)
    return (
      <ScreenBoundary key={type}>
        <Card {...modalProps} />
      </ScreenBoundary>
    )
  })

vi.mock('@/Component/Modal/ScreenModal', () => ({
  ScreenModal: (props: CardsProps) => <Cards {...props} />,
  StoreModal: ({ store, ...props }: CardsProps & { store: StoreApi<object> }) => (
    <Cards {...props} {...useStore(store)} />
  ),
}))
vi.mock('@/Component/Modal/ModalWindow', () => ({
  ModalWindow: ({ children }: { children: ReactElement }) => children,
}))

type Holder = Record<string, unknown>

/** A list or a record, not what a class has made. */
const isPlain = (value: unknown): value is Holder =>
  Array.isArray(value) || (isRecord(value) && value.constructor === Object)

/** Everything plain in a value, itself too. */
const listPlain = (value: unknown, found = new Set<Holder>()) => {
  if (!isPlain(value) || found.has(value)) return found
  found.add(value)
  for (const held of Object.values(value)) listPlain(held, found)
  return found
}

/** To these the app itself sees. */
const neverMissing = ['_id', 'blockedUserIds', 'code', 'vote', 'RESEARCH', 'VOTE', 'ETC']

/** The names of all fields that the platform has sent. */
const sentNames = new Set<string>()
const parse = JSON.parse
const parsing = vi.spyOn(JSON, 'parse')
beforeEach(() => {
  sentNames.clear()
  parsing.mockImplementation(text => {
    const answer = parse(text)
    const names = [...listPlain(answer)].flatMap(held => (Array.isArray(held) ? [] : Object.keys(held)))
    for (const name of names) if (!neverMissing.includes(name)) sentNames.add(name)
    return answer
  })
})

type Change = <Whole extends object>(whole: Whole) => Whole

/** Takes fields from all records inside a whole. What has none of them stays the same, and so do the `spared` ones. */
const dropping = (names: string[], spared = new Set<unknown>()) => {
  const change = (holder: Holder, dropped: string[]): Holder | unknown[] => {
    const entries = Object.entries(holder)
    const left = entries
      .filter(([name]) => !dropped.includes(name))
      .map(([name, held]) => [name, isPlain(held) && !spared.has(held) ? change(held, names) : held] as const)
    if (left.length === entries.length && left.every(([name, held]) => held === holder[name])) return holder
    return Array.isArray(holder) ? left.map(([, held]) => held) : Object.fromEntries(left)
  }
  return (whole => change(whole as Holder, [])) as Change
}

const platform = startPlatform()

type Place = [name: string, params?: object]

/** Every screen with something to show, and the app-wide modals. */
const listPlaces = (viewer: string): Place[] => {
  const { votes, researches, events } = platform.world
  const [ownVote] = platform.member('member').activities.uploadedVotes
  const [ownResearch] = platform.member('author').activities.uploadedResearches
  ownResearch.appliedCoupon = {
    _id: 'coupon',
    name: '첫 등록',
    maxGoalParticipants: 50,
    priceDiscountRate: 10,
  }
  const vote = votes.get('vote-name-cat')!
  const research = viewer === 'an author' ? ownResearch : researches.get('project-cat-toys')!

  useOperationStore.setState({ appModalEvent: events[0] })
  const item = viewer === 'an author' ? research : vote
  useAppStore.setState({ appModalProps: { share: { item }, payCreditForVoteResult: { vote } } })

  const places: Place[] = [
    ...Object.entries({
      ...createPlaces(platform.world),
      VoteStatisticsScreen: { voteId: ownVote._id, options: ownVote.options },
      ResearchDetailScreen: { researchId: research._id },
    }),
    ['VoteDetailScreen', { voteId: vote._id }],
    ['VoteDetailScreen', { voteId: ownVote._id }],
    ['HomeDailyContentScreen', { page: 'VOTE' }],
    ...tabRoutes.map((name): Place => [name]),
    ['AppModal'],
  ]
  // Elsewhere an author is a member like others.
  return viewer === 'an author'
    ? places.filter(([name]) => /Research|Payment|Uploaded|HomeLanding|Modal/.test(name))
    : places
}

/** The stack's own navigator listens to the whole document, and would do so once for each screen. */
const Tabs = createAppTabs()
const codes: Record<string, { load?: () => Promise<unknown> }> = {
  ...stackRoutes,
  ...landingRoutes,
  AppModal: { load: async () => AppModal },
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
    <Tabs.Navigator>
      <Tabs.Screen name={name}>
        {() => (
          <ScreenBoundary>
            <Content route={{ key: String(number), name, params }} />
          </ScreenBoundary>
        )}
      </Tabs.Screen>
    </Tabs.Navigator>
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
    places.map(async ([name, params = {}], number) => ({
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
  const states = new Map<StoreApi<object>, object>()

  const draw = (change: Change) => {
    for (const [store, state] of states) store.setState(change(state), true)
    root.render(
      pages.map(page => (
        <section key={page.number}>
          <Page {...page} params={change(page.params)} />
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
    // The app's own stores are hooks. A screen's left with it.
    for (const store of stores) if (typeof store !== 'function') stores.delete(store)
    for (const store of states.keys()) if (!stores.has(store)) states.delete(store)
    await act(async () => draw(whole => whole))
    await settle()
    // A tab is drawn from its first visit on, and what is folded once it opens.
    for (const part of ground.querySelectorAll<HTMLElement>('[role=tab], [aria-expanded=false]'))
      act(() => part.click())
    await settle()
    for (const store of stores) if (!states.has(store)) states.set(store, store.getState())
  }
  onTestFinished(async () => {
    act(() => root.unmount())
    await platform.calm()
  })
  await open()

  const findFaults = () => [...new Set([...errors.splice(0), ...findWrongTexts()])]
  return {
    open,
    findFaults,
    findFaultsWithout: async (names: string[]) => {
      // What the stores began with is the app's own, unless a screen was given it.
      const own = new Set([...stores].flatMap(store => [...listPlain({ ...store.getInitialState() })]))
      for (const given of listPlain(pages.map(({ params }) => params))) own.delete(given)
      act(() => draw(dropping(names, own)))
      const faults = findFaults()
      if (faults.length > 0) await open()
      return faults
    },
  }
}

/** Takes three fields away at a time, and each by itself where that shows. */
const findFaultyFields = async (findFaultsWithout: (names: string[]) => Promise<string[]>) => {
  const names = [...sentNames]
  const rounds = Math.ceil(names.length / 3)
  const found: string[] = []
  for (let round = 0; round < rounds; round++) {
    // Neighbours may lie in each other.
    const group = names.filter((_, index) => index % rounds === round)
    if ((await findFaultsWithout(group)).length === 0) continue
    for (const name of group)
      for (const fault of await findFaultsWithout([name])) found.push(`without ${name}: ${fault}`)
  }
  return found
}

/** A busy machine takes its time: only what hangs gets there. */
const patience = 900_000

test.each([
  ['a visitor', '', '로그인이 필요합니다'],
  ['a member', 'member', '퇴사하고 한 달 쉬고 싶은데 괜찮을까요?'],
  ['an author', 'author', '추가 수집하기'],
])(
  '%s sees no trace of a field that a record lacks',
  async (viewer, account, ownText) => {
    if (account) await platform.logIn(account)
    await useAppStore.getState().loadInitialData()
    await useAppStore.getState().getDynamicConstants()
    const { findFaults, findFaultsWithout } = await openPlaces(listPlaces(viewer))
    expect(document.body.textContent).toContain(ownText)
    expect([...findFaults(), ...(await findFaultyFields(findFaultsWithout))]).toEqual([])
  },
  patience,
)

test(
  'nor does a member where a screen keeps the answer itself',
  async () => {
    await platform.logIn('member')
    sentNames.clear()
    const { products, notices } = platform.world
    const { open, findFaults } = await openPlaces([
      ['HomeLandingScreen'],
      ['HomeDailyContentScreen', { page: 'VOTE' }],
      ['StoreProductScreen', { productId: [...products.keys()][0] }],
      ['VoteStatisticsScreen', { voteId: platform.member('member').activities.uploadedVotes[0]._id }],
      ['MypageNoticeDetailScreen', { noticeId: notices[0]._id }],
    ])
    const faults = await findFaultyFields(async names => {
      parsing.mockImplementation(text => dropping(names)([parse(text)])[0])
      await open()
      return findFaults()
    })
    expect(faults).toEqual([])
  },
  patience,
)
