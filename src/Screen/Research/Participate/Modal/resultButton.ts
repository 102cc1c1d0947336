import type { ViewStyle } from 'react-native'

/** As wide as the card. */
export const resultButton: ViewStyle = { alignSelf: 'stretch' }
