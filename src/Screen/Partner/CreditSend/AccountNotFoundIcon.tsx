import Svg, { Circle, Path } from '@/Device/svg'

/** Somebody of whom nothing is known. */
export const AccountNotFoundIcon = () => (
  <Svg width={28} height={28} viewBox="0 0 28 28" aria-hidden>
    <Circle cx={14} cy={9.5} r={7.5} fill="#8F84D0" />
    <Path d="M2.5 27c0-5.5 5-8.5 11.5-8.5S25.5 21.5 25.5 27z" fill="#8F84D0" />
    <Path
      d="M11.8 7.8c0-3 4.6-3 4.6-.2c0 1.8-2.3 1.9-2.3 3.7M14.1 13.6v.1"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
