import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { FALL_TIME, pieces } from './fallingPaper'

type Piece = (typeof pieces)[number]

/** The browser moves the paper by itself, beside the app's own code. */
const animate = (element: HTMLElement, transform: string[], { start }: Piece) =>
  element.animate({ transform }, { duration: FALL_TIME, delay: -start * FALL_TIME, iterations: Infinity })

/** A column as high as the box falls through it, with a piece of paper at its top. */
const Paper = (piece: Piece) => {
  const { left, sway, turns, look } = piece
  const fall = (column: HTMLDivElement) => {
    const falling = animate(column, ['translateY(-20px)', 'translateY(calc(100% + 20px))'], piece)
    return () => falling.cancel()
  }
  const flutter = (paper: HTMLDivElement) => {
    const places = [0, sway, 0, -sway, 0]
    const fluttering = animate(
      paper,
      places.map((x, quarter) => `translateX(${x}px) rotate(${turns * quarter * 90}deg)`),
      piece,
    )
    return () => fluttering.cancel()
  }
  return (
    <div ref={fall} style={{ position: 'absolute', top: 0, left: `${left * 100}%`, height: '100%' }}>
      <div ref={flutter} style={look} />
    </div>
  )
}

/** Paper that rains over its box for as long as it is on the screen. */
export const CelebrateLottie = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  if (useReduceMotion()) return null
  return (
    <View aria-hidden style={[styles.box, style]}>
      {pieces.map(piece => (
        <Paper key={piece.left} {...piece} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden', pointerEvents: 'none' },
})
