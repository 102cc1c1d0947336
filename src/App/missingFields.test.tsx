import { NavigationContainer } from '@react-navigation/native'
import type { FlashListProps } from '@shopify/flash-list'
import { act, type ComponentType, memo, type ReactElement, type ReactNode } from 'react'
import { createRoot } from 'react-dom/client'
import { expect, onTestFinished, test, vi } from 'vitest'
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

/** Whatever a screen could ever open, all at once. */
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

const isPlainRecord = (value: unknown): value is Record<string, unknown> =>
  isRecord(value) && value.constructor === Object

/** All records and lists in a value, itself too. */
const listInside = (value: unknown, found = new Set<unknown>()) => {
  if (found.has(value) || !(Array.isArray(value) || isPlainRecord(value))) return found
  found.add(value)
  for (const held of Object.values(value)) listInside(held, found)
  return found
}

/** To these the app itself sees. */
const neverMissing = ['_id', 'blockedUserIds', 'code', 'vote', 'RESEARCH', 'VOTE', 'ETC']

/** The names of all fields that the platform has sent. */
const sentNames = new Set<string>()
const parse = JSON.parse
let changeAnswer: Change = answer => answer
vi.spyOn(JSON, 'parse').mockImplementation((...given) => {
  const answer = changeAnswer(parse(...given))
  for (const record of listInside(answer)) {
    if (!Array.isArray(record)) for (const name of Object.keys(record as object)) sentNames.add(name)
  }
  return answer
})

type Change = <Value>(value: Value) => Value

/** Takes the fields from all records in a record. What holds none of them stays the same, and so does what is `kept`. */
const dropping = (names: string[], kept: Set<unknown>) => {
  const changeInside: Change = value => {
    if (!isRecord(value) && !Array.isArray(value)) return value
    const entries = Object.entries(value).map(([name, held]) => [name, drop(held)])
    if (entries.every(([name, held]) => held === value[name as keyof typeof value])) return value
    return Array.isArray(value) ? entries.map(([, held]) => held) : Object.fromEntries(entries)
  }
  const drop: Change = value => {
    if (kept.has(value) || !(Array.isArray(value) || isPlainRecord(value))) return value
    if (Array.isArray(value) || !names.some(name => name in value)) return changeInside(value)
    return changeInside(
      Object.fromEntries(Object.entries(value).filter(([name]) => !names.includes(name))),
    ) as typeof value
  }
  return changeInside
}

const platform = startPlatform()

type Place = [name: string, params?: object]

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

  return [
    ...Object.entries({
      ...createPlaces(platform.world),
      VoteDetailScreen: { voteId: vote._id },
      VoteStatisticsScreen: { voteId: ownVote._id, options: ownVote.options },
      ResearchDetailScreen: { researchId: research._id },
    }),
    ['VoteDetailScreen', { voteId: ownVote._id }],
    ['HomeDailyContentScreen', { page: 'VOTE' }],
    ...tabRoutes.map((name): Place => [name]),
    ['AppModal'],
  ]
}

const Stack = createAppTabs()
const codes: Record<string, { load?: () => Promise<unknown>; get?: () => unknown }> = {
  ...stackRoutes,
  ...landingRoutes,
  AppModal: { get: () => AppModal },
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
    places.map(async ([name, params = {}], number) => ({
      number,
      name,
      params,
      Content: ((await codes[name].load?.()) ?? codes[name].get?.()) as PageProps['Content'],
    })),
  )
  const errors: string[] = []
  const ground = document.body.appendChild(document.createElement('div'))
  const root = createRoot(ground, {
    onCaughtError: (error, { componentStack }) =>
      errors.push(`${error} in ${nearest(componentStack?.match(/(?<=at )\w+/g) ?? [])}`),
  })
  const states = new Map<StoreApi<object>, object>()
  let ownRecords = new Set<unknown>()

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
    await act(async () => draw(whole => whole))
    await settle()
    // A tab is drawn from its first visit on.
    for (const tab of ground.querySelectorAll<HTMLElement>('[role=tab]')) act(() => tab.click())
    await settle()
    for (const store of stores) if (!states.has(store)) states.set(store, store.getState())
    ownRecords = listInside([...stores].map(store => ({ ...store.getInitialState() })))
    for (const given of listInside(pages.map(({ params }) => params))) ownRecords.delete(given)
  }
  onTestFinished(() => act(() => root.unmount()))
  await open()

  const findFaults = () => [...new Set([...errors.splice(0), ...findWrongTexts()])]
  return {
    ground,
    open,
    findFaults,
    findFaultsWithout: async (names: string[]) => {
      act(() => draw(dropping(names, ownRecords)))
      const isBroken = errors.length > 0
      const faults = findFaults()
      if (isBroken) await open()
      return faults
    },
  }
}

/** Tries three fields at a time, and each by itself where something is wrong. */
const findFaultyFields = async (
  names: string[],
  findFaultsWithout: (names: string[]) => Promise<string[]>,
) => {
  const found: string[] = []
  const count = Math.ceil(names.length / 3)
  for (let first = 0; first < count; first++) {
    const group = names.filter((_, index) => index % count === first)
    if ((await findFaultsWithout(group)).length === 0) continue
    for (const name of group)
      for (const fault of await findFaultsWithout([name])) found.push(`without ${name}: ${fault}`)
  }
  return found
}

const patience = 600_000

test.each(['a visitor', 'a member', 'an author'])(
  '%s sees no trace of a field that a record lacks',
  async viewer => {
    if (viewer !== 'a visitor') await platform.logIn(viewer === 'a member' ? 'member' : 'author')
    await useAppStore.getState().loadInitialData()
    await useAppStore.getState().getDynamicConstants()
    const { findFaults, findFaultsWithout } = await openPlaces(listPlaces(viewer))
    const names = [...sentNames].filter(name => !neverMissing.includes(name))
    const faults = [...findFaults(), ...(await findFaultyFields(names, findFaultsWithout))]
    expect(faults).toEqual([])
  },
  patience,
)

test(
  'nor does a member where a screen keeps the answer itself',
  async () => {
    await platform.logIn('member')
    await useAppStore.getState().loadInitialData()
    sentNames.clear()
    const [ownVote] = platform.member('member').activities.uploadedVotes
    const { open, findFaults } = await openPlaces([
      ['HomeLandingScreen'],
      ['HomeDailyContentScreen', { page: 'VOTE' }],
      ['StoreProductScreen', { productId: [...platform.world.products.keys()][0] }],
      ['VoteStatisticsScreen', { voteId: ownVote._id, options: ownVote.options }],
      ['MypageNoticeDetailScreen', { noticeId: platform.world.notices[0]._id }],
    ])

    const names = [...sentNames].filter(name => !neverMissing.includes(name))
    const faults = await findFaultyFields(names, async dropped => {
      changeAnswer = <Answer,>(answer: Answer) => dropping(dropped, new Set())([answer])[0]
      await open()
      return findFaults()
    })
    expect(faults).toEqual([])
  },
  patience,
)
