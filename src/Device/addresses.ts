/*
 * Passes addresses between the app and the phone through React Native's `Linking`.
 */
import { Linking } from 'react-native'
import type { Addresses } from './contract'

export const addresses: Addresses = {
  getInitialUrl: () => Linking.getInitialURL(),
  onUrl: listener => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
    return () => subscription.remove()
  },
  canOpen: address => Linking.canOpenURL(address),
  // An address that can't be opened is passed over without an error.
  open: async address => {
    await Linking.openURL(address).catch(() => {})
  },
}
