/*
 * Draws a small cross on a grid of 8, plain or, if there is an `onPress`, inside a button. The
 * caller's style goes to whichever of the two is outermost, so a margin isn't applied twice.
 */
import { TouchableOpacity } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path } from '@/Device/svg'
import type { SymbolProps } from './SymbolSheet'

interface Props extends Pick<SymbolProps, 'size' | 'color' | 'style'> {
  /** Makes the cross itself a button. */
  onPress?: () => void
  /**
   * Read only together with `onPress`; the plain cross carries no label.
   */
  accessibilityLabel?: string
}

export const XSymbol = ({
  size = 8,
  color = themeColors().grey.white,
  style,
  onPress,
  accessibilityLabel = '닫기',
}: Props) => {
  const cross = (
    <Svg width={size} height={size} viewBox="0 0 8 8" style={onPress ? undefined : style}>
      <Path d="M1 1l6 6M7 1L1 7" stroke={color} strokeWidth={1} strokeLinecap="round" />
    </Svg>
  )
  if (!onPress) return cross
  // `hitSlop` adds 12 on each side, so a cross of 8 can be pressed within 32 by 32.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={12}
      onPress={() => onPress()}
      style={style}
    >
      {cross}
    </TouchableOpacity>
  )
}
