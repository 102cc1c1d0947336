/*
 * Provides two label rows for form fields: a plain header that may be tapped and may carry
 * something on its right, and a switch that shows a check circle there. Both draw their text
 * through `Label`, so the required mark looks alike. Neither remembers anything; the switch shows
 * the `checked` it is given and leaves the change to its caller.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { CircleCheckBox } from '@/Component/Choice'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  text: string
  required?: boolean
  /** Makes the whole row a touch target. */
  onPress?: () => void
  RightComponent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/**
 * The mark is nested in the same text element, so it wraps with the last word and doesn't become a
 * separate item of the row.
 */
const Label = ({ text, required, nested }: Pick<SwitchProps, 'text' | 'required' | 'nested'>) => (
  <Text lineBreakStrategyIOS="hangul-word" style={[styles.label, nested && styles.nestedLabel]}>
    {text}
    {required && <Text style={styles.mark}> *</Text>}
  </Text>
)

/** The label above each field of a project's forms. */
export const ResearchInputHeader = ({ text, required = false, onPress, RightComponent, style }: Props) => {
  const content = (
    <>
      <Label text={text} required={required} />
      {RightComponent}
    </>
  )
  // Without a handler the row is a plain view, so it isn't announced as a button. With one, the
  // wrapper arrow keeps the touch event from reaching a handler that takes no arguments.
  if (!onPress) return <View style={[styles.row, style]}>{content}</View>
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={() => onPress()} style={[styles.row, style]}>
      {content}
    </TouchableOpacity>
  )
}

interface SwitchProps extends Pick<Props, 'text' | 'required' | 'style'> {
  /** Stands inside what another switch has opened. */
  nested?: boolean
  checked: boolean
  /**
   * Blocks taps and fades the row, while the circle still shows whether it is checked.
   */
  disabled?: boolean
  onPress: () => void
}

/** A label that opens what stands below it. */
export const SwitchHeader = ({ text, required, nested, checked, disabled, onPress, style }: SwitchProps) => (
  <TouchableOpacity
    role="checkbox"
    aria-checked={checked}
    aria-label={text}
    activeOpacity={0.8}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.row, disabled && styles.locked, style]}
  >
    <Label text={text} required={required} nested={nested} />
    <CircleCheckBox size={moderateScale(22)} active={checked} activeColor={blue.main} />
  </TouchableOpacity>
)

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: moderateScale(12),
  },
  label: { flexShrink: 1, ...font.bold, fontSize: moderateScale(16), color: grey.black },
  nestedLabel: { fontSize: moderateScale(14), color: grey.main },
  mark: { fontSize: moderateScale(13), color: blue.text },
  locked: { opacity: 0.6 },
})
