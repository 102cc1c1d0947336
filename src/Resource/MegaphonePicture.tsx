/*
 * Draws a megaphone on a ground of 80 by 80, scaled to `size`. Its parts are laid out level, along
 * y = 39, and the group tilts them together about the centre. A new part belongs inside that
 * group, in level coordinates.
 */
import Svg, { Ellipse, G, Path } from '@/Device/svg'

export const MegaphonePicture = ({ size = 80 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 80 80">
    <G transform="rotate(-14 40 40)">
      <Path d="M24 48h13l3 15a4 4 0 0 1-4 5h-4a4 4 0 0 1-4-3z" fill="#3F2CA8" />
      <Path d="M22 27h10v24H22a10 10 0 0 1-10-10v-4a10 10 0 0 1 10-10z" fill="#3F2CA8" />
      <Path d="M30 27C41 27 50 22 57 14v50C50 56 41 51 30 51z" fill="#654CF0" />
      <Ellipse cx={57} cy={39} rx={7} ry={25} fill="#A498F5" />
      <Ellipse cx={58} cy={39} rx={3.5} ry={15} fill="#5A41DC" />
      <Path
        d="M70 39h6M68 26l5-3M68 52l5 3"
        stroke="#FF8F1F"
        strokeWidth={3.5}
        strokeLinecap="round"
        fill="none"
      />
    </G>
  </Svg>
)
