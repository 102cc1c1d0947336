import { useEffect, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useStore } from 'zustand'
import { CreateIcon } from '@/Component/Container'
import type { ListMotion } from '@/Component/List'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { moderateScale } from '@/Helper/scale'
import { TopPicture } from '@/Resource/TopPicture'

interface Props {
  /** Of the list below. */
  motion: ListMotion
  onPressTopIcon: () => void
  onPressCreateIcon: () => void
}

/** To the top, once that is far, and to a vote of one's own. Both make way for whoever reads on. */
export const FloatingButtons = ({ motion, onPressTopIcon, onPressCreateIcon }: Props) => {
  const far = useStore(motion, state => state.far)
  const goesDown = useStore(motion, state => state.goesDown)
  const translateX = useWayOut(goesDown)

  return (
    <Animated.View style={[styles.column, { transform: [{ translateX }] }]}>
      {far && (
        <CreateIcon accessibilityLabel="맨 위로" onPress={onPressTopIcon} style={[styles.button, styles.top]}>
          <TopPicture />
        </CreateIcon>
      )}
      <CreateIcon onPress={onPressCreateIcon} style={styles.button} />
    </Animated.View>
  )
}

const useWayOut = (isOut: boolean) => {
  const [way] = useState(() => new Animated.Value(0))
  const isStill = useReduceMotion()
  useEffect(() => {
    const sliding = Animated.timing(way, {
      toValue: isOut && !isStill ? WIDTH : 0,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    })
    sliding.start()
    return () => sliding.stop()
  }, [isOut, isStill, way])
  return way
}

const SIDE = moderateScale(18)
const WIDTH = moderateScale(54) + 2 * SIDE

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: SIDE,
    bottom: SIDE,
    gap: moderateScale(8),
    pointerEvents: 'box-none',
  },
  button: { boxShadow: '0 2px 8px rgba(31, 34, 51, 0.16)' },
  top: { backgroundColor: '#EEEEEE' },
})
