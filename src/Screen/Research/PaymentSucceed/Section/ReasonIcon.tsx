import Svg, { Circle, Path } from '@/Device/svg'
import { moderateScale } from '@/Helper/scale'

/** A ticked clipboard on a disc. */
export const ReasonIcon = () => (
  <Svg width={moderateScale(26)} height={moderateScale(26)} viewBox="0 0 26 26">
    <Circle cx={13} cy={13} r={13} fill="#8BBFF5" />
    <Path
      d="M8.5 8h9v11h-9zM11 6.5h4v2.6h-4zM10.8 14l1.6 1.6l3-3.2"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
