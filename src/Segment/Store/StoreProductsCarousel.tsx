import { useEffect, useState } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'

const products = ['chicken', 'coffee', 'hamburger', 'icecream', 'megabox', 'naverpay']
const CELL_WIDTH = 74
const CELL_HEIGHT = 64
const TIME_PER_PRODUCT = 1_200
const STRIP_WIDTH = products.length * CELL_WIDTH

/** Gifts that roll by without end. */
export const StoreProductsCarousel = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const [offset] = useState(() => new Animated.Value(0))

  useEffect(() => {
    const rolling = Animated.loop(
      Animated.timing(offset, {
        toValue: -STRIP_WIDTH,
        duration: products.length * TIME_PER_PRODUCT,
        easing: Easing.linear,
        useNativeDriver: nativeDriver,
      }),
    )
    rolling.start()
    return () => rolling.stop()
  }, [offset])

  return (
    <View aria-hidden style={[styles.window, style]}>
      <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
        {/* The second half repeats the first: nobody sees the strip begin anew. */}
        {['first', 'second'].map(half =>
          products.map(product => (
            <View key={`${half} ${product}`} style={styles.cell}>
              <View style={styles.frame}>
                <FastImageContainer
                  source={{ uri: `${RESOURCE_ENDPOINT_PREFIX}/products/login-${product}.png` }}
                  fitOnHeight
                  style={styles.picture}
                />
              </View>
            </View>
          )),
        )}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: { alignSelf: 'center', width: '100%', maxWidth: STRIP_WIDTH, overflow: 'hidden' },
  strip: { flexDirection: 'row', width: STRIP_WIDTH },
  cell: { flexShrink: 0, alignItems: 'center', width: CELL_WIDTH },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CELL_HEIGHT,
    height: CELL_HEIGHT,
    borderWidth: 1,
    borderColor: '#f3f6fb',
    borderRadius: CELL_HEIGHT / 2,
    overflow: 'hidden',
  },
  picture: { height: CELL_HEIGHT },
})
