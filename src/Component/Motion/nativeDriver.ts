import { Platform } from 'react-native'

/** On phones a movement runs beside the app's own code; the browser has no such driver. */
export const nativeDriver = Platform.OS !== 'web'
