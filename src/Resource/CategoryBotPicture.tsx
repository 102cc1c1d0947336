import Svg, { Circle, Path, Rect } from '@/Device/svg'

/** The helper that knows which kinds of votes a member likes. */
export const CategoryBotPicture = ({ size = 20 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24">
    <Path d="M12 6V3" stroke="#7559EE" strokeWidth={2} strokeLinecap="round" />
    <Circle cx={12} cy={2.5} r={1.8} fill="#FFB020" />
    <Rect x={1.5} y={11} width={3} height={6} rx={1.5} fill="#A498F5" />
    <Rect x={19.5} y={11} width={3} height={6} rx={1.5} fill="#A498F5" />
    <Rect x={3.5} y={6} width={17} height={15} rx={5} fill="#7559EE" />
    <Rect x={6} y={9} width={12} height={7} rx={3.5} fill="#FFFFFF" />
    <Circle cx={9.5} cy={12.5} r={1.4} fill="#2E313D" />
    <Circle cx={14.5} cy={12.5} r={1.4} fill="#2E313D" />
  </Svg>
)
