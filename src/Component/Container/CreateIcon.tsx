/*
 * Draws a round dark button with a white pencil, or with the caller's `children` in its place. The
 * default label is about writing, so a button with another icon or purpose needs a label of its
 * own.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { shadowStyles } from '@/Component/Theme/globalStyles'
import Svg, { Path, type SvgProps } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'

interface Props {
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Stands in place of the pencil. */
  children?: ReactNode
  /** What a screen reader says. */
  accessibilityLabel?: string
}

/** The round button that floats over a list; the caller places it with `style`. */
export const CreateIcon = ({ onPress, style, children, accessibilityLabel = '글쓰기' }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    style={[styles.CreateIcon__Container, shadowStyles.floating, style]}
  >
    {children ?? <Pencil />}
  </TouchableOpacity>
)

/**
 * Drawn in strokes alone, on a grid of 36 by 36. Its size isn't scaled, although the circle's is;
 * `props` come last and can override any setting.
 */
const Pencil = (props: SvgProps) => (
  <Svg
    width={36}
    height={36}
    viewBox="0 0 36 36"
    fill="none"
    stroke="white"
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
    {...props}
  >
    <Path d="M9.5 26.5l1.2-5.4L22.4 9.4a2 2 0 0 1 2.8 0l1.4 1.4a2 2 0 0 1 0 2.8L14.9 25.3z" />
    <Path d="M19.8 12l4.2 4.2" />
  </Svg>
)

/**
 * A radius of 100 keeps the button a circle for as long as its scaled side stays below 200.
 */
const styles = StyleSheet.create({
  CreateIcon__Container: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(54),
    height: moderateScale(54),
    borderRadius: 100,
    backgroundColor: '#444444',
  },
})
