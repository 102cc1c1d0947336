import { Circle, Ellipse, G, Path, type TransformProps } from 'react-native-svg'

interface Props {
  asleep?: boolean
  transform?: TransformProps['transform']
}

/** The app's owl for larger pictures, on a ground of 100 by 100. */
export const OwlDrawing = ({ asleep = false, transform }: Props) => (
  <G transform={transform}>
    <Path
      d="M24 18C31 28 41 31 50 31C59 31 69 28 76 18C83 29 83 40 79 49C85 65 82 82 71 90C59 97 41 97 29 90C18 82 15 65 21 49C17 40 17 29 24 18z"
      fill="#A498F5"
    />
    <Path
      d="M21 58C12 66 12 79 20 87C29 82 31 68 21 58zM79 58C88 66 88 79 80 87C71 82 69 68 79 58z"
      fill="#7559EE"
    />
    <Ellipse cx={50} cy={77} rx={19} ry={16} fill="#F5F3FF" />
    <Path
      d="M42 72q3 4 6 0M52 72q3 4 6 0M47 81q3 4 6 0"
      fill="none"
      stroke="#C4BEE4"
      strokeWidth={2}
      strokeLinecap="round"
    />
    <Circle cx={38} cy={48} r={12} fill="#FFFFFF" />
    <Circle cx={62} cy={48} r={12} fill="#FFFFFF" />
    {asleep ? (
      <Path
        d="M32 48q6 6 12 0M56 48q6 6 12 0"
        fill="none"
        stroke="#2E313D"
        strokeWidth={3}
        strokeLinecap="round"
      />
    ) : (
      <>
        <Circle cx={39} cy={48} r={6} fill="#2E313D" />
        <Circle cx={61} cy={48} r={6} fill="#2E313D" />
        <Circle cx={37} cy={46} r={2} fill="#FFFFFF" />
        <Circle cx={59} cy={46} r={2} fill="#FFFFFF" />
      </>
    )}
    <Path d="M46 55h8l-4 7z" fill="#FF8F1F" stroke="#FF8F1F" strokeWidth={2} strokeLinejoin="round" />
  </G>
)
