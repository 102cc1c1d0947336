import Svg, { Path, Rect } from '@/Device/svg'

/** A page with a fold at its foot and a check mark: who has taken part. */
export const ParticipantsBookIcon = ({ size = 17 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 17 17" fill="none">
    <Rect x={3} y={1.5} width={11} height={14} rx={2} fill="#2467CE" />
    <Path d="M3 12h11v1.5a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z" fill="#8BBFF5" />
    <Path
      d="M6 6.8l1.8 1.8L11.2 5.2"
      stroke="white"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
