/*
 * Draws a field with rounded corners whose border turns blue with the focus, with spell checking
 * off unless `props` turns it on.
 */
import { StyleSheet } from 'react-native'
import { themeColors, themeSizes } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import type { FieldProps } from './fieldProps'
import { useFocus } from './useFocus'

/**
 * `style` adds to the look below, but a `style` inside `props` replaces it, focus colour included.
 */
export const RoundTextInput = ({ style, props }: FieldProps) => {
  const [focused, handlers] = useFocus()
  return (
    <BlackTextInput
      spellCheck={false}
      {...handlers}
      style={[styles.field, { borderColor: focused ? '#8BBFF5' : '#CCCCCC' }, style]}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    padding: moderateScale(12),
    borderWidth: 1,
    borderRadius: 10,
    fontSize: themeSizes.header3,
    color: themeColors().grey.black,
  },
})
