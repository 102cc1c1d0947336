/*
 * Draws a calculator on a ground of 24 by 24, scaled to `size`.
 */
import Svg, { Path, Rect } from '@/Device/svg'

/**
 * Each key is a stroke 0.01 long, which its round caps swell into a dot 2.2 wide.
 */
export const CalculatorPicture = ({ size = 22 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Rect x={4} y={2.5} width={16} height={19} rx={3} fill="#2467CE" />
    <Rect x={7} y={5.5} width={10} height={4.5} rx={1} fill="#DDEBFD" />
    <Path
      d="M8.3 13.5h.01M12 13.5h.01M15.7 13.5h.01M8.3 17.5h.01M12 17.5h.01M15.7 17.5h.01"
      stroke="#FFFFFF"
      strokeWidth={2.2}
      strokeLinecap="round"
    />
  </Svg>
)
