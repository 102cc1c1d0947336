import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** For a window, which begins at the top of the screen; everything else begins below the phone's own bar. */
  fillsScreen?: boolean
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingContainer = ({ children, style, fillsScreen = false }: Props) => {
  const { top } = useSafeAreaInsets()
  return (
    <KeyboardAvoidingView
      behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
      // It measures from the top of what lies around it, the keyboard from the top of the screen.
      keyboardVerticalOffset={fillsScreen ? 0 : top}
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  )
}
