import Svg, { Circle, Path, Rect } from '@/Device/svg'
import { Sparkle } from './Sparkle'

/** Data that grows. */
export const ChartPicture = ({ height = 96 }: { height?: number }) => (
  <Svg width={(height * 120) / 96} height={height} viewBox="0 0 120 96" aria-hidden>
    <Rect x={14} y={10} width={92} height={70} rx={10} fill="#F0F6FF" />
    <Rect x={28} y={50} width={12} height={20} rx={3} fill="#A8CBFA" />
    <Rect x={48} y={42} width={12} height={28} rx={3} fill="#6CA5EE" />
    <Rect x={68} y={32} width={12} height={38} rx={3} fill="#2467CE" />
    <Path
      d="M28 40l22-10l18-8l20-6"
      fill="none"
      stroke="#FFB84D"
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={90} cy={16} r={4} fill="#F59A2A" />
    <Sparkle x={100} y={76} size={14} color="#FFD36B" />
    <Sparkle x={14} y={18} size={10} color="#A498F5" />
  </Svg>
)
