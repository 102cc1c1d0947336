import Svg, { Path, type SvgProps } from '@/Device/svg'

/** An arrow that goes up to a line: to the top of the list. */
export const PullupArrowIcon = (props: SvgProps) => (
  <Svg width={17} height={17} viewBox="0 0 17 17" fill="none" {...props}>
    <Path
      d="M3.5 2.8h10M8.5 14.2V6M4.9 9.4l3.6-3.6l3.6 3.6"
      stroke="#666666"
      strokeWidth={1.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
