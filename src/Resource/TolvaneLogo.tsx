import Svg, { Circle, Path } from 'react-native-svg'

interface Props {
  color?: string
  /** A length, or a share of the container. */
  width?: number | `${number}%`
}

/** The full logo. Its O is the owl's eye. */
export const TolvaneLogo = ({ color = '#654CF0', width = '100%' }: Props) => (
  <Svg
    width={width}
    viewBox="0 0 156 32"
    accessible
    accessibilityRole="image"
    accessibilityLabel="톨바네"
    style={{ aspectRatio: 156 / 32 }}
  >
    <Path
      d="M4 5h18M13 5v22M62 5v22h12M78 5l8.5 22L95 5M97 27l8.5-22L114 27M121 27V5l14 22V5M152 5h-10v22h10M142 16h9"
      fill="none"
      stroke={color}
      strokeWidth={5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={41} cy={16} r={11} fill="none" stroke={color} strokeWidth={5} />
    <Circle cx={41} cy={16} r={4} fill={color} />
  </Svg>
)
