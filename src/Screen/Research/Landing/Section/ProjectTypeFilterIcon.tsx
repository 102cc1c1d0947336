import Svg, { Circle, Path } from '@/Device/svg'

/** Two sliders. */
export const ProjectTypeFilterIcon = () => (
  <Svg
    width={24}
    height={24}
    viewBox="0 0 24 24"
    fill="none"
    stroke="#333333"
    strokeWidth={1.6}
    strokeLinecap="round"
  >
    <Path d="M5 8.5h7.5M17.5 8.5H19M5 15.5h1.5M11.5 15.5H19" />
    <Circle cx={15} cy={8.5} r={2.3} />
    <Circle cx={9} cy={15.5} r={2.3} />
  </Svg>
)
