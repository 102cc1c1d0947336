/*
 * Shows a card whose opacity and size both hang on one progress value, 0 when gone and 1 when
 * fully shown. When visible turns true, progress runs to 1; a dismissal by the ground or the back
 * key runs it back to 0 and hands play the callback that tells the owner.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useOneAnimation } from '@/Component/Motion/useOneAnimation'
import { themeColors } from '@/Component/Theme/theme'
import type { DismissableProps } from './ModalOptions'
import { ModalWindow } from './ModalWindow'
import { Overlay, TapGuard } from './Overlay'

const { grey } = themeColors()

interface Props extends DismissableProps {
  /** What a screen reader calls it. */
  name: string
  visible: boolean
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** A card in the middle that fades and grows in, and out again. */
export const AnimatedPopup = ({
  name,
  visible,
  setModalVisible,
  options,
  children,
  containerStyle,
}: Props) => {
  const [progress] = useState(() => new Animated.Value(0))
  const play = useOneAnimation()

  // biome-ignore lint/correctness/useExhaustiveDependencies: each showing plays it once
  useEffect(() => {
    if (!visible) return
    play(
      Animated.timing(progress, {
        toValue: 1,
        delay: 200,
        duration: 300,
        easing: Easing.bezier(0.15, 0.83, 0.64, 1),
        useNativeDriver: nativeDriver,
      }),
    )
  }, [visible])

  // Does nothing when forced. The owner's flag isn't cleared right here, since that would take the
  // window away before the fade could be seen.
  const dismiss = () => {
    if (options?.force === true) return
    play(
      Animated.timing(progress, {
        toValue: 0,
        duration: 360,
        easing: Easing.bezier(0.84, -0.3, 0.92, 0.59),
        useNativeDriver: nativeDriver,
      }),
      () => {
        setModalVisible(false)
        options?.onModalClose?.()
      },
    )
  }

  // At a progress of 0.5 the card has 0.8 of its size. The closing curve dips below 0 at first, so
  // progress rises a little over 1 and, as interpolate extends past its range, the card swells
  // slightly before it shrinks.
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] })
  return (
    <ModalWindow name={name} visible={visible} animationType="none" onRequestClose={dismiss}>
      <Overlay onPress={dismiss} style={styles.overlay}>
        <Animated.View style={[styles.card, { opacity: progress, transform: [{ scale }] }, containerStyle]}>
          <TapGuard style={styles.content}>{children}</TapGuard>
        </Animated.View>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center' },
  card: { borderRadius: 16, backgroundColor: grey.white },
  content: { flexShrink: 1 },
})
