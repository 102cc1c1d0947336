import Svg, { Path } from '@/Device/svg'

/** Two squares, one behind the other. */
export const CopyIcon = () => (
  <Svg width={20} height={20} viewBox="0 0 24 24" fill="none">
    <Path
      d="M5.5 8.5h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2zM8.5 5.5a2 2 0 0 1 2-2M13.5 3.5h2M18.5 3.5a2 2 0 0 1 2 2M20.5 8.5v2M20.5 13.5a2 2 0 0 1-2 2"
      stroke="#000000"
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
