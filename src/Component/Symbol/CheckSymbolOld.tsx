import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path } from '@/Device/svg'
import type { SymbolProps } from './SymbolSheet'

/** The older check mark, drawn on a smaller grid for small boxes. */
export const CheckSymbolOld = ({
  size = 12,
  color = themeColors().grey.icon,
  style,
  // The weight of the other symbols, on half their grid.
  strokeWidth = Math.max(1, 18 / size),
  strokeLinecap = 'round',
}: SymbolProps) => (
  <Svg width={size} height={size} viewBox="0 0 12 12" fill="none" style={style}>
    <Path
      d="M2 6.3l2.7 2.7L10 3.5"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap={strokeLinecap}
      strokeLinejoin="round"
    />
  </Svg>
)
