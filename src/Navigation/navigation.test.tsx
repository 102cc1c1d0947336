/*
 * Mounts the app's navigators with screens that draw nothing, and checks where handles,
 * destinations and the back key lead. Before each test a new tree is rendered and reset to the
 * landing tabs, so that the home tab is the whole stack at first. The tests then move through
 * `appNavigation`, a handle from `from` or `navigateInAppScreen`, and compare `stack()` or `told`
 * with what they expect. Moves between screens run inside `act`, so that the new screens are
 * rendered and their effects have run before anything is compared.
 */
import { NavigationContainer, TabActions } from '@react-navigation/native'
import { act, useEffect } from 'react'
import { createRoot } from 'react-dom/client'
import { beforeEach, expect, test, vi } from 'vitest'
import { createAppStack } from '@/App/navigators/appStack'
import { createAppTabs } from '@/App/navigators/appTabs'
import type { Destination } from '@/Model/destination'
import { useAppStore } from '@/Store/appStore'
import { navigateInAppScreen } from './navigateInAppScreen'
import {
  type AppNavigation,
  appNavigation,
  navigationRef,
  ScreenKeyContext,
  useAppNavigation,
} from './navigation'
import { resetNavigationAfterBootstrap } from './resetNavigationAfterBootstrap'
import { tabRoutes } from './routes'
import { useBackKey } from './useBackKey'

// React warns about `act` unless this flag is set.
vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true)
vi.stubGlobal('open', () => null)

const Stack = createAppStack()
const Tab = createAppTabs()

/**
 * Every stack screen that a test opens must be listed: `navigateByName` throws for a name the
 * stack doesn't know.
 */
const stackScreens = [
  'SplashScreen',
  'FeedbackUploadScreen',
  'GuideScreen',
  'HolmarOnboardingScreen',
  'HomeDailyContentScreen',
  'HomeOnboardingScreen',
  'MypageCreditHistoryScreen',
  'MypageNoticeDetailScreen',
  'MypageNoticeScreen',
  'MypageNotificationScreen',
  'MypagePartnerFunctionScreen',
  'MypageStudentFunctionScreen',
  'PartnerLandingScreen',
  'PartnerRegistrationScreen',
  'ResearchDetailScreen',
  'SignupScreen',
  'TossOnboardingScreen',
  'VoteDetailScreen',
]

/** The handle that the newest screen of a name was given. */
const handles = new Map<string, AppNavigation>()
/** Who was told that it gets or loses the member's eye, and who heard of the back key. */
const told: string[] = []
/**
 * Draws nothing; it only leaves its handle in `handles` and its events in `told`. A handle stays
 * in the map after its screen is gone, which lets a test use one whose screen has left.
 */
const Screen = ({ name }: { name: string }) => {
  const navigation = useAppNavigation()
  handles.set(name, navigation)
  // The arrow returns the unsubscribe function, which the effect then uses as its cleanup.
  useEffect(() => navigation.onFocus(() => told.push(`${name} shows`)), [navigation, name])
  useEffect(() => navigation.onBlur(() => told.push(`${name} rests`)), [navigation, name])
  // Claims nothing, so that one press can reach several screens and `told` shows which ones
  // listen.
  useBackKey(() => {
    told.push(`${name} hears the back key`)
    return false
  })
  return null
}
/**
 * A screen in a tab finds the key of the stack screen around the tabs, but the focus events of its
 * own tab. So its handle moves the stack screen as a whole, yet hears when its tab shows.
 */
