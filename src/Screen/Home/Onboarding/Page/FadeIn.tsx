/*
 * Fades its children in over 400 milliseconds, once for each mount.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'

/** The middle of a page; what it holds comes up softly. */
export const FadeIn = ({ children }: { children: ReactNode }) => {
  // Kept in state so that a new render goes on with the same value; to fade again, the component
  // has to be mounted anew.
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 400, useNativeDriver: nativeDriver }).start()
  }, [opacity])
  return <Animated.View style={[styles.middle, { opacity }]}>{children}</Animated.View>
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
})
