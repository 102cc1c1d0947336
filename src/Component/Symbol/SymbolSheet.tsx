import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { type SvgProps } from '@/Device/svg'

export interface SymbolProps {
  /** The drawn width and height. Symbols don't scale it to the screen. */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
  strokeWidth?: number
  strokeLinecap?: SvgProps['strokeLinecap']
}

interface Props extends SymbolProps {
  filled?: boolean
  children: ReactNode
}

/** What symbols are drawn on: a grid of 24 by 24, one colour, lines with round ends and corners. */
export const SymbolSheet = ({
  size = 24,
  color = themeColors().grey.icon,
  style,
  // Small symbols keep lines 1.5 wide on the screen.
  strokeWidth = Math.max(2, 36 / size),
  strokeLinecap = 'round',
  filled = false,
  children,
}: Props) => (
  <Svg
    width={size}
    height={size}
    viewBox="0 0 24 24"
    fill={filled ? color : 'none'}
    stroke={color}
    strokeWidth={strokeWidth}
    strokeLinecap={strokeLinecap}
    strokeLinejoin="round"
    style={style}
  >
    {children}
  </Svg>
)
