import type { Ref } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

/** The plain text field on which all others stand. */
export const BlackTextInput = ({ style, ...props }: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    placeholderTextColor={themeColors().grey.unselected}
    underlineColorAndroid="transparent"
    {...props}
    style={[styles.field, style]}
  />
)

const styles = StyleSheet.create({
  // The fields built on this one show the focus with a line of their own, not with the browser's frame.
  field: { ...font.regular, color: '#000000', outlineStyle: 'solid', outlineWidth: 0 },
})
