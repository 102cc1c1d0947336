/*
 * Draws a star as one bare path centred on `x` and `y`, for use inside an `Svg`.
 */
import { Path } from '@/Device/svg'

interface Props {
  x: number
  y: number
  size: number
  color: string
}

/** A twinkling star with four points. */
export const Sparkle = ({ x, y, size, color }: Props) => {
  const far = size / 2
  // Pulls the sides in towards the centre: a size of 18 puts the tips 9 away and the curves'
  // control points 2.
  const near = size / 9
  return (
    <Path
      d={`M${x} ${y - far}Q${x + near} ${y - near} ${x + far} ${y}Q${x + near} ${y + near} ${x} ${y + far}Q${x - near} ${y + near} ${x - far} ${y}Q${x - near} ${y - near} ${x} ${y - far}z`}
      fill={color}
    />
  )
}
