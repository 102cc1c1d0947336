import { StyleSheet } from 'react-native'
import Svg, { Circle } from '@/Device/svg'

interface Props {
  size: number
  /** From the top, clockwise. */
  slices: { value: number; color: string }[]
  /** What shows while there is nothing to share out. */
  emptyColor: string
}

const THICKNESS = 20
const GAP_DEGREES = 2

/** A ring whose parts are as long as their shares. Each part is a dash on a circle. */
export const Donut = ({ size, slices, emptyColor }: Props) => {
  const inner = Math.floor((size - 2 * THICKNESS) / 2)
  const thickness = size / 2 - inner
  const radius = inner + thickness / 2
  const round = 2 * Math.PI * radius
  const total = slices.reduce((sum, { value }) => sum + value, 0)
  const filled = slices.filter(({ value }) => value > 0)
  const gap = filled.length > 1 ? (GAP_DEGREES / 360) * round : 0
  const ring = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: thickness }

  let before = 0
  return (
    <Svg width={size} height={size} style={styles.ring} aria-hidden>
      {total === 0 && <Circle {...ring} stroke={emptyColor} />}
      {filled.map(({ value, color }) => {
        const length = (value / total) * round
        const start = before
        before += length
        return (
          <Circle
            key={color}
            {...ring}
            stroke={color}
            strokeDasharray={`${Math.max(length - gap, 1)} ${round}`}
            strokeDashoffset={-start}
          />
        )
      })}
    </Svg>
  )
}

// A circle begins at its right; the ring at its top.
const styles = StyleSheet.create({ ring: { transform: [{ rotate: '-90deg' }] } })
