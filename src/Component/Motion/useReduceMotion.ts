/*
 * Keeps one copy of the phone's setting for the whole app. It is asked for once on load and then
 * follows the change event; each new value is stored before the subscribed components are told to
 * read it.
 */
import { useSyncExternalStore } from 'react'
import { AccessibilityInfo } from 'react-native'

let isReduced = false
const listeners = new Set<() => void>()

const take = (value: boolean) => {
  isReduced = value
  for (const listener of listeners) listener()
}
// Until the answer comes, or if the question fails, the value stays false and motion is shown.
AccessibilityInfo.isReduceMotionEnabled().then(take, () => {})
AccessibilityInfo.addEventListener('reduceMotionChanged', take)

const follow = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Whether the member has asked the phone for less motion. */
export const useReduceMotion = () => useSyncExternalStore(follow, () => isReduced)
