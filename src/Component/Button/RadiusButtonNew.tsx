/*
 * Draws a button in the shared looks, chosen by colour and priority, or in the shared busy look.
 * Being disabled and loading both count as busy, but only loading brings the spinner and the other
 * text. The press handler doesn't check either state itself; both are handed on to `ButtonArea`.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonArea } from './ButtonArea'
import { ButtonSpinner } from './ButtonSpinner'
import { type ButtonColor, type ButtonPriority, busyLook, buttonLooks } from './values'

interface Props {
  color?: ButtonColor
  priority?: ButtonPriority
  text: string
  loadingText?: string
  onPress?: () => void
  disabled?: boolean
  loading?: boolean
  /**
   * Despite the name it also covers loading: false keeps the chosen colours in both states.
   */
  greyOnDisabled?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The full-width button of many modals. */
export const RadiusButtonNew = ({
  color = 'BLUE',
  priority = 'PRIMARY',
  text,
  loadingText,
  onPress,
  disabled = false,
  loading = false,
  greyOnDisabled = true,
  style,
  textStyle,
}: Props) => {
  const busy = disabled || loading
  // A priority that the colour lacks falls back to that colour's PRIMARY: RED with TERNARY gives
  // white on `red.warning`.
  const look =
    busy && greyOnDisabled ? busyLook : (buttonLooks[color][priority] ?? buttonLooks[color].PRIMARY)
  return (
    <ButtonArea
      busy={busy}
      loading={loading}
      onPress={() => onPress?.()}
      style={[styles.box, { backgroundColor: look.background }, style]}
    >
      <H3 style={[styles.label, { color: look.label }, textStyle]}>{(loading && loadingText) || text}</H3>
      {loading && <ButtonSpinner color={look.label} />}
    </ButtonArea>
  )
}

const styles = StyleSheet.create({
  box: {
    width: '100%',
    padding: moderateScale(8),
    paddingVertical: moderateScale(16),
    borderRadius: 6,
  },
  label: { flexShrink: 1, ...font.medium, textAlign: 'center' },
})
