import { Dimensions } from 'react-native'

const { width, height } = Dimensions.get('window')

/** The app's window when it started. */
export const windowSize = { width, height }
