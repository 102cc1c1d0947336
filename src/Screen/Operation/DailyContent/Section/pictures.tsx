/*
 * Draws the two decorative pictures of the daily content sections as vector shapes, painted in the
 * order written and hidden from screen readers.
 */
import Svg, { Circle, G, Path, Rect } from '@/Device/svg'
import { Sparkle } from '@/Resource/Sparkle'

/**
 * The viewBox stays 140 by 140 whatever size is, so another size scales the whole drawing. The
 * front card's rim and disc share its centre, x 87 and y 70, and sit in its rotated group, so they
 * tilt with it.
 */
export const TarotPicture = ({ size = 140 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 140 140" aria-hidden>
    <G transform="rotate(-14 52 76)">
      <Rect x={24} y={32} width={56} height={84} rx={8} fill="#A498F5" />
    </G>
    <G transform="rotate(10 88 76)">
      <Rect x={58} y={26} width={58} height={88} rx={8} fill="#3F2CA8" />
      <Rect x={64} y={32} width={46} height={76} rx={5} fill="none" stroke="#FFC043" strokeWidth={2} />
      <Circle cx={87} cy={70} r={16} fill="#654CF0" />
      <Path d="M92 61a10 10 0 1 0 3 14a8 8 0 0 1-3-14z" fill="#FFD36B" />
    </G>
    <Sparkle x={26} y={24} size={18} color="#FFC043" />
    <Sparkle x={120} y={118} size={14} color="#FFC043" />
  </Svg>
)

/**
 * Handle, body and base are centred on x 70, the middle of the ring; the check mark comes last so
 * that nothing covers it.
 */
export const StampPicture = () => (
  <Svg width={140} height={140} viewBox="0 0 140 140" aria-hidden>
    <Circle cx={70} cy={70} r={60} fill="#F5F3FF" stroke="#C4BEE4" strokeWidth={3} strokeDasharray="8 7" />
    <Path d="M56 28h28a6 6 0 0 1 6 7l-5 26H55l-5-26a6 6 0 0 1 6-7z" fill="#7559EE" />
    <Rect x={40} y={60} width={60} height={18} rx={6} fill="#654CF0" />
    <Rect x={44} y={78} width={52} height={8} rx={3} fill="#3F2CA8" />
    <Path
      d="M52 104l11 10l26-22"
      fill="none"
      stroke="#FFB020"
      strokeWidth={8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
