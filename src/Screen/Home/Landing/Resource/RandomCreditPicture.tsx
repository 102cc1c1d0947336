/*
 * Draws a gift box with three coins above it on a canvas of 200 by 140. The width follows from the
 * height in that ratio, so 70 high is 100 wide. Later shapes cover earlier ones: the lid lies over
 * the box and the ribbon over both.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from '@/Device/svg'
import { Sparkle } from '@/Resource/Sparkle'

/**
 * Drawn around 0, 0, so it turns about its own centre before it is moved to x, y. The lighter
 * ellipse is smaller and shifted left, which leaves a dark rim on the right.
 */
const Coin = ({ x, y, turn }: { x: number; y: number; turn: number }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Ellipse cx={0} cy={0} rx={15} ry={17} fill="#F07F13" />
    <Ellipse cx={-2.5} cy={0} rx={13.5} ry={16} fill="#FFB84D" />
    <Path
      d="M2.500 -5.500a7 7 0 1 0 0 11"
      fill="none"
      stroke="#F07F13"
      strokeWidth={3.5}
      strokeLinecap="round"
    />
  </G>
)

/** Coins leap out of a gift. */
export const RandomCreditPicture = ({ height }: { height: number }) => (
  <Svg width={(height * 200) / 140} height={height} viewBox="0 0 200 140" aria-hidden>
    <Ellipse cx={100} cy={131} rx={70} ry={6} fill="#DDE3EE" />
    <Coin x={62} y={34} turn={-24} />
    <Coin x={102} y={20} turn={6} />
    <Coin x={140} y={38} turn={26} />
    <Path
      d="M100 62C84 36 64 44 70 56c3 7 18 7 30 6zM100 62c16-26 36-18 30-6c-3 7-18 7-30 6z"
      fill="#FF9E7A"
    />
    <Rect x={56} y={78} width={88} height={52} rx={8} fill="#7559EE" />
    <Path d="M100 78h44v44a8 8 0 0 1-8 8h-36z" fill="#654CF0" />
    <Rect x={48} y={60} width={104} height={22} rx={7} fill="#A498F5" />
    <Rect x={91} y={60} width={18} height={70} fill="#FFD36B" />
    <Circle cx={100} cy={62} r={7} fill="#FF8F1F" />
    <Sparkle x={32} y={52} size={18} color="#A498F5" />
    <Sparkle x={170} y={66} size={20} color="#FFB020" />
    <Sparkle x={30} y={96} size={12} color="#FFD36B" />
    <Sparkle x={176} y={24} size={12} color="#654CF0" />
  </Svg>
)
