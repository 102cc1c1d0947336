import Svg, { Path, type SvgProps } from '@/Device/svg'

/** A pencil over an open square. */
export const RoutineEditIcon = (props: SvgProps) => (
  <Svg width={30} height={31} viewBox="0 0 30 31" fill="none" {...props}>
    <Path
      d="M14 6.500H9a3.500 3.500 0 0 0-3.500 3.500v11.500A3.500 3.500 0 0 0 9 25h11.500a3.500 3.500 0 0 0 3.500-3.500v-5M21.200 5.600a2.200 2.200 0 0 1 3.100 3.100L15.500 17.500l-4 1l1-4z"
      stroke="#AAB2C1"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
