/*
 * Draws a small clock as vector shapes in a 32 by 32 field that scales to the wanted size.
 */
import { themeColors } from '@/Component/Theme/theme'
import Svg, { Circle, Path } from '@/Device/svg'

/** Grey once the time has been recorded. */
export const ClockPicture = ({ size = 32, done = false }: { size?: number; done?: boolean }) => {
  const { purple } = themeColors()
  // The white disc of radius 11.5 on one of 15 leaves a rim 3.5 wide.
  const [rim, hands] = done ? ['#D5D8E0', '#A6ABBA'] : [purple.pastel, purple.main]
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32" aria-hidden>
      <Circle cx={16} cy={16} r={15} fill={rim} />
      <Circle cx={16} cy={16} r={11.5} fill="#FFFFFF" />
      <Path d="M16 9.500v6.500l4.500 3" fill="none" stroke={hands} strokeWidth={2.4} strokeLinecap="round" />
    </Svg>
  )
}
