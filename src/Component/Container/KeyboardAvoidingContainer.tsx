import type { ReactNode } from 'react'
import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Keeps its content above the keyboard. */
export const KeyboardAvoidingContainer = ({ children, style }: Props) => (
  <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={style}>
    {children}
  </KeyboardAvoidingView>
)
