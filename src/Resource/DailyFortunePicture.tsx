import Svg, { Circle, Ellipse, Path } from '@/Device/svg'
import { OwlDrawing } from './OwlDrawing'
import { Sparkle } from './Sparkle'

/** The owl reads the day's fortune in a crystal ball. */
export const DailyFortunePicture = ({ height = 160 }: { height?: number }) => (
  <Svg width={(height * 240) / 160} height={height} viewBox="0 0 240 160">
    <Ellipse cx={120} cy={148} rx={92} ry={9} fill="#F5F3FF" />
    <OwlDrawing transform="translate(6 26) scale(0.56)" />
    <Path d="M134 134h56l7 10a4 4 0 0 1-3 6h-64a4 4 0 0 1-3-6z" fill="#3F2CA8" />
    <Path d="M131 141h62" stroke="#FFB020" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={162} cy={96} r={43} fill="#654CF0" />
    <Path d="M126 108a43 43 0 0 0 72 12a60 60 0 0 1-72-12z" fill="#5A41DC" />
    <Path d="M171 74a22 22 0 1 0 13 33a19 19 0 0 1-13-33z" fill="#FFD36B" />
    <Path d="M132 82a33 33 0 0 1 14-15" stroke="#C4BEE4" strokeWidth={5} strokeLinecap="round" fill="none" />
    <Sparkle x={184} y={84} size={14} color="#FFFFFF" />
    <Sparkle x={146} y={118} size={9} color="#FFFFFF" />
    <Sparkle x={212} y={40} size={22} color="#FFB020" />
    <Sparkle x={186} y={24} size={12} color="#A498F5" />
    <Sparkle x={132} y={26} size={16} color="#FFD36B" />
    <Sparkle x={18} y={44} size={14} color="#FFD36B" />
  </Svg>
)
