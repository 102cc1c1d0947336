/**
 * In the browser, flows and the console play the phone and the outside parties through `window.tolvane`.
 * What is set there before the app's code loads counts as there from the start:
 * `window.tolvane = { phoneOS: 'ios', initialAddress: '…' }`; later `window.tolvane.feed('address', '…')`.
 */
import type {
  DeepLink,
  InstallData,
  PermissionAnswer,
  PhoneOS,
  PushMessage,
  Texts,
  Unsubscribe,
} from './contract'

/** What is asked for; each may be left out. */
export interface OutsideAnswers {
  phoneOS?: PhoneOS
  initialMessage?: PushMessage
  initialAddress?: string
  initialNotification?: { data: Texts }
  installData?: InstallData | 'failure' | 'silence'
  deferredLink?: DeepLink
  notificationPermission?: PermissionAnswer
  microphonePermission?: PermissionAnswer
  exactAlarms?: boolean
  advertisingLimited?: boolean
  pushToken?: string | 'failure'
}

/** What happens to the app. */
export interface OutsideEvents {
  foregroundMessage: PushMessage
  openedMessage: PushMessage
  notificationPress: Texts
  backgroundNotificationPress: Texts
  address: string
  installData: InstallData
  deepLink: DeepLink
  keyboard: { height: number }
  back: undefined
}

type Listener<Name extends keyof OutsideEvents> = (event: OutsideEvents[Name]) => void
type Feed = <Name extends keyof OutsideEvents>(name: Name, event: OutsideEvents[Name]) => void

declare global {
  interface Window {
    tolvane?: OutsideAnswers & { feed?: Feed; seen?: Record<string, unknown[]> }
  }
}

const listeners = new Map<string, Set<(event: never) => void>>()

const outside = () => {
  window.tolvane ??= {}
  window.tolvane.feed ??= (name, event) => {
    for (const listener of [...(listeners.get(name) ?? [])]) (listener as Listener<typeof name>)(event)
  }
  return window.tolvane
}
outside()

export const answerFromOutside = <Name extends keyof OutsideAnswers>(name: Name) => outside()[name]

export const onOutsideEvent = <Name extends keyof OutsideEvents>(
  name: Name,
  listener: Listener<Name>,
): Unsubscribe => {
  const all = listeners.get(name) ?? new Set()
  listeners.set(name, all)
  all.add(listener)
  return () => all.delete(listener)
}

/** Keeps the last things that the app told an outside party, so that flows can ask for them. */
export const rememberForOutside = (party: string, what: unknown) => {
  const { seen = {} } = outside()
  outside().seen = { ...seen, [party]: [...(seen[party] ?? []).slice(-199), what] }
}
