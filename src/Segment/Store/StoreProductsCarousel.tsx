/*
 * Shows product pictures that roll by in a strip, each on a round disc. The names in the list
 * serve both as React keys and as parts of the picture addresses, and RollingStrip receives the
 * finished cells together with their width.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { RollingStrip } from '@/Component/Motion/RollingStrip'
import { RESOURCE_ENDPOINT_PREFIX } from '@/Model/settings'

/**
 * Each name has to be unique and to fit a picture on the resource server: 'coffee' is loaded from
 * products/login-coffee.png.
 */
const products = ['chicken', 'coffee', 'hamburger', 'icecream', 'megabox', 'naverpay']
/**
 * The strip and the cell style must use the same width. A disc of 64 centred in 74 leaves 5 free
 * on either side.
 */
const CELL_WIDTH = 74
const DISC = 64

/** Gifts that roll by without end. */
export const StoreProductsCarousel = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <RollingStrip
    cellWidth={CELL_WIDTH}
    cells={products.map(product => (
      <View key={product} style={styles.cell}>
        <View style={styles.disc}>
          <FastImageContainer
            source={{ uri: `${RESOURCE_ENDPOINT_PREFIX}/products/login-${product}.png` }}
            fitOnHeight
            style={styles.picture}
          />
        </View>
      </View>
    ))}
    style={[styles.window, style]}
  />
)

const styles = StyleSheet.create({
  window: { alignSelf: 'center', width: '100%' },
  cell: { alignItems: 'center', width: CELL_WIDTH },
  // Sets the white parts of a picture off from the page.
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    backgroundColor: '#EEF1F8',
    overflow: 'hidden',
  },
  picture: { height: 50 },
})
