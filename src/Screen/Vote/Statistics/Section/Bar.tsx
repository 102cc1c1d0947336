/*
 * Draws one row of a bar chart: a title, a bar as long as the value's share of the scale, and the
 * count. The bar waits far to the left until the area reports its width, then slides in over half
 * a second. A value of zero draws no bar, only its count.
 */
import { useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { useOneAnimation } from '@/Component/Motion/useOneAnimation'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props {
  title: string
  value: number
  /**
   * The value that would fill the area: 3 on a scale of 12 is 25% wide. It must be above zero
   * whenever the value is, as the width is divided by it.
   */
  maxValue: number
  color: string
}

/**
 * Keeps the bar hidden until the first layout, while the width to slide across is still unknown.
 */
const OUT_OF_SIGHT = -1000

/** Slides in from the left once its place is known. */
export const Bar = ({ title, value, maxValue, color }: Props) => {
  const [offset] = useState(() => new Animated.Value(OUT_OF_SIGHT))
  const play = useOneAnimation()

  // Runs at each layout report, so a new width plays the slide again. Starting at minus the whole
  // area's width puts even the longest bar past the left edge, where the area clips it.
  const slideIn = (width: number) => {
    offset.setValue(-width)
    play(
      Animated.timing(offset, {
        toValue: 0,
        duration: 500,
        easing: Easing.bezier(0.93, 0.02, 0.41, 0.82),
        useNativeDriver: nativeDriver,
      }),
    )
  }

  return (
    <View style={styles.row}>
      <H4 style={styles.title}>{title}</H4>
      <View style={styles.area} onLayout={({ nativeEvent }) => slideIn(nativeEvent.layout.width)}>
        {value > 0 && (
          <Animated.View
            style={[
              styles.filler,
              { width: `${Math.floor((value * 100) / maxValue)}%`, backgroundColor: color },
              { transform: [{ translateX: offset }] },
            ]}
          />
        )}
        <H4 style={styles.count}>{`${value}명`}</H4>
      </View>
    </View>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  title: { width: '16%', minWidth: 72, color: grey.main },
  // The longest bar leaves room for its own number.
  area: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    paddingRight: moderateScale(48),
    overflow: 'hidden',
  },
  filler: { flexShrink: 0, height: 7, borderRadius: 4 },
  count: { flexShrink: 0, color: grey.deep },
})
