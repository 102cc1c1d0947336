import { Platform } from 'react-native'
import type { PhoneOS } from './contract'

export const getPhoneOS = (): PhoneOS => (Platform.OS === 'ios' ? 'ios' : 'android')

/** What the app's own version and its store go by. */
export const getPlatform: () => PhoneOS | 'browser' = getPhoneOS
