import { Platform, StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import { type FieldProps, type FieldType, fieldTypeProps } from './fieldProps'

/** A field whose placeholder is slanted in the browser. */
export const BaseTextInput = ({ style, props, type }: FieldProps & { type?: FieldType }) => (
  <BlackTextInput
    selectionColor="#000000"
    placeholderTextColor={themeColors().grey.unselected}
    {...fieldTypeProps(type)}
    style={[styles.field, !props?.value && styles.placeholder, style]}
    {...props}
  />
)

const styles = StyleSheet.create({
  field: {
    paddingVertical: Platform.OS === 'android' ? 4 : 8,
    paddingHorizontal: moderateScale(12),
    fontSize: moderateScale(13),
    color: 'black',
  },
  // The typeface has no slanted letters: a phone would take another one.
  placeholder: Platform.OS === 'web' ? { fontStyle: 'italic' } : {},
})
