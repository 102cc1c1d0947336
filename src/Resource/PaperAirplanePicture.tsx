import Svg, { Path } from '@/Device/svg'

/** Sends what was written. */
export const PaperAirplanePicture = ({ size = 24, color = '#654CF0' }: { size?: number; color?: string }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M3.2 10.6L20 3.2c.6-.3 1.2.3 1 .9L15.2 20.8c-.3.7-1.2.8-1.6.1L10.5 14z" fill={color} />
    <Path d="M3.2 10.6c-.7.3-.7 1.2 0 1.5L10.5 14L20.8 3.3z" fill={color} fillOpacity={0.6} />
  </Svg>
)
