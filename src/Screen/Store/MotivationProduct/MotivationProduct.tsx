/*
 * Draws one product as a row of a radio group, with picture, name, price in credits and a check
 * mark. The row holds no state: the parent says whether it is selected and decides what a press
 * does. The prices come from a shared hook, which also gives the former price and the discount
 * rate.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { CheckSymbol } from '@/Component/Symbol'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import type { Product } from '@/Model/commerce'
import { font } from '@/Resource/font'
import { useProductPrice } from '../useProductPrice'

interface Props {
  product: Product
  selected: boolean
  onPress: () => void
}

export const MotivationProduct = ({ product, selected, onPress }: Props) => {
  const { credit, before, rate } = useProductPrice(product)
  // Without imageUrls this is undefined and the row has no picture at all. With them, the
  // product's icon is preferred and the first image only steps in when there is no icon.
  const [picture] = product.imageUrls ?? []
  // The struck-out price appears whenever a former one is given, even 0. The rate is compared with
  // 0 because a bare 0 would itself be drawn: a rate of 20 adds " 20%" behind the price, a rate of
  // 0 adds nothing.
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={selected}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.row}
    >
      {picture && (
        <FastImageContainer
          source={{ uri: product.iconImageUrl || picture }}
          contentFit="contain"
          style={styles.picture}
        />
      )}
      <View style={styles.middle}>
        <H2 numberOfLines={1} style={styles.name}>
          {product.name}
        </H2>
        {before !== undefined && <H3 style={styles.before}>{`${toLocaleString(before)}크레딧`}</H3>}
        <H3 style={styles.credit}>
          {`${toLocaleString(credit)}크레딧`}
          {rate > 0 && <H3 style={styles.rate}>{` ${rate}%`}</H3>}
        </H3>
      </View>
      <View style={[styles.check, selected && styles.checked]}>
        <CheckSymbol size={18} color={selected ? grey.white : grey.unfocused} />
      </View>
    </TouchableOpacity>
  )
}

const { grey, purple, red } = themeColors()
/**
 * The check mark is a circle because its radius of 12 is half its side of 24. The middle column
 * takes the free width, so the circles of all rows line up at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    paddingVertical: moderateScale(12),
  },
  picture: { width: moderateScale(60), height: moderateScale(60), borderRadius: 12 },
  middle: { flex: 1, gap: 2 },
  name: { ...font.medium },
  before: { color: grey.mild, textDecorationLine: 'line-through' },
  credit: { ...font.semibold },
  rate: { ...font.semibold, color: red.warning },
  check: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: grey.unfocused,
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  checked: { borderColor: purple.main, backgroundColor: purple.main },
})
