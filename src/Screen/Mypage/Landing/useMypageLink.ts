import { useAppNavigation } from '@/Navigation/navigation'
import type { StackRoute, StackRoutes } from '@/Navigation/routes'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'

/** Screens that open without anything given. */
export type PlainScreen = {
  [Name in StackRoute]: Record<string, never> extends StackRoutes[Name] ? Name : never
}[StackRoute]

interface Link {
  screen: PlainScreen
  /** Logged whoever presses. */
  log?: string
  /** Visitors come to the login instead. */
  onlyMembers?: boolean
}

/** What the entries of my page do. */
export const useMypageLink = () => {
  const navigation = useAppNavigation()
  return ({ screen, log, onlyMembers = false }: Link) => {
    if (log) makeFirebaseLogEvent(log)
    const isRefused = onlyMembers && !useUserStore.getState().isLoggedIn()
    navigation.navigateByName(isRefused ? 'AuthLandingScreen' : screen, {})
  }
}
