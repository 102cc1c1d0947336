import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, G, Path } from '@/Device/svg'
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
        d="M92 70C112 100 154 112 200 112C246 112 288 100 308 70C326 110 338 170 338 240C338 300 322 346 288 373a194 194 0 0 1-176 0C78 346 62 300 62 240C62 170 74 110 92 70z"
        fill="#fff"
      />
      <Path d="M96 96C107 113 124 123 143 127C137 144 118 154 98 155C89 137 88 116 96 96z" fill={ear} />
      <Path d="M304 96C293 113 276 123 257 127C263 144 282 154 302 155C311 137 312 116 304 96z" fill={ear} />
      <G fill="#fff" stroke={background} strokeWidth={8} strokeLinejoin="round">
        <Path d="M62 232C102 244 124 290 110 344C107 356 98 360 90 352C64 328 50 282 54 250C55 242 58 236 62 232z" />
        <Path d="M338 232C298 244 276 290 290 344C293 356 302 360 310 352C336 328 350 282 346 250C345 242 342 236 338 232z" />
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
