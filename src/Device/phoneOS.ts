import { Platform } from 'react-native'
import type { PhoneOS } from './contract'

export const getPhoneOS = (): PhoneOS => (Platform.OS === 'ios' ? 'ios' : 'android')
