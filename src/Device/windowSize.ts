import { Dimensions, useWindowDimensions } from 'react-native'

/** The app's window as it is now. */
export const getWindowSize = () => {
  const { width, height } = Dimensions.get('window')
  return { width, height }
}

/** The window's width, also after the phone was folded. */
export const useWindowWidth = () => useWindowDimensions().width

/** The app's window when it started. */
export const windowSize = getWindowSize()
