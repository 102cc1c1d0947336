/*
 * Draws a small grey chevron pointing down; the caller's props come last and replace the defaults.
 */
import Svg, { Path, type SvgProps } from '@/Device/svg'

export const DropdownChevronIcon = (props: SvgProps) => (
  <Svg width={14} height={8} viewBox="0 0 14 8" fill="none" {...props}>
    <Path d="M1 1L7 7L13 1" stroke="#BBBBBB" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
)
