import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { theme } from '@/Component/Theme/theme'

interface Point {
  x: number
  y: number
}

interface Props {
  children?: ReactNode
  /** Two or more. */
  colors?: string[]
  /** Fractions of the box's width and height. */
  start?: Point
  end?: Point
  /** Leaves the direction to the gradient: from the top down. */
  useAngle?: boolean
  style?: StyleProp<ViewStyle>
}

/** A box filled with a gradient, from the top right to the bottom left unless told otherwise. */
export const LinearGradeintContainer = ({
  children,
  colors: [first, second, ...others] = theme.color.gradient.purpleBlue,
  start = { x: 1, y: 0 },
  end = { x: 0, y: 1 },
  useAngle = false,
  style,
}: Props) => (
  <LinearGradient
    colors={[first, second, ...others]}
    start={useAngle ? undefined : start}
    end={useAngle ? undefined : end}
    style={style}
  >
    {children}
  </LinearGradient>
)
