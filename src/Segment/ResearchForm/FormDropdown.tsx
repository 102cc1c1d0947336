import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { BorderlessDropdown } from '@/Component/Dropdown'
import type { DropdownOption } from '@/Component/Dropdown/CustomDropdown'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { lockedLook } from './lockedLook'

interface Props<Option extends DropdownOption> {
  /** What a screen reader says before the text. */
  label: string
  data: readonly Option[]
  /** The name of the present value, or what stands in its place while there is none. */
  text: string
  isChosen: boolean
  editable?: boolean
  onSelect: (option: Option) => void
  style?: StyleProp<ViewStyle>
}

/** The dropdown of the project forms. It always names the present value of the form. */
export const FormDropdown = <Option extends DropdownOption>({
  label,
  data,
  text,
  isChosen,
  editable = true,
  onSelect,
  style,
}: Props<Option>) => {
  const look = !editable ? lockedLook : isChosen ? looks.chosen : looks.open
  return (
    <View style={style}>
      <BorderlessDropdown
        data={data}
        onSelect={onSelect}
        buttonStyle={{
          ...styles.button,
          backgroundColor: look.backgroundColor,
          borderColor: look.borderColor,
        }}
        buttonTextStyle={{ ...styles.text, color: look.color }}
        dropdownStyle={styles.list}
        props={{ defaultButtonText: text, disabled: !editable, accessibilityLabel: label }}
      />
    </View>
  )
}

const { grey, blue } = themeColors()
const looks = {
  chosen: { backgroundColor: blue.mild, borderColor: blue.main, color: grey.black },
  open: { backgroundColor: grey.inactive, borderColor: grey.inactive, color: grey.mild },
}
const styles = StyleSheet.create({
  button: { minHeight: moderateScale(44), paddingHorizontal: moderateScale(12), borderWidth: 1 },
  text: { ...font.medium, marginLeft: 0 },
  list: { paddingHorizontal: moderateScale(4) },
})
