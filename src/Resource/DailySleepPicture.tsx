import Svg, { Circle, Ellipse, Path } from 'react-native-svg'
import { OwlDrawing } from './OwlDrawing'
import { Sparkle } from './Sparkle'

/** The owl sleeps on a cloud below the moon. */
export const DailySleepPicture = ({ height = 160 }: { height?: number }) => (
  <Svg width={(height * 240) / 160} height={height} viewBox="0 0 240 160">
    <Path d="M190 14a34 34 0 1 0 26 47a29 29 0 0 1-26-47z" fill="#FFD36B" />
    <Ellipse cx={120} cy={150} rx={90} ry={7} fill="#F5F3FF" />
    <OwlDrawing asleep transform="translate(62 22) scale(1.1)" />
    <Path
      d="M48 146a20 20 0 0 1-2-40a24 24 0 0 1 40-8a22 22 0 0 1 34 4a24 24 0 0 1 42-4a22 22 0 0 1 30 14a17 17 0 0 1 2 34z"
      fill="#E3DEFF"
    />
    <Circle cx={92} cy={120} r={3} fill="#C4BEE4" />
    <Circle cx={142} cy={124} r={3} fill="#C4BEE4" />
    <Path
      d="M58 58h13l-13 16h13M38 34h10l-10 12h10"
      stroke="#7559EE"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Sparkle x={22} y={80} size={14} color="#FFB020" />
    <Sparkle x={172} y={16} size={10} color="#A498F5" />
    <Sparkle x={222} y={92} size={16} color="#A498F5" />
  </Svg>
)
