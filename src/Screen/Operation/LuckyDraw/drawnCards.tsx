/*
 * Drawings for the lucky draw, each sized by its width alone. The shapes keep to the coordinates
 * of the view box, so one drawing serves at every size: a TarotCard of width 200 is 300 high, and
 * each unit of its 120-wide box becomes about 1.67. The guide and the gift box are square.
 * Elements are painted in order, which is why the ribbon comes after box and lid, and the bow
 * after the ribbon. All three are hidden from screen readers, so a label belongs on the element
 * around them.
 */
import Svg, { Circle, Ellipse, Path, Rect } from '@/Device/svg'
import { Sparkle } from '@/Resource/Sparkle'

/**
 * For lines that must stay open, such as the bow and the finger creases. The outline of the hand
 * sets its own stroke instead, since it needs a fill.
 */
const round = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** The back of a card, 2 by 3. */
export const TarotCard = ({ width }: { width: number }) => (
  <Svg width={width} height={width * 1.5} viewBox="0 0 120 180" aria-hidden>
    <Rect x={1} y={1} width={118} height={178} rx={12} fill="#3F2CA8" stroke="#FFFFFF" strokeWidth={2} />
    <Rect x={10} y={10} width={100} height={160} rx={8} fill="none" stroke="#FFC043" strokeWidth={2} />
    <Circle cx={60} cy={90} r={30} fill="#654CF0" stroke="#FFC043" strokeWidth={2} />
    <Path d="M68 74a18 18 0 1 0 6 26a15 15 0 0 1-6-26z" fill="#FFD36B" />
    <Sparkle x={74} y={82} size={12} color="#FFFFFF" />
    <Sparkle x={30} y={34} size={14} color="#FFC043" />
    <Sparkle x={90} y={146} size={14} color="#FFC043" />
    <Sparkle x={90} y={34} size={8} color="#A498F5" />
    <Sparkle x={30} y={146} size={8} color="#A498F5" />
  </Svg>
)

/** A hand that invites to pick a card. */
export const PickGuide = ({ width }: { width: number }) => (
  <Svg width={width} height={width} viewBox="0 0 160 160" aria-hidden>
    <Circle cx={62} cy={50} r={22} fill="rgba(255, 255, 255, 0.35)" />
    <Circle cx={62} cy={50} r={12} fill="rgba(255, 255, 255, 0.7)" />
    <Path
      d="M56 52a8 8 0 0 1 16 0v30l4-1a8 8 0 0 1 10 4a9 9 0 0 1 13 4a9 9 0 0 1 13 8v18c0 20-12 31-30 31c-16 0-24-8-32-22L37 100a8 8 0 0 1 12-10l7 8z"
      fill="#FFE3C9"
      stroke="#2E313D"
      strokeWidth={3.5}
      strokeLinejoin="round"
    />
    <Path d="M86 85v14M99 89v12" stroke="#2E313D" strokeWidth={3} {...round} />
  </Svg>
)

/** For a prize without a picture of its own. */
export const GiftBoxPicture = ({ width }: { width: number }) => (
  <Svg width={width} height={width} viewBox="0 0 200 200" aria-hidden>
    <Ellipse cx={100} cy={180} rx={64} ry={7} fill="#F1F3F7" />
    <Rect x={44} y={92} width={112} height={84} rx={10} fill="#7559EE" />
    <Rect x={34} y={66} width={132} height={34} rx={10} fill="#A498F5" />
    <Rect x={88} y={66} width={24} height={110} fill="#FFC043" />
    <Path
      d="M100 66c-12-38-52-30-44-10c4 9 26 10 44 10zM100 66c12-38 52-30 44-10c-4 9-26 10-44 10z"
      stroke="#FFB020"
      strokeWidth={11}
      {...round}
    />
    <Sparkle x={30} y={40} size={20} color="#FFC043" />
    <Sparkle x={172} y={48} size={14} color="#654CF0" />
  </Svg>
)
