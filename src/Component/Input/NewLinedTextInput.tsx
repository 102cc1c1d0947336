/*
 * Gives `BaseTextInput` a line below that takes the active colour on focus or while `active` is
 * set.
 */
import { themeColors } from '@/Component/Theme/theme'
import { BaseTextInput } from './BaseTextInput'
import type { FieldProps, FieldType } from './fieldProps'
import { useFocus } from './useFocus'

interface Props extends FieldProps {
  type?: FieldType
  /** Keeps the active colour without the focus. */
  active?: boolean
  activeBorderColor?: string
}

export const NewLinedTextInput = ({
  style,
  props,
  type,
  active = false,
  activeBorderColor = themeColors().purple.main,
}: Props) => {
  // Merged ahead of the caller's `props`: an `onFocus` given there replaces this one, and the line
  // no longer follows the focus.
  const [focused, handlers] = useFocus()
  const borderBottomColor = active || focused ? activeBorderColor : '#999999'
  return (
    <BaseTextInput
      type={type}
      style={[{ borderBottomWidth: 1.5, borderBottomColor }, style]}
      props={{ ...handlers, ...props }}
    />
  )
}
