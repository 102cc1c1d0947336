import Svg, { Circle, Path, type SvgProps } from '@/Device/svg'

/** Marks what a member has won. */
export const CreditCoinIcon = (props: SvgProps) => (
  <Svg width={34} height={34} viewBox="0 0 34 34" {...props}>
    <Circle cx={17} cy={17} r={17} fill="#FBD960" />
    <Path d="M22.6 12.6a7 7 0 1 0 0 8.8" fill="none" stroke="white" strokeWidth={3.4} strokeLinecap="round" />
  </Svg>
)
