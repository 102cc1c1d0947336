import type { View } from 'react-native'

/** A phone's screen reader goes into an opened list by itself. */
export const lendFocus = (_list: View | null, _onLeave: () => void) => () => {}
