/*
 * Draws a boxed field whose border turns from grey to black with the focus; a setting in `props`
 * beats the length limit, the type and the style.
 */
import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import { type FieldProps, type FieldType, fieldTypeProps } from './fieldProps'
import { useFocus } from './useFocus'

export const BlackBorderTextInput = ({ type = 'PLAIN', style, props }: FieldProps & { type?: FieldType }) => {
  // An `onFocus` or `onBlur` in `props` replaces the handler here, and the border misses that
  // change.
  const [focused, handlers] = useFocus()
  return (
    <BlackTextInput
      maxLength={100}
      {...fieldTypeProps(type)}
      {...handlers}
      style={[styles.field, { borderColor: focused ? 'black' : 'grey' }, style]}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderRadius: 8,
    fontSize: moderateScale(13),
  },
})
