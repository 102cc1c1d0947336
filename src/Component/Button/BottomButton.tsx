/*
 * Draws one button of a bottom bar, coloured by `color` and `priority`. Being disabled or loading
 * both make it busy, which blocks presses and, unless the caller opts out, swaps its colours for
 * the shared busy look.
 */
import type { ReactNode } from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { type ButtonColor, type ButtonLook, type ButtonPriority, busyLook, buttonLooks } from './values'

const { grey } = themeColors()

/**
 * Not every pair exists: PURPLE has no SECONDARY here. For a missing pair `look` is undefined and
 * the button sets no background or label colour of its own.
 */
const looks: Record<ButtonColor, Partial<Record<ButtonPriority, ButtonLook>>> = {
  BLUE: buttonLooks.BLUE,
  RED: buttonLooks.RED,
  PURPLE: { PRIMARY: buttonLooks.PURPLE.PRIMARY },
  GREY: {
    PRIMARY: { background: '#555555', label: grey.white },
    SECONDARY: { background: '#EEEEEE', label: grey.mild },
  },
}

interface Props {
  /** The share of the bottom bar's width. */
  flex?: number
  color?: ButtonColor
  priority?: ButtonPriority
  loading?: boolean
  disabled?: boolean
  /**
   * Covers loading as well as disabled. When false, a busy button keeps its usual colours but
   * still takes no presses.
   */
  greyOnDisabled?: boolean
  text?: string
  /**
   * Replaces `text` while loading; when it is missing or empty, `text` stays.
   */
  loadingText?: string
  /** Drawn in place of the label. */
  children?: ReactNode
  /**
   * Called without the press event.
   */
  onPress?: () => void
  /**
   * Applied last, so it can override `flex` and the background, the busy one included.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Reaches the built-in label only and does nothing when `children` are given.
   */
  textStyle?: StyleProp<TextStyle>
  /** What a screen reader says where `children` show no words. */
  accessibilityLabel?: string
}

/** A button of the bar at a screen's foot, `BottomButtonContainer`. */
export const BottomButton = ({
  flex = 1,
  color = 'BLUE',
  priority = 'PRIMARY',
  loading = false,
  disabled = false,
  greyOnDisabled = true,
  text,
  loadingText,
  children,
  onPress,
  style,
  textStyle,
  accessibilityLabel,
}: Props) => {
  const busy = disabled || loading
  const look = busy && greyOnDisabled ? busyLook : looks[color]?.[priority]
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      activeOpacity={0.8}
      disabled={busy}
      onPress={() => onPress?.()}
      style={[styles.box, { flex, backgroundColor: look?.background }, style]}
    >
      {children ?? (
        <Text style={[styles.label, { color: look?.label }, textStyle]}>
          {(loading && loadingText) || text}
        </Text>
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', padding: moderateScale(8) },
  label: { ...font.medium, fontSize: moderateScale(14), textAlign: 'center' },
})
