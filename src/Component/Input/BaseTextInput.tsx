import { Platform, StyleSheet } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { BlackTextInput } from './BlackTextInput'
import { type FieldProps, type FieldType, fieldTypeProps } from './fieldProps'

/** A field whose placeholder is slanted. */
export const BaseTextInput = ({ style, props, type }: FieldProps & { type?: FieldType }) => (
  <BlackTextInput
    selectionColor="black"
    placeholderTextColor={themeColors().grey.unselected}
    {...fieldTypeProps(type)}
    style={[styles.field, { fontStyle: props?.value ? 'normal' : 'italic' }, style]}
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
})
