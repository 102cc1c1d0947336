import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, G, Path } from 'react-native-svg'
import { owlColorsOf } from './owlColors'

interface Props {
  userId?: string
  size?: number | string
  /** Shuffles the colours of an anonymous vote's members for one visit. */
  randomizeOffset?: number
  style?: StyleProp<ViewStyle>
}

/** The owl that stands for a member. */
export const CharacterThumbnailIcon = ({ userId, size = '32', randomizeOffset = 0, style }: Props) => {
  const { background, ear } = owlColorsOf(userId, randomizeOffset)
  return (
    <Svg width={size} height={size} viewBox="0 0 400 400.56" style={style}>
      <Circle cx={200} cy={200} r={200} fill={background} />
      {/* The body ends just above the circle's edge, which keeps the circle whole on a white page. */}
      <Path
        d="M84 76C102 100 146 112 200 112C254 112 298 100 316 76C334 110 332 148 320 180C336 244 330 322 288 373a194 194 0 0 1-176 0C70 322 64 244 80 180C68 148 66 110 84 76z"
        fill="#fff"
      />
      <Path d="M88 100C100 116 116 124 134 128C128 144 112 154 96 156C86 138 84 118 88 100z" fill={ear} />
      <Path
        d="M312 100C300 116 284 124 266 128C272 144 288 154 304 156C314 138 316 118 312 100z"
        fill={ear}
      />
      <G fill="#fff" stroke={background} strokeWidth={8} strokeLinejoin="round">
        <Path d="M78 234C48 270 46 318 70 356C100 344 116 310 108 270C104 252 94 240 78 234z" />
        <Path d="M322 234C352 270 354 318 330 356C300 344 284 310 292 270C296 252 306 240 322 234z" />
      </G>
      <Circle cx={163} cy={190} r={11.48} fill="#2d2820" />
      <Circle cx={237} cy={190} r={11.48} fill="#2d2820" />
      <Circle cx={159} cy={186} r={3.51} fill="#fff" />
      <Circle cx={233} cy={186} r={3.51} fill="#fff" />
      <G strokeWidth={5} strokeLinejoin="round">
        <Path d="M191 222h18l-9 16z" fill="#dd6f73" stroke="#dd6f73" />
        <Path d="M186 210h28l-14 16z" fill="#f19396" stroke="#f19396" />
      </G>
      <G fill="none" stroke="#5d4c47" strokeWidth={2}>
        <Circle cx={163} cy={190} r={30.1} />
        <Circle cx={237} cy={190} r={30.1} />
        <Path d="M193.1 190q6.9-6 13.8 0" />
      </G>
    </Svg>
  )
}
