// The three steps to a routine, 32 wide.
import type { ReactNode } from 'react'
import Svg, { Circle, Path, Rect } from '@/Device/svg'

/**
 * The size equals the view box, so a unit in the paths below is one point on the screen.
 */
const Picture = ({ children }: { children: ReactNode }) => (
  <Svg width={32} height={32} viewBox="0 0 32 32">
    {children}
  </Svg>
)

/**
 * The fill has to be none, or the open stroke would be filled in black. The const assertion keeps
 * 'round' a literal type instead of a plain string.
 */
const tick = {
  fill: 'none',
  stroke: '#FFFFFF',
  strokeWidth: 2.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const

export const TickCirclePicture = () => (
  <Picture>
    <Circle cx={16} cy={16} r={13} fill="#654CF0" />
    <Path d="M10.500 16.400l3.800 3.700l7.200-7.500" {...tick} />
  </Picture>
)

/**
 * The dark band repeats the corner radius of 6, so it fits the sheet's top edge exactly.
 */
export const CalendarTickPicture = () => (
  <Picture>
    <Rect x={4} y={6} width={24} height={22} rx={6} fill="#A498F5" />
    <Path d="M4 12a6 6 0 0 1 6-6h12a6 6 0 0 1 6 6v1H4z" fill="#654CF0" />
    <Path d="M11 3.500v5M21 3.500v5" stroke="#3F2CA8" strokeWidth={2.6} strokeLinecap="round" />
    <Path d="M11.500 20l3.200 3.100l5.800-6" {...tick} />
  </Picture>
)

/**
 * The ribbons come first, so that the medal covers their upper ends.
 */
export const MedalStarPicture = () => (
  <Picture>
    <Path d="M9 17l-2 12l5.500-3l3.500 3.500l3.500-3.500l5.500 3l-2-12z" fill="#654CF0" />
    <Circle cx={16} cy={13} r={10.5} fill="#FFB020" />
    <Circle cx={16} cy={13} r={7.8} fill="#FFD36B" />
    <Path
      d="M16 7.600l1.700 3.400l3.700.500l-2.700 2.600l.600 3.700l-3.300-1.700l-3.300 1.700l.600-3.700l-2.700-2.600l3.700-.500z"
      fill="#F59A1F"
    />
  </Picture>
)
