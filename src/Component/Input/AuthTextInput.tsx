/*
 * Lays a purple border and a fixed height over `BlackTextInput`, and pairs it with a bold label.
 * `props` is spread last, so a `style` inside it replaces the whole look, while the separate
 * `style` only adds to it.
 */
import type { Ref } from 'react'
import { StyleSheet, type TextInput } from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors, themeSizes } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { BlackTextInput } from './BlackTextInput'
import type { FieldProps } from './fieldProps'

/** The field of the account screens. */
export const AuthTextInput = ({ ref, style, props }: FieldProps & { ref?: Ref<TextInput> }) => (
  <BlackTextInput ref={ref} spellCheck={false} style={[styles.field, style]} {...props} />
)

/** The label above a field of the account screens. */
export const AuthTextInputName = ({ name }: { name: string }) => <H4 style={styles.name}>{name}</H4>

/**
 * Read once when the module loads, so the styles keep these colours from then on.
 */
const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  field: {
    height: moderateScale(40),
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(12),
    borderWidth: 1,
    borderColor: purple.text,
    borderRadius: 10,
    fontSize: themeSizes.header3,
    color: grey.black,
  },
  name: { marginBottom: moderateScale(6), ...font.bold },
})