const Tabs = ({ names }: { names: string[] }) => (
  <Tab.Navigator>
    {names.map(name => (
      <Tab.Screen key={name} name={name}>
        {() => <Screen name={name} />}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
)

/** Two screens hold tabs. */
const contents = new Map([
  ['LandingBottomTabNavigator', <Tabs key="landing" names={tabRoutes} />],
  [
    'MypageNotificationScreen',
    <>
      <Screen name="MypageNotificationScreen" />
      <Tabs names={['MypageNotificationEtcScreen', 'MypageNotificationVoteScreen']} />
    </>,
  ],
])

/**
 * Gives every stack screen its route key through `ScreenKeyContext`. Without the key,
 * `useAppNavigation` would return `appNavigation`, and no handle would know its own screen.
 */
const App = () => (
  <NavigationContainer ref={navigationRef}>
    <Stack.Navigator>
      {[...stackScreens, 'LandingBottomTabNavigator'].map(name => (
        <Stack.Screen key={name} name={name}>
          {({ route }) => (
            <ScreenKeyContext key={route.key} value={route.key}>
              {contents.get(name) ?? <Screen name={name} />}
            </ScreenKeyContext>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  </NavigationContainer>
)

/** What lies on the stack, lowest first: a screen with the texts it was given, tabs as the one on show. */
const stack = () =>
  navigationRef.getRootState()!.routes.map(({ name, params, state }) => {
    // Only the landing tabs are named by their open tab. `MypageNotificationScreen` holds tabs as
    // well, but is listed under its own name.
    if (state && name === 'LandingBottomTabNavigator') return state.routes[state.index ?? 0].name
    // Parameters that are objects or undefined are left out: `{ researchId: 'b', sharerId: 's' }`
    // adds "b s", while the state given to `SignupScreen` adds nothing.
    return [name, ...Object.values(params ?? {}).filter(value => typeof value === 'string')].join(' ')
  })

const from = (name: string) => handles.get(name)!

beforeEach(async () => {
  const root = createRoot(document.createElement('div'))
  await act(async () => root.render(<App />))
  // Puts the landing tabs on the stack. Until they are there, `navigateInAppScreen` only stores a
  // destination and opens nothing.
  await act(async () => resetNavigationAfterBootstrap())
  // Forgets what earlier tests recorded, so that a test finds only its own addresses.
  window.tolvane = { ...window.tolvane, seen: {} }
  // Vitest runs a returned function after the test; the tree must go before the next one takes
  // over `navigationRef`.
  return () => act(async () => root.unmount())
})

test('the same vote opens once, another one always anew, and the daily content changes its page in place', async () => {
  // The second "a" equals the top in name and parameters and is dropped; "b" differs and is
  // pushed. SLEEP is pushed, then VOTE only changes the parameters of that screen.
  await act(async () => {
    appNavigation.navigate('VoteDetailScreen', { voteId: 'a' })
    appNavigation.navigate('VoteDetailScreen', { voteId: 'a' })
    appNavigation.navigate('VoteDetailScreen', { voteId: 'b' })
    appNavigation.navigate('HomeDailyContentScreen', { page: 'SLEEP' })
    appNavigation.navigate('HomeDailyContentScreen', { page: 'VOTE' })
  })
  expect(stack()).toEqual([
    'HomeLandingScreen',
    'VoteDetailScreen a',
    'VoteDetailScreen b',
    'HomeDailyContentScreen VOTE',
  ])
})

test('a tab shows in the nearest tabs below; tabs opened by name are fresh ones on top', async () => {
  await act(async () => appNavigation.navigate('StoreLandingScreen', { urlParameter: { page: '1' } }))
  await act(async () => appNavigation.navigate('GuideScreen'))
  // Not a tab name but a stack screen, so it is pushed as a second set of tabs above the guide.
  await act(async () => appNavigation.navigate('LandingBottomTabNavigator'))
  await act(async () => appNavigation.navigate('VoteDetailScreen', { voteId: 'a' }))
  expect(stack()).toEqual(['StoreLandingScreen', 'GuideScreen', 'HomeLandingScreen', 'VoteDetailScreen a'])
  // The upper tabs are the nearest ones. They switch to `MypageLandingScreen`, then the vote above
  // them is popped; the lower tabs still show the store.
  await act(async () => from('VoteDetailScreen').navigate('MypageLandingScreen'))
  expect(stack()).toEqual(['StoreLandingScreen', 'GuideScreen', 'MypageLandingScreen'])
})

test('a screen that has left takes no other with it, yet still opens the next one', async () => {
  await act(async () => appNavigation.navigate('GuideScreen'))
  await act(async () => appNavigation.navigate('VoteDetailScreen', { voteId: 'a' }))
  // Only the first call removes anything. The other two find that the vote's key is no longer on
  // the stack and leave the guide alone.
  await act(async () => {
    const vote = from('VoteDetailScreen')
    vote.goBack()
    vote.goBack()
    vote.pop(2)
  })
  expect(stack()).toEqual(['HomeLandingScreen', 'GuideScreen'])
  // The handle's own screen is gone, so the one on top, the guide, is replaced.
  await act(async () => from('VoteDetailScreen').replace('VoteDetailScreen', { voteId: 'b' }))
  expect(stack()).toEqual(['HomeLandingScreen', 'VoteDetailScreen b'])
  // Popping more than there is stops at the lowest screen, and going back from the home tab finds
  // nothing to do.
  await act(async () => appNavigation.pop(9))
  await act(async () => appNavigation.goBack())
  expect(stack()).toEqual(['HomeLandingScreen'])
})

test('a screen with tabs inside leaves as one, and only what shows hears of the back key', async () => {
  await act(async () => appNavigation.navigate('MypageLandingScreen'))
  await act(async () => appNavigation.navigate('MypageNotificationScreen'))
  await act(async () => navigationRef.dispatch(TabActions.jumpTo('MypageNotificationVoteScreen')))
  told.length = 0
  window.tolvane?.feed?.('back', undefined)
  // Neither the hidden tab beside it nor the landing tabs below hear the press.
  expect(told).toEqual([
    'MypageNotificationVoteScreen hears the back key',
    'MypageNotificationScreen hears the back key',
  ])
  // The handle pops its stack screen. A plain step back could first return to the other tab inside
  // it.
  await act(async () => from('MypageNotificationScreen').goBack())
  expect(stack()).toEqual(['MypageLandingScreen'])
})

test('screens and tabs learn when they show and when they rest', async () => {
  await act(async () => appNavigation.navigate('MypageCreditHistoryScreen'))
  told.length = 0
  await act(async () => appNavigation.navigate('GuideScreen'))
  await act(async () => appNavigation.goBack())
  // Checks that both entries came, not their order or what else was told.
  expect(told).toEqual(
    expect.arrayContaining(['MypageCreditHistoryScreen rests', 'MypageCreditHistoryScreen shows']),
  )
  // Home went to rest when the credit screen opened. Clearing the list makes sure that the entries
  // below come from the steps that follow.
  told.length = 0
  await act(async () => from('MypageCreditHistoryScreen').goBack())
  expect(stack()).toEqual(['HomeLandingScreen'])
  expect(told).toContain('HomeLandingScreen shows')
  await act(async () => appNavigation.navigate('StoreLandingScreen'))
  expect(told).toContain('HomeLandingScreen rests')
})

// Null means that nothing opens on the stack. ONBOARDING works only at the start, VOTE only in the
// running app, and lower case counts as upper case. UPDATE names no place, but opens the store's
// address in the running app.
test.each<[inAppLink: string, atStart: string | null, running: string | null]>([
  ['ONBOARDING', 'HomeOnboardingScreen', null],
  ['holmar', 'HolmarOnboardingScreen', 'HolmarOnboardingScreen'],
  ['TOSS', 'TossOnboardingScreen', 'TossOnboardingScreen'],
  ['credit', 'MypageCreditHistoryScreen', 'MypageCreditHistoryScreen'],
  ['SLEEP', 'HomeDailyContentScreen SLEEP', 'HomeDailyContentScreen SLEEP'],
  ['FORTUNE', 'HomeDailyContentScreen FORTUNE', 'HomeDailyContentScreen FORTUNE'],
  ['VOTE', null, 'HomeDailyContentScreen VOTE'],
  ['EMOTION', 'HomeDailyContentScreen EMOTION', 'HomeDailyContentScreen EMOTION'],
  ['NOTICE', 'MypageNoticeScreen', 'MypageNoticeScreen'],
  ['NOTIFICATION', 'MypageNotificationScreen', 'MypageNotificationScreen'],
  ['STUDENT', 'MypageStudentFunctionScreen', 'MypageStudentFunctionScreen'],
  ['PARTNER', 'PartnerLandingScreen https://p.example', 'PartnerLandingScreen https://p.example'],
  ['PARTNER_FUNCTION', 'MypagePartnerFunctionScreen', 'MypagePartnerFunctionScreen'],
  ['PARTNER_REGISTRATION', 'PartnerRegistrationScreen', 'PartnerRegistrationScreen'],
  ['FEEDBACK', 'FeedbackUploadScreen', 'FeedbackUploadScreen'],
  ['GUIDE', 'GuideScreen', 'GuideScreen'],
  ['UPDATE', null, null],
  ['NEWER_THAN_THIS_APP', null, null],
])(
  'the code %s leads to %s at the start and to %s in the running app',
  async (inAppLink, atStart, running) => {
    // Each row carries the address, though only PARTNER passes it to its screen.
    const destination: Destination = { inAppLink, inAppLinkDetailUrl: 'https://p.example' }
    await act(async () => navigateInAppScreen({ destination }))
    expect(stack()).toEqual(['HomeLandingScreen', ...(running ? [running] : [])])
    expect(window.tolvane?.seen?.openedAddresses?.length).toBe(inAppLink === 'UPDATE' ? 1 : undefined)
    // The reset builds the stack anew, so what the running app opened above doesn't show in the
    // second check.
    await act(async () => resetNavigationAfterBootstrap(destination))
    expect(stack()).toEqual(['HomeLandingScreen', ...(atStart ? [atStart] : [])])
  },
)

const notice = ['MypageNoticeScreen', 'MypageNoticeDetailScreen n']
// At the start all contents are stacked; the running app takes the first. NOTICE with an id opens
// the list by its code, and the same list is then not pushed again. `screen` counts only in the
// running app, and an unknown one falls through to the vote. `storeUrlParameter` is passed over
// because no `bottomNavigation` is given. A detail address that is no web page is dropped, but its
// screen still opens.
test.each<[destination: Destination, atStart: string[], running: string[]]>([
  [
    { noticeId: 'n', researchId: 'r', voteId: 'v' },
    [...notice, 'ResearchDetailScreen r', 'VoteDetailScreen v'],
    notice,
  ],
  [{ inAppLink: 'NOTICE', noticeId: 'n' }, notice, notice],
  [{ screenAfterSignup: true }, ['SignupScreen'], ['SignupScreen']],
  [{ screen: 'GuideScreen', voteId: 'v' }, ['VoteDetailScreen v'], ['GuideScreen']],
  [{ screen: 'NoSuchScreen', voteId: 'v' }, ['VoteDetailScreen v'], ['VoteDetailScreen v']],
  [{ storeUrlParameter: { a: 'b' }, voteId: 'v' }, ['VoteDetailScreen v'], ['VoteDetailScreen v']],
  [
    { screen: 'PartnerLandingScreen', inAppLinkDetailUrl: 'javascript:alert(1)' },
    [],
    ['PartnerLandingScreen'],
  ],
  [{ outerLink: 'https://o.example' }, [], []],
])('%o leads to %j at the start and to %j in the running app', async (destination, atStart, running) => {
  // The row with the unknown screen logs the error it catches.
  vi.spyOn(console, 'log').mockImplementation(() => {})
  // Open beforehand, so that finding it closed shows that following the destination closed it.
  useAppStore.setState({ appModalVisible: true })
  await act(async () => navigateInAppScreen({ destination }))
  // Leaves out the landing tabs, which lie lowest in each case.
  expect(stack().slice(1)).toEqual(running)
  expect(useAppStore.getState().appModalVisible, 'the modal would lie above the screen').toBe(false)
  await act(async () => resetNavigationAfterBootstrap(destination))
  expect(stack().slice(1)).toEqual(atStart)
})

// Parsers of addresses ignore a leading space and a line break inside, so the third one still
// names the script scheme.
test.each([
  ['https://o.example', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['data:text/html,hello', false],
])('a link that leads out to %j opens there: %s', async (outerLink, opens) => {
  navigateInAppScreen({ destination: { outerLink } })
  expect(window.tolvane?.seen?.openedAddresses).toEqual(opens ? [outerLink] : undefined)
})

test('one project never lies on another; what leads to no content opens what its caller named', async () => {
  await act(async () => navigateInAppScreen({ destination: { researchId: 'a' } }))
  // A project is already on top, so "b" replaces "a" where a vote would be pushed.
  await act(async () => navigateInAppScreen({ destination: { researchId: 'b', sharerId: 's' } }))
  expect(stack()).toEqual(['HomeLandingScreen', 'ResearchDetailScreen b s'])
  await act(async () =>
    navigateInAppScreen({ destination: { inAppLink: 'GUIDE' }, onFailure: { screen: 'MypageNoticeScreen' } }),
  )
  // A code doesn't end the search: the guide opens, no other field names content, and so
  // `onFailure` opens above it.
  expect(stack().slice(2)).toEqual(['GuideScreen', 'MypageNoticeScreen'])
})
