/*
 * Puts a border around `BaseTextInput` and colours it by focus or by `active`. The active colour
 * also serves as the selection colour, so both change together.
 */
import { Platform, StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { BaseTextInput } from './BaseTextInput'
import type { FieldProps, FieldType } from './fieldProps'
import { useFocus } from './useFocus'

interface Props extends FieldProps {
  type?: FieldType
  /** Keeps the active colour without the focus. */
  active?: boolean
  activeBorderColor?: string
  inactiveBorderColor?: string
}

export const BorderedTextInput = ({
  style,
  props,
  type,
  active = false,
  activeBorderColor = themeColors().blue.main,
  inactiveBorderColor = '#CCCCCC',
}: Props) => {
  // The handlers travel inside `props`, since `BaseTextInput` takes no others. There they also
  // come after its black selection colour and override it; the caller's own `props` still win over
  // both.
  const [focused, handlers] = useFocus()
  return (
    <BaseTextInput
      type={type}
      style={[
        styles.field,
        { borderColor: focused || active ? activeBorderColor : inactiveBorderColor },
        style,
      ]}
      props={{ selectionColor: activeBorderColor, ...handlers, ...props }}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    paddingVertical: Platform.OS === 'android' ? 8 : 12,
    borderWidth: 1,
    borderRadius: 10,
    fontSize: moderateScale(13),
  },
})
