/** The browser draws by itself what phones need a kit for: a drawing costs no more than its elements. */
import type { CSSProperties, SVGProps } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** A few names of the app's styles are unknown to the browser. */
const toCss = (style: StyleProp<ViewStyle>): CSSProperties | undefined => {
  if (!style) return undefined
  const { transform, marginHorizontal, marginVertical, ...css } = StyleSheet.flatten(style)
  const moves = Array.isArray(transform)
    ? transform.flatMap(move => Object.entries(move).map(([name, by]) => `${name}(${by})`)).join(' ')
    : transform
  return {
    marginInline: marginHorizontal,
    marginBlock: marginVertical,
    transform: moves,
    ...css,
  } as CSSProperties
}

interface Props extends Omit<SVGProps<SVGSVGElement>, 'style'> {
  style?: StyleProp<ViewStyle>
}

/** In a narrow row it keeps its size, as on a phone. */
const Svg = ({ style, ...props }: Props) => <svg {...props} style={{ flexShrink: 0, ...toCss(style) }} />
export default Svg

/** In the browser a shape is its element's name. */
export const Circle = 'circle'
export const Ellipse = 'ellipse'
export const G = 'g'
export const Path = 'path'
export const Rect = 'rect'
