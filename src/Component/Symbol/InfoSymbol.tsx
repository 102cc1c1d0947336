import { themeColors } from '@/Component/Theme/theme'
import Svg, { Rect } from '@/Device/svg'
import type { SymbolProps } from './SymbolSheet'

/** The letter i: `size` wide and four times as high. */
export const InfoSymbol = ({
  size = 2,
  color = themeColors().grey.white,
  style,
}: Pick<SymbolProps, 'size' | 'color' | 'style'>) => (
  <Svg width={size} height={size * 4} viewBox="0 0 2 8" style={style}>
    <Rect x={0.25} width={1.5} height={1.5} rx={0.3} fill={color} />
    <Rect x={0.25} y={2.5} width={1.5} height={5.5} rx={0.3} fill={color} />
  </Svg>
)
