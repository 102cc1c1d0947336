import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { KeyboardAvoidingContainer } from '@/Component/Container/KeyboardAvoidingContainer'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { moderateScale } from '@/Helper/scale'
import { useToastStore } from '@/Helper/toast'
import { toastConfig } from './toastConfig'

/** Draws the toast of the moment. The app starts without it. */
export const ToastLayer = () => {
  const toast = useToastStore(state => state.toast)
  const [drawn, setDrawn] = useState(toast)
  const [progress] = useState(() => new Animated.Value(0))
  // A toast that has had its time is drawn until it has faded.
  if (toast && toast !== drawn) setDrawn(toast)

  useEffect(() => {
    if (toast) progress.setValue(0)
    const fading = Animated.timing(progress, {
      toValue: toast ? 1 : 0,
      duration: 180,
      useNativeDriver: nativeDriver,
    })
    fading.start(({ finished }) => finished && !toast && setDrawn(null))
    return () => fading.stop()
  }, [toast, progress])

  const isTop = drawn?.position === 'top'
  const shift = progress.interpolate({ inputRange: [0, 1], outputRange: [isTop ? -24 : 24, 0] })
  return (
    <KeyboardAvoidingContainer style={[styles.layer, isTop ? styles.top : styles.bottom]}>
      {drawn && (
        <Animated.View
          role="alert"
          style={[
            styles.toast,
            !isTop && styles.toastAtBottom,
            { opacity: progress, transform: [{ translateY: shift }] },
          ]}
        >
          {toastConfig[drawn.type](drawn)}
        </Animated.View>
      )}
    </KeyboardAvoidingContainer>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  top: { justifyContent: 'flex-start' },
  bottom: { justifyContent: 'flex-end' },
  toast: { alignItems: 'center' },
  // Clear of the tabs and of a screen's bottom buttons; what it covers all the same can be pressed through it.
  toastAtBottom: { marginBottom: moderateScale(100), pointerEvents: 'none' },
})
