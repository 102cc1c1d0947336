import type { ViewStyle } from 'react-native'

/** As wide as the card. */
export const resultButton: ViewStyle = { alignSelf: 'stretch' }

/** High enough for a finger. */
export const popupButton: ViewStyle = { minHeight: 44 }
