/*
 * Moves all the paper with one native animation: a single value runs from 0 to 1 in `FALL_TIME`
 * and starts over, and each piece derives its height, sway and rotation from it. The box has to be
 * measured first, because the fall is computed from its height. With reduced motion there is
 * neither a loop nor a view.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useReduceMotion } from '@/Component/Motion/useReduceMotion'
import { FALL_TIME, pieces } from './fallingPaper'

/** Paper that rains over its box for as long as it is on the screen. */
export const CelebrateLottie = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  // Kept in state so that every render interpolates the same value the loop is driving.
  const [time] = useState(() => new Animated.Value(0))
  const [box, setBox] = useState({ width: 0, height: 0 })

  const isStill = useReduceMotion()

  // A change of the setting runs this again: the cleanup stops the old loop before a new one may
  // start.
  useEffect(() => {
    if (isStill) return
    const rain = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: FALL_TIME,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    rain.start()
    return () => rain.stop()
  }, [time, isStill])

  if (isStill) return null
  // The box is rendered empty at first; its layout event brings the size, and with it the pieces.
  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.box, style]}
      onLayout={event => setBox(event.nativeEvent.layout)}
    >
      {box.height > 0 &&
        pieces.map(({ left, start, sway, turns, look }) => {
          // A piece is `start` of its way down when the time begins, and begins anew once it has arrived.
          const onItsWay = (at: (way: number) => number) => ({
            inputRange: [0, 1 - start, 1 - start + 0.0001, 1.0002],
            outputRange: [at(start), at(1), at(0), at(start)],
          })
          // With `start` 0.25 and `turns` 2 the degrees go from 180 at time 0 to 720 at 0.75, jump
          // to 0 at 0.7501 and are back near 180 at time 1, so the restart of the loop isn't seen.
          // Turns are whole numbers, which hides the jump as well. The range ends at 1.0002 to
          // keep rising even for a `start` of 0: 0, 1, 1.0001, 1.0002.
          const turn = onItsWay(way => way * turns * 360)
          return (
            <Animated.View
              key={left}
              style={[
                styles.piece,
                look,
                { left: left * box.width },
                {
                  transform: [
                    { translateY: time.interpolate(onItsWay(way => -20 + way * (box.height + 40))) },
                    {
                      translateX: time.interpolate({
                        inputRange: [0, 0.25, 0.5, 0.75, 1],
                        outputRange: [0, sway, 0, -sway, 0],
                      }),
                    },
                    {
                      rotate: time.interpolate({
                        ...turn,
                        outputRange: turn.outputRange.map(degrees => `${degrees}deg`),
                      }),
                    },
                  ],
                },
              ]}
            />
          )
        })}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: '100%', height: '100%', overflow: 'hidden' },
  piece: { position: 'absolute', top: 0 },
})
