import { type ReactNode, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'

interface Props {
  /** How long it can be read, in milliseconds. */
  delay: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Shows once and fades away; it never takes a touch. */
export const FadingHint = ({ delay, style, children }: Props) => {
  const [opacity] = useState(() => new Animated.Value(1))
  const [fading] = useState(() =>
    Animated.timing(opacity, {
      toValue: 0,
      delay,
      duration: 400,
      easing: Easing.bezier(0.93, 0.02, 0.41, 0.82),
      useNativeDriver: nativeDriver,
    }),
  )
  return (
    <Animated.View onLayout={() => fading.start()} style={[styles.hint, style, { opacity }]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({ hint: { pointerEvents: 'none' } })
