import type { RefObject } from 'react'
import type { ScrollView } from 'react-native'

/** Phones have no mouse. */
export const followMouse = (_list: ScrollView | null, _isHeld: RefObject<boolean>) => () => {}
