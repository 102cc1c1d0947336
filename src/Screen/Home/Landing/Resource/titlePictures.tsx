// The pictures of the home tab's titles, 24 wide.
import Svg, { Path, Rect } from '@/Device/svg'

/**
 * The dark band rounds its corners by 4 like the sheet beneath, so no edge shows. The tick is an
 * open line and needs its fill turned off.
 */
export const CalendarPicture = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Rect x={3} y={5} width={18} height={16} rx={4} fill="#A498F5" />
    <Path d="M3 9a4 4 0 0 1 4-4h10a4 4 0 0 1 4 4v1.500H3z" fill="#654CF0" />
    <Path d="M8 3v4M16 3v4" stroke="#3F2CA8" strokeWidth={2} strokeLinecap="round" />
    <Path
      d="M8.500 15.300l2.500 2.400l4.500-4.700"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)

/**
 * The sheet's corner is cut from 14, 3 to 19, 8, and the fold starts with the same slant, so the
 * two meet without a gap.
 */
export const ProjectPicture = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24">
    <Path d="M5 6a3 3 0 0 1 3-3h6l5 5v10a3 3 0 0 1-3 3H8a3 3 0 0 1-3-3z" fill="#A498F5" />
    <Path d="M14 3l5 5h-3a2 2 0 0 1-2-2z" fill="#3F2CA8" />
    <Path d="M8.500 12h7M8.500 16h4.500" stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" />
  </Svg>
)
