/*
 * Hands Android's back presses to React Native, which asks the newest handler first and stops at
 * true.
 */
import { BackHandler } from 'react-native'
import type { BackKey } from './contract'

export const backKey: BackKey = {
  onPress: handler => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
    return () => subscription.remove()
  },
  leaveApp: () => BackHandler.exitApp(),
}
