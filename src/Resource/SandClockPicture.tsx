/*
 * Draws an hourglass on a ground of 64 by 64. The two bars come last because they cover the ends
 * of the glass. It is hidden from screen readers, so any meaning must be told in text.
 */
import Svg, { Path, Rect } from '@/Device/svg'

export const SandClockPicture = ({ size = 64 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 64 64" aria-hidden>
    <Path
      d="M18 10h28v8c0 7-9 10-9 14s9 7 9 14v8H18v-8c0-7 9-10 9-14s-9-7-9-14z"
      fill="#F0F6FF"
      stroke="#2467CE"
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Path d="M23 19h18c-1 4-7 7-9 10c-2-3-8-6-9-10zM23 51c1-6 7-7 9-11c2 4 8 5 9 11z" fill="#FFB84D" />
    <Path d="M32 28v14" stroke="#FFB84D" strokeWidth={2} strokeLinecap="round" />
    <Rect x={13} y={6} width={38} height={6} rx={3} fill="#2467CE" />
    <Rect x={13} y={52} width={38} height={6} rx={3} fill="#2467CE" />
  </Svg>
)
