import Svg, { Circle, Ellipse, Path } from '@/Device/svg'
import { Sparkle } from './Sparkle'

/** A ringing bell. */
export const BellPicture = ({ size = 120 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 120 120">
    <Ellipse cx={60} cy={109} rx={34} ry={5} fill="#F5F3FF" />
    <Circle cx={60} cy={94} r={10} fill="#F07F13" />
    <Path
      d="M60 18a27 27 0 0 1 27 27c0 16 4 25 10 32a6 6 0 0 1-4.5 10h-65A6 6 0 0 1 23 77c6-7 10-16 10-32a27 27 0 0 1 27-27z"
      fill="#FFB84D"
    />
    <Path d="M45 46a15 15 0 0 1 12-15" fill="none" stroke="#FFE3B0" strokeWidth={5} strokeLinecap="round" />
    <Circle cx={60} cy={16} r={6} fill="#F59A2A" />
    <Circle cx={86} cy={31} r={12} fill="#D12D42" />
    <Path
      d="M14 40c-3 7-3 15 0 22M106 48c2 6 2 11 0 17"
      fill="none"
      stroke="#A498F5"
      strokeWidth={4}
      strokeLinecap="round"
    />
    <Sparkle x={22} y={24} size={14} color="#654CF0" />
    <Sparkle x={106} y={92} size={12} color="#FFB020" />
  </Svg>
)
