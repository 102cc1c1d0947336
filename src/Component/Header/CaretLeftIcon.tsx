/*
 * Draws a caret that points left; props are spread last, so a caller's size wins over 24.
 */
import Svg, { Path, type SvgProps } from '@/Device/svg'

export const CaretLeftIcon = (props: SvgProps) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
    <Path
      d="M15 6L9 12L15 18"
      stroke="#25282B"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
