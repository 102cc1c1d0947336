import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, G, Path } from '@/Device/svg'
import { leftEar, OwlFace, rightEar } from '@/Resource/OwlDrawing'
import { owlColorsOf } from './owlColors'

interface Props {
  userId?: string
  size?: number | string
  /** Shifts the colours where they would tell who somebody is. */
  randomizeOffset?: number
  style?: StyleProp<ViewStyle>
}

const Beak = () => (
  <G strokeWidth={2} strokeLinejoin="round">
    <Path d="M108 128h20l-10 8z" fill="#DD6F73" stroke="#DD6F73" />
    <Path d="M108 128h20l-10-7z" fill="#F19396" stroke="#F19396" />
  </G>
)

/** The app's owl in the colours that stand for a member. */
export const CharacterThumbnailIcon = ({ userId, size = '32', randomizeOffset = 0, style }: Props) => {
  const { background, ear } = owlColorsOf(userId, randomizeOffset)
  return (
    <Svg width={size} height={size} viewBox="0 0 400 400.56" style={style}>
      <Circle cx={200} cy={200} r={200} fill={background} />
      <G transform="translate(-36 -2) scale(2)">
        {/* The body ends just above the circle's edge, which keeps the circle whole on a white page. */}
        <Path
          d="M52 30C64 44 90 50 118 50C146 50 172 44 184 30C195 52 194 74 187 96C193.1 120.3 193.6 146.9 186.8 169.4A97 97 0 0 1 49.2 169.4C42.4 146.9 42.9 120.3 49 96C42 74 41 52 52 30z"
          fill="#FFFFFF"
        />
        <Path d={leftEar + rightEar} fill={ear} />
        <Path
          d="M46 128C64 134 78 152 72 184M190 128C172 134 158 152 164 184"
          fill="none"
          stroke={background}
          strokeWidth={4}
          strokeLinecap="round"
        />
        <OwlFace eyes="#2D2820" glasses="#5D4C47" frame={5} Beak={<Beak />} />
      </G>
      {/* Sets pale grounds off from a white page; the others hide it. */}
      <Circle cx={200} cy={200} r={195} fill="none" stroke="#14161F" strokeOpacity={0.16} strokeWidth={10} />
    </Svg>
  )
}
