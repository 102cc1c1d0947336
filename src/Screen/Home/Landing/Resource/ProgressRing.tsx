import { StyleSheet } from 'react-native'
import Svg, { Circle } from '@/Device/svg'

const RADIUS = 46
const ROUND = 2 * Math.PI * RADIUS

/** A circle of which a part is done, from the top on. It fills its box. */
export const ProgressRing = ({ part }: { part: number }) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100" style={StyleSheet.absoluteFill}>
    <Circle cx={50} cy={50} r={RADIUS} fill="#F5F4FF" stroke="#E3DEFF" strokeWidth={7} />
    <Circle
      cx={50}
      cy={50}
      r={RADIUS}
      fill="none"
      stroke="#4B37C9"
      strokeWidth={7}
      strokeLinecap="round"
      strokeDasharray={[part * ROUND, ROUND]}
      transform="rotate(-90 50 50)"
    />
  </Svg>
)
