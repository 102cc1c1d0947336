import Svg, { Path } from '@/Device/svg'

/** The flame of votes that became hot. */
export const HotVotePicture = ({ size = 20 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path
      d="M12.600 1.500c.5 3.700 3 5.300 4.900 7.700c1.500 1.900 2.500 3.800 2.500 6.200a8 8 0 0 1-16 0c0-3.300 1.700-5.700 3.700-7.600c.2 1.500.7 2.500 1.700 3.200C9 7.500 10 4 12.600 1.500z"
      fill="#FF6B3D"
    />
    <Path
      d="M12.300 11.500c.3 1.700 1.300 2.500 2.200 3.600c.7.900 1.200 1.700 1.200 2.800a3.700 3.700 0 0 1-7.400 0c0-2.800 2.200-4.200 4-6.400z"
      fill="#FFD166"
    />
  </Svg>
)
