/*
 * Draws a curved stem and six leaves on a ground of 12 by 20. The leaves share one path and differ
 * only in their transforms. `mirrored` flips the finished picture from left to right, so a change
 * to the drawing reaches both halves.
 */
import Svg, { G, Path } from '@/Device/svg'

/**
 * Starts and ends at 0 0, where it joins the stem: a leaf is first turned about that point, then
 * moved into place.
 */
const leaf = 'M0 0C-3.2-1-4.6-3-4.4-5.600C-1.6-5.4 0-3.2 0 0z'

/** The left half of a laurel wreath. */
export const HalfLaurelPicture = ({ mirrored = false }: { mirrored?: boolean }) => (
  <Svg width={12} height={20} viewBox="0 0 12 20" style={mirrored && { transform: [{ scaleX: -1 }] }}>
    <Path
      d="M11 18.500C6.5 16.5 4.2 12 5 5"
      fill="none"
      stroke="#FFB020"
      strokeWidth={1.2}
      strokeLinecap="round"
    />
    <G fill="#FFB020">
      <Path d={leaf} transform="translate(9 17.4) rotate(-38)" />
      <Path d={leaf} transform="translate(6.2 14.2) rotate(-14)" />
      <Path d={leaf} transform="translate(4.9 10.4) rotate(2)" />
      <Path d={leaf} transform="translate(5.1 6) rotate(30)" />
      <Path d={leaf} transform="translate(6.4 13.6) rotate(78)" />
      <Path d={leaf} transform="translate(5.2 9.4) rotate(88)" />
    </G>
  </Svg>
)
