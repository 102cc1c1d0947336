/*
 * Draws five faces in a row, each on its own ground that `transform` shrinks and moves into place.
 * They overlap, so the order counts: the outer ones come first and joy last, on top of its
 * neighbours. The white disc behind each face leaves a rim of 3 that sets it off from the one
 * below.
 */
import type { ReactNode } from 'react'
import Svg, { Circle, Ellipse, G, Path } from '@/Device/svg'

const ink = '#2E313D'
/**
 * Partly see-through, so that the face's colour tints the cheeks.
 */
const blush = 'rgba(239, 93, 104, 0.35)'
/**
 * `as const` keeps `'round'` from widening to `string`, which a property that takes only certain
 * words would refuse. The width shrinks with the face: 4 becomes 2.56 at a scale of 0.64.
 */
const line = { stroke: ink, strokeWidth: 4, strokeLinecap: 'round', fill: 'none' } as const

/** A round face on a ground of 100 by 100. */
const Face = ({ color, transform, children }: { color: string; transform: string; children: ReactNode }) => (
  <G transform={transform}>
    <Circle cx={50} cy={50} r={45} fill="#FFFFFF" />
    <Circle cx={50} cy={50} r={42} fill={color} />
    <Ellipse cx={36} cy={24} rx={12} ry={6} fill="rgba(255, 255, 255, 0.35)" />
    {children}
  </G>
)

/**
 * The plain open eyes; a face with another look draws its own instead.
 */
const Eyes = () => (
  <>
    <Circle cx={35} cy={46} r={5} fill={ink} />
    <Circle cx={65} cy={46} r={5} fill={ink} />
  </>
)

/** Faces of the emotion diary, joy in their midst. It spans its container. */
export const EmotionsPicture = () => (
  <Svg width="100%" height="100%" viewBox="0 0 260 100">
    <Face color="#7FB5EE" transform="translate(0 32) scale(0.64)">
      <Eyes />
      <Path d="M38 68q12-10 24 0" {...line} />
      <Path d="M32 54q7 11 0 15-7-4 0-15z" fill="#FFFFFF" />
    </Face>
    <Face color="#8FD3C5" transform="translate(196 32) scale(0.64)">
      <Path d="M29 47h13M58 47h13M40 66q5-5 10 0t10 0" {...line} />
    </Face>
    <Face color="#F4A3B5" transform="translate(42 16) scale(0.8)">
      <Path
        d="M34 53L24 43a6.5 6.5 0 0 1 10-8a6.5 6.5 0 0 1 10 8zM66 53L56 43a6.5 6.5 0 0 1 10-8a6.5 6.5 0 0 1 10 8z"
        fill="#EF5D68"
      />
      <Path d="M36 63q14 13 28 0" {...line} />
    </Face>
    <Face color="#FFB968" transform="translate(138 16) scale(0.8)">
      <Circle cx={35} cy={48} r={7} fill={ink} />
      <Circle cx={65} cy={48} r={7} fill={ink} />
      <Circle cx={37} cy={45} r={2.6} fill="#FFFFFF" />
      <Circle cx={67} cy={45} r={2.6} fill="#FFFFFF" />
      <Path d="M40 65q10 9 20 0" {...line} />
    </Face>
    <Face color="#FFD257" transform="translate(80 0)">
      <Path d="M27 46q8-10 16 0M57 46q8-10 16 0" {...line} />
      <Ellipse cx={25} cy={58} rx={6} ry={4} fill={blush} />
      <Ellipse cx={75} cy={58} rx={6} ry={4} fill={blush} />
      <Path d="M33 58h34a17 17 0 0 1-34 0z" fill={ink} />
    </Face>
  </Svg>
)
