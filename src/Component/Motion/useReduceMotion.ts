import { useEffect, useState } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Whether the member has asked the phone for less motion. */
export const useReduceMotion = () => {
  const [isReduced, setReduced] = useState(false)
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then(setReduced, () => {})
    const following = AccessibilityInfo.addEventListener('reduceMotionChanged', setReduced)
    return () => following.remove()
  }, [])
  return isReduced
}
