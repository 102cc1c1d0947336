/*
 * Turns React Native's keyboard events into plain listeners, each with a function that ends it.
 */
import { Keyboard, Platform } from 'react-native'
import type { KeyboardEvents } from './contract'

/**
 * Android sends no `Will` events, so there the listeners hear of the keyboard only once it has
 * moved.
 */
const [shown, hidden] =
  Platform.OS === 'ios'
    ? (['keyboardWillShow', 'keyboardWillHide'] as const)
    : (['keyboardDidShow', 'keyboardDidHide'] as const)

export const keyboard: KeyboardEvents = {
  onShow: listener => {
    const subscription = Keyboard.addListener(shown, event =>
      listener({ height: event.endCoordinates.height }),
    )
    return () => subscription.remove()
  },
  onHide: listener => {
    const subscription = Keyboard.addListener(hidden, listener)
    return () => subscription.remove()
  },
  dismiss: () => Keyboard.dismiss(),
}
