/*
 * Draws a cross from two diagonal strokes; props can override the size of 18, while the path keeps
 * its own colour.
 */
import Svg, { Path, type SvgProps } from '@/Device/svg'

export const CloseIcon = (props: SvgProps) => (
  <Svg width={18} height={18} viewBox="0 0 18 18" fill="none" {...props}>
    <Path
      d="M4.5 4.5L13.5 13.5M13.5 4.5L4.5 13.5"
      stroke="#333333"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
