import type { Ref } from 'react'
import { type ColorValue, Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

/** Android paints the colour itself behind selected letters, and they would be lost on it. */
const selectionColors = (color?: ColorValue): TextInputProps =>
  Platform.OS === 'android' && typeof color === 'string' && /^#\w{6}$/.test(color)
    ? { selectionColor: `${color}40`, cursorColor: color, selectionHandleColor: color }
    : { selectionColor: color }

/** The plain text field on which all others stand. */
export const BlackTextInput = ({
  style,
  selectionColor,
  ...props
}: TextInputProps & { ref?: Ref<TextInput> }) => (
  <TextInput
    placeholderTextColor={themeColors().grey.unselected}
    underlineColorAndroid="transparent"
    {...selectionColors(selectionColor)}
    {...props}
    style={[styles.field, style]}
  />
)

const styles = StyleSheet.create({
  // The fields built on this one show the focus with a line of their own, not with the browser's frame.
  field: { ...font.regular, color: '#000000', outlineStyle: 'solid', outlineWidth: 0 },
})
