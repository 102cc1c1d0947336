import Svg, { Ellipse, Path } from '@/Device/svg'
import { OwlDrawing } from './OwlDrawing'
import { Sparkle } from './Sparkle'

/** The owl sleeps on a cloud below the moon. */
export const DailySleepPicture = ({ height = 160 }: { height?: number }) => (
  <Svg width={(height * 240) / 160} height={height} viewBox="0 0 240 160">
    <Path d="M190 14a34 34 0 1 0 26 47a29 29 0 0 1-26-47z" fill="#FFD36B" />
    <Ellipse cx={120} cy={150} rx={90} ry={7} fill="#F5F3FF" />
    <OwlDrawing asleep transform="translate(48 -4) scale(0.6)" />
    <Path
      d="M50 148a16 16 0 0 1-2-32a20 20 0 0 1 34-6a20 20 0 0 1 34 2a22 22 0 0 1 38-2a19 19 0 0 1 28 10a14 14 0 0 1 2 28z"
      fill="#D3CBFB"
    />
    <Path
      d="M58 58h13l-13 16h13M38 34h10l-10 12h10"
      stroke="#7559EE"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Sparkle x={22} y={80} size={14} color="#FFB020" />
    <Sparkle x={150} y={14} size={10} color="#A498F5" />
    <Sparkle x={222} y={92} size={16} color="#A498F5" />
  </Svg>
)
