import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, Ellipse, Path } from '@/Device/svg'
import { OwlDrawing } from './OwlDrawing'

/** The whole owl, waving, before a disc that sets it off from white and purple alike. Give it a width or a height. */
export const GreetingOwl = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Svg viewBox="0 0 240 240" fill="none" style={[{ aspectRatio: 1 }, style]} aria-hidden>
    <Circle cx={122} cy={122} r={112} fill="#C8C7FF" />
    <Ellipse cx={118} cy={227} rx={60} ry={6} fill="#3F2CA8" opacity={0.14} />
    <Path
      d="M82 222q6-4 10-12 3 8 3 13M95 222q4-6 3-12 5 7 10 11M128 222q6-4 10-12 3 8 3 13M141 222q4-6 3-12 5 7 10 11"
      stroke="#FFB45C"
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <OwlDrawing waving />
  </Svg>
)
