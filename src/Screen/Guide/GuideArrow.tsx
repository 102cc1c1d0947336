import type { StyleProp, ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Path } from '@/Device/svg'

/** Points at what stands above it, at the right. */
export const GuideArrow = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Svg viewBox="0 0 120 80" style={[{ aspectRatio: 1.5 }, style]} aria-hidden>
    <Path
      d="M14 70C62 72 92 52 96 12M82 24L96 10L108 26"
      fill="none"
      stroke={themeColors().blue.main}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
