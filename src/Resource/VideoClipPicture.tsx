import Svg, { Circle, Path, Rect } from '@/Device/svg'

/** Stands where a video will be. */
export const VideoClipPicture = ({ size = 100 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" aria-hidden>
    <Rect x={14} y={26} width={72} height={50} rx={10} fill="#C4BEE4" />
    <Rect x={14} y={20} width={72} height={50} rx={10} fill="#7559EE" />
    <Circle cx={50} cy={45} r={15} fill="#FFFFFF" />
    <Path d="M46 38v14l11-7z" fill="#654CF0" stroke="#654CF0" strokeWidth={3} strokeLinejoin="round" />
    <Path d="M24 82h52" stroke="#A498F5" strokeWidth={4} strokeLinecap="round" />
  </Svg>
)
