/*
 * Draws a button in one of four purple variants, around a text or an element of the caller's. The
 * look is settled first: being disabled or loading replaces the variant, with no way to opt out.
 * Left icon, label and spinner are centred together in a middle part that grows, and the right
 * icon follows outside it. The two bags of touch settings are spread last, `touchableOpacityProps`
 * over `props`, and both over what the button sets itself.
 */
import type { ReactElement, ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native'
import { growingHeight } from '@/Component/Theme/growingHeight'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonArea } from './ButtonArea'
import { ButtonSpinner } from './ButtonSpinner'
import { type ButtonLook, type ButtonVariant, busyLook } from './values'

const { grey, purple } = themeColors()

/**
 * Each look names a border because the box has one of width 1 in every variant, which keeps their
 * sizes equal. Only HOLLOW gives it a colour other than the background, so only there does it
 * show.
 */
const looks: Record<ButtonVariant, ButtonLook & { border: string }> = {
  SOLID: { background: purple.main, label: grey.white, border: purple.main },
  LIGHT: { background: grey.white, label: purple.main, border: grey.white },
  HOLLOW: { background: grey.white, label: purple.main, border: purple.pastel },
  INVERTED: { background: '#F7F6FF', label: purple.main, border: '#F7F6FF' },
}
/**
 * The shared busy look has no border colour, so its background stands in and the border blends
 * with the box.
 */
const waitingLook = { ...busyLook, border: busyLook.background }

interface Props {
  color?: 'PURPLE'
  variant?: ButtonVariant
  text?: string
  /** Stands in the label's place: a text takes the label's style, an element stays as it is. */
  TextComponent?: string | ReactElement
  /**
   * Stays while the button loads, unlike the icon of `RadiusButtonV2`.
   */
  TextLeftIcon?: ReactNode
  TextRightIcon?: ReactNode
  /**
   * Used only when the label is a text; an element stays in place with the spinner after it. An
   * empty string clears the visible label, while screen readers still get the label itself.
   */
  loadingText?: string
  onPress?: () => void
  /**
   * Withheld while the button is disabled or loading, by handing on undefined in its place.
   */
  onLongPress?: () => void
  disabled?: boolean
  loading?: boolean
  props?: TouchableOpacityProps
  touchableOpacityProps?: TouchableOpacityProps
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** The newest button. */
export const RadiusButtonV3 = ({
  color = 'PURPLE',
  variant = 'SOLID',
  text,
  TextComponent,
  TextLeftIcon,
  TextRightIcon,
  loadingText,
  onPress,
  onLongPress,
  disabled = false,
  loading = false,
  props,
  touchableOpacityProps,
  style,
  textStyle,
}: Props) => {
  const busy = disabled || loading
  // A null or unknown `variant` finds no entry and ends up as SOLID; undefined gets there through
  // the default.
  const look = busy ? waitingLook : (color === 'PURPLE' && looks[variant]) || looks.SOLID
  // An empty `TextComponent` still wins over `text`, since `??` passes over only null and
  // undefined.
  const label = TextComponent ?? text
  return (
    <ButtonArea
      busy={busy}
      loading={loading}
      onPress={() => onPress?.()}
      accessibilityLabel={typeof label === 'object' ? undefined : (loading && loadingText) || label}
      onLongPress={busy ? undefined : onLongPress}
      style={[
        styles.box,
        growingHeight(moderateScale(36), style),
        { backgroundColor: look.background, borderColor: look.border },
        style,
      ]}
      {...props}
      {...touchableOpacityProps}
    >
      <View style={styles.middle}>
        {TextLeftIcon && <View style={styles.leftIcon}>{TextLeftIcon}</View>}
        {typeof label === 'object' ? (
          label
        ) : (
          <Text style={[styles.label, { color: look.label }, textStyle]}>
            {loading ? (loadingText ?? label) : label}
          </Text>
        )}
        {loading && <ButtonSpinner color={look.label} />}
      </View>
      {TextRightIcon && <View style={styles.rightIcon}>{TextRightIcon}</View>}
    </ButtonArea>
  )
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'space-between',
    padding: moderateScale(4),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderRadius: moderateScale(8),
  },
  middle: {
    flexDirection: 'row',
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: {
    flexShrink: 1,
    ...font.semibold,
    fontSize: moderateScale(14),
    lineHeight: moderateScale(18),
    textAlign: 'center',
  },
  leftIcon: { marginRight: moderateScale(4) },
  rightIcon: { marginLeft: moderateScale(6) },
})
