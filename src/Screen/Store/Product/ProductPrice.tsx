/*
 * Shows a product's price in up to two rows: the former amount, struck through, above what the
 * member pays now. useProductPrice settles the figures and this component only places them. The
 * rate stands in the upper row for an ordinary discount and in the lower one for a first exchange,
 * where the tag takes its place.
 */
import { StyleSheet, View } from 'react-native'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { Product } from '@/Model/commerce'
import { font } from '@/Resource/font'
import { useProductPrice } from '../useProductPrice'

export const ProductPrice = ({ product }: { product: Product }) => {
  const { isFirstExchange, credit, before, rate } = useProductPrice(product)
  // A rate of 0 makes this false, which React draws as nothing. A first exchange at 450 instead of
  // 900 with rate 50 puts the tag and 900 above, 50% and 450 below.
  const rateText = rate > 0 && <H2 style={styles.rate}>{`${rate}%`}</H2>
  return (
    <View style={styles.block}>
      {before !== undefined && (
        <View style={styles.line}>
          {isFirstExchange ? <H3 style={styles.tag}>첫 교환 할인</H3> : rateText}
          <H3 style={styles.before}>{`${toLocaleString(before)} 크레딧`}</H3>
        </View>
      )}
      <View style={styles.line}>
        {isFirstExchange && rateText}
        <H1 style={styles.credit}>{`${toLocaleString(credit)} 크레딧`}</H1>
      </View>
    </View>
  )
}

const { grey, red, purple } = themeColors()
const styles = StyleSheet.create({
  block: { gap: moderateScale(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  tag: {
    paddingVertical: 3,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: purple.mild,
    ...font.medium,
    color: purple.text,
  },
  rate: { ...font.bold, color: red.warning },
  before: { color: grey.mild, textDecorationLine: 'line-through' },
  credit: { ...font.bold, fontSize: moderateScale(22) },
})
