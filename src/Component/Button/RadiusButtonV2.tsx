/*
 * Draws a button with an optional icon before its label, in the shared looks or in black. The look
 * is settled first, from colour, priority and the busy state, and the label's colour then follows
 * from it and from `hollow`. While loading, the spinner comes in after the label and the icon
 * goes.
 */
import type { ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { growingHeight } from '@/Component/Theme/growingHeight'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonArea } from './ButtonArea'
import { ButtonSpinner } from './ButtonSpinner'
import { type ButtonColor, type ButtonLook, type ButtonPriority, busyLook, buttonLooks } from './values'

const { grey } = themeColors()

/**
 * Adds a colour that only this button offers. Every priority is optional in this type, so a lookup
 * can come back undefined and needs a fallback.
 */
const looks: Record<ButtonColor | 'BLACK', Partial<Record<ButtonPriority, ButtonLook>>> = {
  ...buttonLooks,
  BLACK: { PRIMARY: { background: '#333333', label: grey.white } },
}

interface Props {
  color?: ButtonColor | 'BLACK'
  priority?: ButtonPriority
  text?: string
  TextLeftIcon?: ReactNode
  /** Stands in the label's place while loading; an empty text leaves the spinner alone. */
  loadingText?: string
  onPress?: () => void
  hollow?: boolean
  disabled?: boolean
  loading?: boolean
  greyOnDisabled?: boolean
  props?: TouchableOpacityProps
  /**
   * Spread after `props`, so it wins where both set the same thing; both win over the button's own
   * settings.
   */
  touchableOpacityProps?: TouchableOpacityProps
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const RadiusButtonV2 = ({
  color,
  priority,
  text,
  TextLeftIcon,
  loadingText,
  onPress,
  hollow = false,
  disabled = false,
  loading = false,
  greyOnDisabled = true,
  props,
  touchableOpacityProps,
  style,
  textStyle,
}: Props) => {
  const busy = disabled || loading
  // Colour and priority count only as a pair. RED without a priority gives the blue PRIMARY look,
  // and so does BLACK with SECONDARY, whereas `RadiusButtonNew` would stay within the colour.
  const chosen = (color && priority && looks[color]?.[priority]) || buttonLooks.BLUE.PRIMARY
  const isGrey = busy && greyOnDisabled
  const look = isGrey ? busyLook : chosen
  // `??` lets an empty `loadingText` through, where `||` would bring the label back. Screen
  // readers still get `text` then, through the fallback in `accessibilityLabel`.
  const label = loading ? (loadingText ?? text) : text
  // A hollow box is white with its border in the look's background colour, so the label takes that
  // colour too: the white label of BLUE PRIMARY would vanish on it. In the busy look the label
  // keeps its own grey.
  const labelColor = hollow && !isGrey ? look.background : look.label
  return (
    <ButtonArea
      busy={busy}
      loading={loading}
      onPress={() => onPress?.()}
      accessibilityLabel={label || text}
      style={[
        styles.box,
        growingHeight(moderateScale(50), style),
        hollow
          ? { borderWidth: 1, borderColor: look.background, backgroundColor: grey.white }
          : { backgroundColor: look.background },
        style,
      ]}
      {...props}
      {...touchableOpacityProps}
    >
      {!loading && TextLeftIcon}
      {label ? <Text style={[styles.label, { color: labelColor }, textStyle]}>{label}</Text> : null}
      {loading && <ButtonSpinner color={labelColor} gap={label ? 6 : 0} />}
    </ButtonArea>
  )
}

const styles = StyleSheet.create({
  box: { padding: moderateScale(8), borderRadius: 6 },
  label: {
    flexShrink: 1,
    ...font.medium,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(20),
    textAlign: 'center',
  },
})
