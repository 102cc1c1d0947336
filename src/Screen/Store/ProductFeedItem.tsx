/*
 * Shows a product's picture, name and price on a pressable card and leaves the reaction to a press
 * to its caller. The figures come from useProductPrice, as on the product's own page, so both
 * places show the same price. Rows without content are left out: the picture, the former price,
 * the rate and the labels each depend on the data.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { H2, H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { Product } from '@/Model/commerce'
import { font } from '@/Resource/font'
import { useProductPrice } from './useProductPrice'

interface Props {
  product: Product
  /**
   * Also called for a sold-out product, since the card is never disabled.
   */
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A product as a card. */
export const ProductFeedItem = ({ product, onPress, style }: Props) => {
  // Without a first-exchange price, a product with price 1000, credit 900 and discountRate 10
  // shows 1000 struck through, then 10% and 900. With discountRate 0, before is undefined and only
  // the credit remains.
  const { isFirstExchange, credit, before, rate } = useProductPrice(product)
  // The fallback keeps a product without imageUrls from failing at the destructuring.
  const [picture] = product.imageUrls ?? []
  // Adds a label only; it is the product's page that disables the exchange.
  const isSoldOut = product.status === 'SOLD_OUT'
  return (
    <TouchableOpacity role="button" activeOpacity={0.8} onPress={onPress} style={style}>
      {picture && <FastImageContainer source={{ uri: picture }} style={styles.picture} />}
      <H2 numberOfLines={1} style={styles.name}>
        {product.name}
      </H2>
      {before !== undefined && <H4 style={styles.before}>{`${toLocaleString(before)} 크레딧`}</H4>}
      <View style={styles.line}>
        {rate > 0 && <H3 style={styles.rate}>{`${rate}%`}</H3>}
        <H3 style={styles.credit}>{`${toLocaleString(credit)} 크레딧`}</H3>
      </View>
      {(isFirstExchange || isSoldOut) && (
        <View style={styles.line}>
          {isFirstExchange && <H4 style={styles.tag}>첫 교환 할인</H4>}
          {isSoldOut && <H4 style={styles.soldOut}>일시 품절</H4>}
        </View>
      )}
    </TouchableOpacity>
  )
}

const { grey, purple, red } = themeColors()
const styles = StyleSheet.create({
  picture: { width: '100%', height: 170, borderRadius: 12 },
  name: { marginTop: moderateScale(8), ...font.medium },
  before: { marginTop: 2, color: grey.mild, textDecorationLine: 'line-through' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  rate: { ...font.bold, color: red.warning },
  credit: { ...font.bold },
  tag: { ...font.medium, color: purple.text },
  soldOut: { ...font.medium, color: red.warning },
})
