/*
 * Slides a sheet up from the bottom once its height is known, and down by the same height on a
 * dismissal. The sheet first waits far below the screen; its first layout gives the height, from
 * which one offset runs to 0. Hiding resets both the height and the offset, so the next showing
 * measures afresh.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useOneAnimation } from '@/Component/Motion/useOneAnimation'
import type { DismissableProps } from './ModalOptions'
import { ModalWindow } from './ModalWindow'
import { Overlay } from './Overlay'
import { Sheet } from './Sheet'

interface Props extends DismissableProps {
  /** What a screen reader calls it. */
  name: string
  visible: boolean
  children?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

/** Lower than any screen: where the sheet waits until its height is known. */
const OUT_OF_SIGHT = 2000

/** A sheet that slides in and out by itself while its ground stands still. */
export const AnimatedModal = ({
  name,
  visible,
  setModalVisible,
  options,
  children,
  containerStyle,
}: Props) => {
  const [offset] = useState(() => new Animated.Value(OUT_OF_SIGHT))
  const [sheetHeight, setSheetHeight] = useState(0)
  const play = useOneAnimation()

  // Each showing measures its own content.
  if (!visible && sheetHeight) setSheetHeight(0)

  // A translateY doesn't change the layout, so the height is right even while the sheet waits out
  // of sight. For a height of 400 the offset jumps from 2000 to 400, just below the edge, then
  // runs to 0.
  const showSheet = (height: number) => {
    // Later layouts in the same showing are ignored; otherwise content that changes its height
    // would start the slide again.
    if (sheetHeight) return
    setSheetHeight(height)
    offset.setValue(height)
    play(
      Animated.timing(offset, {
        toValue: 0,
        delay: 100,
        duration: 300,
        easing: Easing.bezier(0.15, 0.83, 0.64, 1),
        useNativeDriver: nativeDriver,
      }),
    )
  }

  // An owner may hide the sheet without a dismissal, which leaves the offset at 0; without this
  // reset the next showing would stand in place before its slide.
  useEffect(() => {
    if (!visible) offset.setValue(OUT_OF_SIGHT)
  }, [visible, offset])

  // With force set, neither the ground nor the back key closes the sheet; only the owner can,
  // through visible.
  const dismiss = () => {
    if (options?.force === true) return
    play(
      Animated.timing(offset, {
        toValue: sheetHeight,
        delay: 100,
        duration: 240,
        easing: Easing.bezier(0.42, 0, 1, 1),
        useNativeDriver: nativeDriver,
      }),
      () => {
        setModalVisible(false)
        options?.onModalClose?.()
      },
    )
  }

  return (
    <ModalWindow name={name} visible={visible} animationType="none" onRequestClose={dismiss}>
      <Overlay onPress={dismiss} style={styles.overlay}>
        <Animated.View
          style={{ transform: [{ translateY: offset }] }}
          onLayout={event => showSheet(event.nativeEvent.layout.height)}
        >
          <Sheet style={[styles.sheet, containerStyle]}>{children}</Sheet>
        </Animated.View>
      </Overlay>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  overlay: { justifyContent: 'flex-end', overflow: 'hidden' },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
})
