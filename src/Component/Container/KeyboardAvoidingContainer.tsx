import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingContainer = ({ children, style }: Props) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
    // It measures from the top of the safe area, the keyboard from the top of the screen.
    keyboardVerticalOffset={useSafeAreaInsets().top}
    style={style}
  >
    {children}
  </KeyboardAvoidingView>
)
