/*
 * Floats a column of buttons over a list and slides it off to the right while the reader moves
 * down. The list's scrolling feeds the `motion` store, and this component only reads from it.
 * `far` decides whether the button to the top exists, `goesDown` whether the column is in view.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useStore } from 'zustand'
import { CreateIcon } from '@/Component/Container'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { moderateScale } from '@/Helper/scale'
import { TopPicture } from '@/Resource/TopPicture'
import type { ListMotion } from './listMotion'

interface Props {
  /** Of the list below. */
  motion: ListMotion
  onPressTopIcon: () => void
  /** The way to something of one's own. */
  CreateButton: ReactNode
}

/** To the top, once that is far, and to something of one's own. Both make way for whoever reads on. */
export const FloatingButtons = ({ motion, onPressTopIcon, CreateButton }: Props) => {
  // Two narrow selectors: scrolling renders this anew only when one of the two answers changes,
  // not at each step.
  const far = useStore(motion, state => state.far)
  const goesDown = useStore(motion, state => state.goesDown)
  const translateX = useWayOut(goesDown)

  return (
    <Animated.View style={[styles.column, { transform: [{ translateX }] }]}>
      {far && (
        <CreateIcon accessibilityLabel="맨 위로" onPress={onPressTopIcon} style={styles.top}>
          <TopPicture />
        </CreateIcon>
      )}
      {CreateButton}
    </Animated.View>
  )
}

const useWayOut = (isOut: boolean) => {
  const [way] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()
  useEffect(() => {
    // Starts from wherever the column stands, so a change of direction midway turns it around
    // without a jump. With reduced motion the duration is 0 and it moves at once.
    const sliding = Animated.timing(way, {
      toValue: isOut ? WAY_OUT : 0,
      duration: isStill ? 0 : 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    })
    sliding.start()
    return () => sliding.stop()
  }, [isOut, isStill, way])
  return way
}

const SIDE = moderateScale(18)
/**
 * Has to exceed the column's width plus `SIDE`, or a strip of a wide button stays visible.
 */
const WAY_OUT = moderateScale(180)

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: SIDE,
    bottom: SIDE,
    alignItems: 'flex-end',
    gap: moderateScale(8),
    pointerEvents: 'box-none',
  },
  top: { backgroundColor: '#EEEEEE' },
})
