/*
 * Draws an owl's face and lettering as filled shapes of one colour on a ground of 352 by 106. The
 * even-odd rule cuts the glasses, their bridge and the beak out of the head, so whatever lies
 * behind shows through, and the pupils are laid into the openings as circles of their own. The
 * aspect ratio stands before the caller's style, which may therefore override it; with a width of
 * 176 alone, the height becomes 53.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, Path } from '@/Device/svg'

interface Props {
  /**
   * Fills the head, the pupils and the letters alike; the openings take no colour.
   */
  color?: string
  /** Give it a width: the height follows. */
  style?: StyleProp<ViewStyle>
}

/** The owl's face and the name, on nothing. */
export const Logo = ({ color = '#654CF0', style }: Props) => (
  <Svg viewBox="0 0 352 106" fill={color} style={[{ aspectRatio: 352 / 106 }, style]} aria-label="톨바네">
    <Path
      fillRule="evenodd"
      d="M4 8C16 18 30 22 46 22C62 22 76 18 88 8C94 24 93 36 90 46C97 78 82 101 46 101C10 101-5 78 2 46C-1 36-2 24 4 8zM28 34a15 15 0 1 0 0 30a15 15 0 0 0 0-30zM64 34a15 15 0 1 0 0 30a15 15 0 0 0 0-30zM39 69h14l-7 10zM42.9 45.5h6.2v4h-6.2z"
    />
    <Circle cx={29} cy={49} r={7} />
    <Circle cx={63} cy={49} r={7} />
    <Path
      transform="translate(102 0)"
      d="M75.6 34.1L26.2 34.1L26.2 30.9L72.8 30.9L72.8 21.8L26.2 21.8L26.2 18.6L74.7 18.6L74.7 9L12.2 9L12.2 43.6L35.9 43.6L35.9 47.8L2.6 47.8L2.6 57.9L83.9 57.9L83.9 47.8L50.1 47.8L50.1 43.6L75.6 43.6M74.3 61.2L11.6 61.2L11.6 71L60.4 71L60.4 74.2L11.6 74.2L11.6 96.9L76.5 96.9L76.5 86.9L25.5 86.9L25.5 83.5L74.3 83.5M157.9 7.7L143.8 7.7L143.8 97.4L157.9 97.4L157.9 52.4L170.6 52.4L170.6 40.7L157.9 40.7M103.4 14.8L89.3 14.8L89.3 76.9L133.5 76.9L133.5 14.8L119.6 14.8L119.6 35.9L103.4 35.9M103.4 65.4L103.4 46.8L119.6 46.8L119.6 65.4M188.5 15.9L174.3 15.9L174.3 76.3L180.8 76.3C192.5 76.4 202.1 76 212.8 73.5L210.9 61.8C203.2 63.5 196.2 64.1 188.5 64.3M249.1 7.7L235.9 7.7L235.9 97.4L249.1 97.4M229.9 9.3L216.7 9.3L216.7 35.6L199.6 35.6L199.6 46.8L216.7 46.8L216.7 93.6L229.9 93.6"
    />
  </Svg>
)
