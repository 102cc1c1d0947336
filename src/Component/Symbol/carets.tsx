import Svg, { Path } from '@/Device/svg'
import type { SymbolProps } from './SymbolSheet'

type CaretDirection = 'LEFT' | 'UP' | 'RIGHT' | 'DOWN'

interface Props extends Pick<SymbolProps, 'size' | 'color' | 'style'> {
  direction?: CaretDirection
}

const turned = (degrees = -90) => ({ transform: [{ rotate: `${degrees}deg` }] })

const turnsFromLeft: Partial<Record<string, number>> = { LEFT: 0, UP: 90, RIGHT: 180, DOWN: 270 }
const turnsFromRight: Partial<Record<string, number>> = { LEFT: 180, UP: 270, RIGHT: 0, DOWN: 90 }

/** A solid triangle; it points down unless told otherwise. */
export const CaretSymbol = ({ size = 24, color = '#CCCCCC', direction = 'DOWN', style }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={[turned(turnsFromLeft[direction]), style]}>
    <Path d="M15 6v12L9 12z" fill={color} />
  </Svg>
)

/** A solid triangle with round corners, `size` high; it points right unless told otherwise. */
export const FilledCaret = ({ size = 10, color = '#666666', direction = 'RIGHT', style }: Props) => (
  <Svg width={size * 0.6} height={size} viewBox="0 0 6 10" style={[turned(turnsFromRight[direction]), style]}>
    <Path d="M1 1.5v7L5 5z" fill={color} stroke={color} strokeWidth={1.5} strokeLinejoin="round" />
  </Svg>
)

/** A thin line with round ends; it points right unless told otherwise. */
export const CaretSymbolV2 = ({
  size = 24,
  color = '#CCCCCC',
  direction = 'RIGHT',
  strokeWidth = 1.5,
  style,
}: Props & Pick<SymbolProps, 'strokeWidth'>) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={[turned(turnsFromLeft[direction]), style]}>
    <Path
      d="M15 18l-6-6l6-6"
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
