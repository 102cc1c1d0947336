/*
 * Draws a grey octagon with rounded corners and a white bar across it, on a ground of 20 by 20
 * scaled to `size`.
 */
import Svg, { Path } from '@/Device/svg'

export const StopSignPicture = ({ size = 20 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    <Path
      d="M6.9 2h6.2a1 1 0 0 1 .7.3l3.9 3.9a1 1 0 0 1 .3.7v6.2a1 1 0 0 1-.3.7l-3.9 3.9a1 1 0 0 1-.7.3H6.9a1 1 0 0 1-.7-.3L2.3 13.8a1 1 0 0 1-.3-.7V6.9a1 1 0 0 1 .3-.7l3.9-3.9a1 1 0 0 1 .7-.3z"
      fill="#777777"
    />
    <Path d="M6 10h8" stroke="#FFFFFF" strokeWidth={2.4} strokeLinecap="round" />
  </Svg>
)
