import { useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type View,
  type ViewStyle,
} from 'react-native'
import { usePopups } from '@/Component/Menu/PopupHost'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { DropdownChevronIcon } from './DropdownChevronIcon'
import { DropdownList } from './DropdownList'

export interface DropdownOption {
  value: string | number
  displayName: string
}

export interface DropdownStyles {
  buttonStyle?: StyleProp<ViewStyle>
  buttonTextStyle?: StyleProp<TextStyle>
  dropdownStyle?: StyleProp<ViewStyle>
  rowStyle?: StyleProp<ViewStyle>
  rowTextStyle?: StyleProp<TextStyle>
}

interface DropdownSettings<Option extends DropdownOption> extends DropdownStyles {
  /** The button's text before a choice: a placeholder, or the current value as text. */
  defaultButtonText?: string
  /** The option that counts as chosen at first. */
  defaultValue?: Option
  disabled?: boolean
  /** What a screen reader says before the button's text. */
  accessibilityLabel?: string
}

export interface DropdownProps<Option extends DropdownOption> {
  data: readonly Option[]
  onSelect: (option: Option, index: number) => void
  props?: DropdownSettings<Option>
}

interface Props<Option extends DropdownOption> extends DropdownProps<Option> {
  /** The button's text for a chosen option. */
  buttonText?: (option: Option) => string
  hideIcon?: boolean
}

/** A button that shows the choice and opens the list of options. What is chosen is its owner's to keep. */
export const CustomDropdown = <Option extends DropdownOption>({
  data,
  onSelect,
  buttonText = option => option.displayName,
  hideIcon = false,
  props: {
    defaultButtonText,
    defaultValue,
    disabled = false,
    accessibilityLabel,
    buttonStyle,
    buttonTextStyle,
    ...listStyles
  } = {},
}: Props<Option>) => {
  const button = useRef<View>(null)
  const { openPopup, closePopup } = usePopups()

  // The last choice shows until the owner says something new, such as the placeholder after a reset.
  const [chosen, setChosen] = useState(defaultValue)
  const [said, setSaid] = useState({ defaultButtonText, value: defaultValue?.value })
  if (said.defaultButtonText !== defaultButtonText || said.value !== defaultValue?.value) {
    setSaid({ defaultButtonText, value: defaultValue?.value })
    setChosen(defaultValue)
  }
  const text = chosen ? buttonText(chosen) : defaultButtonText

  const open = () => {
    openPopup({
      trigger: button.current,
      isBelow: true,
      draw: ({ trigger }) => (
        <DropdownList
          {...listStyles}
          data={data}
          width={trigger.width}
          isShown={option =>
            chosen ? option.value === chosen.value : option.displayName === defaultButtonText
          }
          onSelect={(option, index) => {
            closePopup()
            setChosen(option)
            onSelect(option, index)
          }}
        />
      ),
    })
  }

  return (
    <TouchableOpacity
      ref={button}
      role="button"
      aria-label={accessibilityLabel && `${accessibilityLabel} ${text ?? ''}`}
      disabled={disabled}
      activeOpacity={0.8}
      onPress={open}
      style={[styles.button, buttonStyle]}
    >
      <Text style={[styles.text, buttonTextStyle]}>{text}</Text>
      {!hideIcon && <DropdownChevronIcon style={styles.chevron} />}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', minHeight: moderateScale(36) },
  text: { flex: 1, ...font.regular, color: '#000000' },
  chevron: { marginHorizontal: moderateScale(5) },
})
