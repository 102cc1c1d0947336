/*
 * Draws a field with only a line below it, black while focused and grey otherwise, as `useFocus`
 * reports.
 */
import { StyleSheet } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import type { FieldProps } from './fieldProps'
import { useFocus } from './useFocus'

/**
 * `props` comes last: focus handlers in it would take the place of those that colour the line.
 */
export const BlackLinedTextInput = ({ style, props }: FieldProps) => {
  const [focused, handlers] = useFocus()
  return (
    <BlackTextInput
      {...handlers}
      style={[styles.field, { borderBottomColor: focused ? 'black' : 'grey' }, style]}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    paddingVertical: moderateScale(2),
    borderBottomWidth: 1,
    fontSize: moderateScale(10),
    lineHeight: 12,
  },
})
