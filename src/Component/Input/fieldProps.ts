import type { StyleProp, TextInputProps, TextStyle } from 'react-native'

export interface FieldProps {
  style?: StyleProp<TextStyle>
  /** Settings of the platform's text field; they win over the member's own. */
  props?: TextInputProps
}

/** "PASSWORD" hides what is typed and lets the system fill it in. */
export type FieldType = 'PASSWORD' | 'PLAIN'

export const fieldTypeProps = (type?: FieldType): TextInputProps =>
  type === 'PASSWORD'
    ? { secureTextEntry: true, textContentType: 'password', autoComplete: 'current-password' }
    : {}
