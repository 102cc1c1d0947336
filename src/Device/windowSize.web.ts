import { useWindowDimensions } from 'react-native'

/** As wide as the page's column may get: see `public/index.html`. */
const WIDEST = 430

/** The app's column as it is now. */
export const getWindowSize = () => ({
  width: Math.min(window.innerWidth, WIDEST),
  height: window.innerHeight,
})

/** The column's width, also after the window was narrowed. */
export const useWindowWidth = () => Math.min(useWindowDimensions().width, WIDEST)

/** The app's column when the page opened. */
export const windowSize = getWindowSize()
