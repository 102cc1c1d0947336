import { StyleSheet } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { getLeadingNumber } from '@/Helper/text'
import { font } from '@/Resource/font'
import { lockedLook } from '../lockedLook'

interface Props {
  label: string
  value: number
  setValue: (value: number) => void
  maxLength: number
  active: boolean
  editable?: boolean
}

/** A whole number, read from the digits with which the text begins. */
export const NumberField = ({ label, value, setValue, maxLength, active, editable = true }: Props) => (
  <BorderedTextInput
    active={active}
    style={[styles.field, !editable && lockedLook]}
    props={{
      accessibilityLabel: label,
      keyboardType: 'number-pad',
      maxLength,
      editable,
      placeholder: '0',
      placeholderTextColor: themeColors().grey.mild,
      // The caret would stand before a 0, and what is typed there would count ten times.
      value: value === 0 ? '' : `${value}`,
      onChangeText: text => setValue(getLeadingNumber(text)),
    }}
  />
)

const styles = StyleSheet.create({
  field: {
    width: moderateScale(96),
    textAlign: 'center',
    fontStyle: 'normal',
    ...font.medium,
    color: themeColors().grey.black,
  },
})
