import Svg, { Path } from '@/Device/svg'

/** An arrow to the top of a list. */
export const TopPicture = ({ size = 24 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path
      d="M5 4.500h14M12 20V9M6.500 14L12 8.500l5.500 5.500"
      stroke="#4B4F5E"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
