import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContext,
  StackActions,
  TabActions,
} from '@react-navigation/native'
import { createContext, useContext } from 'react'
import type { Unsubscribe } from '@/Device/contract'
import { type Route, type Routes, type StackRoute, type StackRoutes, tabRoutes } from './routes'

type Given<Name extends Route> = undefined extends Routes[Name]
  ? [name: Name, params?: Routes[Name]]
  : [name: Name, params: Routes[Name]]

/** A screen with its parameters, as destinations and resets carry it. */
export type Place = { [Name in Route]: { screen: Name; params?: Routes[Name] } }[Route]

/** The one way to move through the app: screens, listeners, modals and toasts all have such a handle. */
export interface AppNavigation {
  /**
   * A stack screen comes on top, unless the very same one is there already; a tab is shown in the nearest tabs below.
   * `LandingBottomTabNavigator` puts fresh tabs on top.
   */
  navigate<Name extends Route>(...place: Given<Name>): void
  /** For names from outside; throws when no screen is called that. */
  navigateByName(name: string, params?: object): void
  /** In place of the handle's own screen; when that has left, of the one on top. */
  replace<Name extends StackRoute>(...place: Given<Name>): void
  /** Changes parameters of the handle's own screen in place. Does nothing once that screen has left. */
  setParams(params: object): void
  /** Removes the handle's own screen and those right below it, never the lowest. Does nothing once that screen has left. */
  pop(count?: number): void
  /** One step back. Does nothing once the handle's own screen has left. */
  goBack(): void
  canGoBack(): boolean
  /** The last place shows, the others lie below it. */
  reset(places: Place[]): void
  getTopRoute(): { name: string; params?: object } | undefined
  /** The handle's own screen gets or loses the member's eye; outside any screen neither comes. */
  onFocus(listener: () => void): Unsubscribe
  onBlur(listener: () => void): Unsubscribe
}

export const navigationRef = createNavigationContainerRef<StackRoutes>()

const isTab = (name: string) => tabRoutes.some(tab => tab === name)
const sameParams = (one: object = {}, other: object = {}) => JSON.stringify(one) === JSON.stringify(other)

const getStack = () => {
  const stack = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  return stack && { ...stack, top: stack.routes[stack.index] }
}
type Stack = NonNullable<ReturnType<typeof getStack>>

/** Somewhere in the stack, seen or not. */
export const isScreenOpen = (screen: StackRoute) =>
  getStack()?.routes.some(({ name }) => name === screen) ?? false

const dispatch = (stack: Stack, action: NavigationAction) =>
  navigationRef.dispatch({ ...action, target: stack.key })

const openTab = (stack: Stack, name: string, params: object) => {
  const index = stack.routes.findLastIndex(route => route.name === 'LandingBottomTabNavigator')
  const tabsKey = stack.routes[index]?.state?.key
  if (!tabsKey)
    return dispatch(stack, StackActions.popTo('LandingBottomTabNavigator', { screen: name, params }))
  // First the tab, then the way down to it: nothing else shows in between.
  navigationRef.dispatch({ ...TabActions.jumpTo(name, params), target: tabsKey })
  if (index < stack.index) dispatch(stack, StackActions.pop(stack.index - index))
}

const open = (name: string, params?: object) => {
  const stack = getStack()
  if (!stack) return
  if (isTab(name)) return openTab(stack, name, params ?? {})
  if (!stack.routeNames.some(known => known === name)) throw new Error(`No screen is called ${name}`)
  const isOnTop = stack.top.name === name
  if (isOnTop && sameParams(stack.top.params, params)) return
  if (isOnTop && name === 'HomeDailyContentScreen')
    return navigationRef.dispatch({ ...CommonActions.setParams(params ?? {}), source: stack.top.key })
  dispatch(stack, StackActions.push(name, params))
}

type FocusEvents = {
  addListener(event: 'focus' | 'blur', listener: () => void): Unsubscribe
}

const createNavigation = (ownKey?: string, events?: FocusEvents): AppNavigation => {
  const hasLeft = (stack: Stack) => ownKey !== undefined && !stack.routes.some(({ key }) => key === ownKey)
  const pop = (count = 1) => {
    const stack = getStack()
    if (!stack || hasLeft(stack) || count < 1) return
    const source = ownKey ?? stack.top.key
    if (source !== stack.routes[0].key) dispatch(stack, { ...StackActions.pop(count), source })
  }

  return {
    navigate: (...[name, params]) => open(name, params),
    navigateByName: open,
    replace: (...[name, params]) => {
      const stack = getStack()
      if (!stack) return
      const source = ownKey && !hasLeft(stack) ? ownKey : stack.top.key
      dispatch(stack, { ...StackActions.replace(name, params), source })
    },
    setParams: params => {
      const stack = getStack()
      if (!stack || hasLeft(stack)) return
      navigationRef.dispatch({ ...CommonActions.setParams(params), source: ownKey ?? stack.top.key })
    },
    pop,
    goBack: () => {
      const stack = getStack()
      if (!stack || hasLeft(stack)) return
      // Only the landing tabs go back among themselves: any other screen leaves with the tabs inside it.
      const isTabs = ownKey === stack.top.key && stack.top.name === 'LandingBottomTabNavigator'
      if (ownKey && !isTabs) pop()
      else if (navigationRef.canGoBack()) navigationRef.goBack()
    },
    canGoBack: () => navigationRef.isReady() && navigationRef.canGoBack(),
    reset: places => {
      const stack = getStack()
      if (!stack) return
      const routes = places.map(({ screen, params }) => ({ name: screen, params }))
      dispatch(stack, CommonActions.reset({ index: routes.length - 1, routes }))
    },
    getTopRoute: () => getStack()?.top,
    onFocus: listener => events?.addListener('focus', listener) ?? (() => {}),
    onBlur: listener => events?.addListener('blur', listener) ?? (() => {}),
  }
}

/** The app's own handle, for whatever belongs to no screen. */
export const appNavigation = createNavigation()

/** The stack gives every screen its key here; what lies inside a tab belongs to the tabs' own. */
export const ScreenKeyContext = createContext<string | undefined>(undefined)

/** The handle of the screen around a component; outside any screen the app's own. */
export const useAppNavigation = (): AppNavigation => {
  const key = useContext(ScreenKeyContext)
  const events = useContext(NavigationContext)
  return key ? createNavigation(key, events) : appNavigation
}
