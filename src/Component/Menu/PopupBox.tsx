/*
 * Shows one open popup in two passes. The first lays the box out at the top left with zero
 * opacity, only to learn its size; placePopup turns that size into a position, and then the fade
 * and the keyboard focus begin. A press on the ground, the back key or, on the web, focus leaving
 * the box calls close, and the host unmounts it.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { backKey } from '@/Device/backKey'
import { lendFocus } from './lendFocus'
import { type Frame, placePopup } from './placePopup'

export interface OpenPopup {
  trigger: Frame
  screen: Frame
  isBelow: boolean
  /** Draws the box; a menu may choose its width by the trigger's or the screen's. */
  draw: (room: { trigger: Frame; screen: Frame }) => ReactNode
}

/** An open popup. It has a file of its own because the app starts without it. */
export const PopupBox = ({ trigger, screen, isBelow, draw, close }: OpenPopup & { close: () => void }) => {
  const [box, setBox] = useState<{ width: number; height: number }>()
  const [opacity] = useState(() => new Animated.Value(0))
  const list = useRef<View>(null)
  // A later layout may move the box again but leaves this true, so neither the focus nor the fade
  // starts over.
  const isPlaced = box !== undefined

  // The host passes a new close on each of its renders; as an effect event it can't rerun the
  // focus effect, which would give the focus back and take it anew.
  const leave = useEffectEvent(close)
  useEffect(() => (isPlaced ? lendFocus(list.current, leave) : undefined), [isPlaced])

  useEffect(() => {
    if (!isPlaced) return
    const fading = Animated.timing(opacity, { toValue: 1, duration: 120, useNativeDriver: nativeDriver })
    fading.start()
    return () => fading.stop()
  }, [isPlaced, opacity])

  useEffect(
    () =>
      backKey.onPress(() => {
        close()
        return true
      }),
    [close],
  )

  return (
    <View aria-modal style={styles.layer}>
      <Pressable accessible={false} tabIndex={-1} testID="ground" onPress={close} style={styles.outside} />
      <Animated.View
        ref={list}
        onLayout={event => setBox(event.nativeEvent.layout)}
        style={[styles.box, { opacity }, box && placePopup({ trigger, screen, box, isBelow })]}
      >
        {draw({ trigger, screen })}
      </Animated.View>
    </View>
  )
}

/**
 * With box-none, a press on an empty part of the box, such as a menu's top margin, falls through
 * to the ground and closes the popup.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1000 },
  outside: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0, cursor: 'auto' },
  box: { position: 'absolute', top: 0, left: 0, pointerEvents: 'box-none' },
})
