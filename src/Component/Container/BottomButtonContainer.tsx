/*
 * Lays its children out in a full-width row and follows the keyboard for as long as it is mounted.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { growingHeight } from '@/Component/Theme/growingHeight'
import { keyboard } from '@/Device/keyboard'
import { moderateScale } from '@/Helper/scale'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The row of a screen's bottom buttons. It is gone while the keyboard is up. */
export const BottomButtonContainer = ({ children, style }: Props) => {
  const [keyboardShown, setKeyboardShown] = useState(false)

  // Subscribes once. Each subscription is a function that ends it, and both are called on unmount.
  useEffect(() => {
    const subscriptions = [
      keyboard.onShow(() => setKeyboardShown(true)),
      keyboard.onHide(() => setKeyboardShown(false)),
    ]
    return () => {
      for (const end of subscriptions) end()
    }
  }, [])

  // Must stay below the hooks, which React needs in the same order on every render. The children
  // unmount here and lose their state.
  if (keyboardShown) return null
  return <View style={[styles.row, growingHeight(moderateScale(60), style), style]}>{children}</View>
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', width: '100%' },
})
