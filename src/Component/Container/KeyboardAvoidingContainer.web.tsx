/*
 * Keeps the keyboard's height in state and pads the content by it, until unmounting ends both
 * subscriptions.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { keyboard } from '@/Device/keyboard'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Keeps its content above the keyboard, which covers a page instead of resizing it. */
export const KeyboardAvoidingContainer = ({ children, style }: Props) => {
  const [covered, setCovered] = useState(0)

  useEffect(() => {
    const subscriptions = [
      keyboard.onShow(({ height }) => setCovered(height)),
      keyboard.onHide(() => setCovered(0)),
    ]
    return () => {
      for (const end of subscriptions) end()
    }
  }, [])

  // The padding comes after `style`, so it replaces a `paddingBottom` given there, but only while
  // the keyboard is up.
  return <View style={[style, covered > 0 && { paddingBottom: covered }]}>{children}</View>
}
