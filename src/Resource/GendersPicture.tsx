/*
 * Draws two signs whose rings overlap, as their centres (8, 10) and (14, 12) lie closer than twice
 * the radius of 4.5.
 */
import Svg, { Path } from '@/Device/svg'

/**
 * Leaves out the colour, which each sign sets itself.
 */
const line = { fill: 'none', strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** The signs for women and men, linked. */
export const GendersPicture = ({ size = 24 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M12.5 10a4.5 4.5 0 1 1-9 0a4.5 4.5 0 0 1 9 0zM8 14.5V21M5.5 18h5" stroke="#FF7A9A" {...line} />
    <Path
      d="M18.5 12a4.5 4.5 0 1 1-9 0a4.5 4.5 0 0 1 9 0zM17.2 8.8L21 5M17.5 4.5H21V8"
      stroke="#5B9FE6"
      {...line}
    />
  </Svg>
)
