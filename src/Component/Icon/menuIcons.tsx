// The signs of the detail screens' headers and menus. All lines are drawn with one weight on a grid of 24.

import { bellDrawing } from '@/Component/Symbol/bellDrawing'
import Svg, { Path, type SvgProps } from '@/Device/svg'

const lines = (drawing: string, color: string, frame: SvgProps) => (props: SvgProps) => (
  <Svg viewBox="0 0 24 24" {...frame} {...props}>
    <Path
      d={drawing}
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/** A tray with an arrow that leaves it. */
export const ShareArrowIcon = lines(
  'M12 15V4M7.8 8L12 3.8L16.2 8M5 12.5V17a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3v-4.5',
  '#333333',
  { width: 24, height: 24 },
)

export const TrashCanIcon = lines(
  'M4 6.5h16M9 6.5V5a1.5 1.5 0 0 1 1.5-1.5h3A1.5 1.5 0 0 1 15 5v1.5M6 6.5l.8 12a2 2 0 0 0 2 2h6.4a2 2 0 0 0 2-2l.8-12M10 11v5M14 11v5',
  '#666666',
  { width: 17, height: 17 },
)

export const ReportBellIcon = lines(bellDrawing, '#666666', {
  width: 17,
  height: 20,
  viewBox: '0 -2.1 24 28.2',
})
