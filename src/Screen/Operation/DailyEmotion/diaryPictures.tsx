/*
 * Two fixed drawings for the days of a diary, built from plain shapes on one shared 112 by 112
 * canvas; neither takes props nor holds state. Within each, later shapes are painted over earlier
 * ones, so the order of the elements is their depth: the ground shadow comes first, the mouth or
 * the sparkles last. Both are hidden from screen readers, so the place that shows one has to say
 * in words what it means.
 */
import Svg, { Circle, Ellipse, Path } from '@/Device/svg'
import { Sparkle } from '@/Resource/Sparkle'

/**
 * The view box equals width and height, so one unit in a shape is one unit of layout.
 */
const size = { width: 112, height: 112, viewBox: '0 0 112 112' } as const
/**
 * For open lines: without the fill of none, SVG would fill the curves with black.
 */
const round = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** For a past day without a record. */
export const TeddyBearPicture = () => (
  <Svg {...size} aria-hidden>
    <Ellipse cx={56} cy={104} rx={34} ry={4} fill="#F1F3F7" />
    <Circle cx={31} cy={28} r={12} fill="#B9815A" />
    <Circle cx={81} cy={28} r={12} fill="#B9815A" />
    <Circle cx={31} cy={28} r={6} fill="#EAC7A5" />
    <Circle cx={81} cy={28} r={6} fill="#EAC7A5" />
    <Ellipse cx={56} cy={86} rx={26} ry={19} fill="#B9815A" />
    <Ellipse cx={56} cy={88} rx={16} ry={12} fill="#EAC7A5" />
    <Circle cx={56} cy={48} r={31} fill="#C8916A" />
    <Ellipse cx={56} cy={58} rx={14} ry={11} fill="#F3DCC4" />
    <Circle cx={43} cy={44} r={3.6} fill="#2E313D" />
    <Circle cx={69} cy={44} r={3.6} fill="#2E313D" />
    <Ellipse cx={56} cy={53} rx={5} ry={3.6} fill="#2E313D" />
    <Path d="M56 57v4M50 63q6 4 12 0" stroke="#2E313D" strokeWidth={2.4} {...round} />
  </Svg>
)

/** For a day that is still to come. */
export const CrystalBallPicture = () => (
  <Svg {...size} aria-hidden>
    <Ellipse cx={56} cy={104} rx={32} ry={4} fill="#F1F3F7" />
    <Path d="M30 86h52l7 14a3 3 0 0 1-3 4H26a3 3 0 0 1-3-4z" fill="#7559EE" />
    <Path d="M30 86h52l2 5H28z" fill="#FFC043" />
    <Circle cx={56} cy={50} r={38} fill="#C4BEE4" />
    <Circle cx={56} cy={50} r={34} fill="#E3DEFF" />
    <Path d="M36 34q8-10 20-11" stroke="#FFFFFF" strokeWidth={5} {...round} />
    <Path d="M32 62q12 14 26 6t24-2" stroke="#A498F5" strokeWidth={4} {...round} />
    <Sparkle x={60} y={46} size={22} color="#FFC043" />
    <Sparkle x={42} y={56} size={10} color="#FFFFFF" />
  </Svg>
)
