import { useEffect, useState } from 'react'
import { Animated, Easing, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const COLORS = ['#654CF0', '#A498F5', '#E3DEFF', '#2F7FDC', '#8BBFF5', '#FF8F1F', '#FFD166', '#FF7A9A']
const PIECES = 44
const FALL_TIME = 6000

/** The same paper falls every time: each piece's place, start and turn follow from its number. */
const pieces = Array.from({ length: PIECES }, (_, index) => {
  const spread = (seed: number) => {
    const noise = Math.abs(Math.sin(index * 12.9898 + seed) * 43758.5453)
    return noise - Math.floor(noise)
  }
  return {
    left: (index + spread(1)) / PIECES,
    start: spread(2),
    sway: 12 + 20 * spread(3),
    turns: 1 + Math.floor(3 * spread(4)),
    width: 6 + 4 * spread(5),
    height: index % 3 === 0 ? 6 : 12,
    round: index % 5 === 0,
    color: COLORS[index % COLORS.length],
  }
})

/** Paper that rains over its box for as long as it is on the screen. */
export const CelebrateLottie = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [time] = useState(() => new Animated.Value(0))
  const [box, setBox] = useState({ width: 0, height: 0 })

  useEffect(() => {
    const rain = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: FALL_TIME,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    rain.start()
    return () => rain.stop()
  }, [time])

  return (
    <View
      aria-hidden
      pointerEvents="none"
      style={[styles.box, style]}
      onLayout={event => setBox(event.nativeEvent.layout)}
    >
      {box.height > 0 &&
        pieces.map(({ left, start, sway, turns, width, height, round, color }, index) => {
          // A piece is `start` of its way down when the time begins, and begins anew once it has arrived.
          const onItsWay = (at: (way: number) => number) => ({
            inputRange: [0, 1 - start, 1 - start + 0.0001, 1.0002],
            outputRange: [at(start), at(1), at(0), at(start)],
          })
          const turn = onItsWay(way => way * turns * 360)
          return (
            <Animated.View
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces never change
              key={index}
              style={[
                styles.piece,
                { left: left * box.width, width, height, backgroundColor: color },
                round && { height: width, borderRadius: width },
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
  piece: { position: 'absolute', top: 0, borderRadius: 2 },
})
