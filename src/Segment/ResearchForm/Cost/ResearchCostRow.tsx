/*
 * Shows a bill's price in a bar, with the struck price before it when there is a reduction. A
 * picture of the discount floats above the bar. Both the texts and the choice of discount come
 * from `costTexts`.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ResearchBill } from '@/Model/research'
import { DiscountTooltipPicture } from '@/Resource/DiscountTooltipPicture'
import { font } from '@/Resource/font'
import { ResearchUploadMethodImage } from '../Method/ResearchUploadMethodImage'
import { getCostTexts, getShownDiscount } from './costTexts'

interface Props {
  bill: ResearchBill
  /**
   * Scales both prices, and counts as 1 when left out. The struck one is floored before scaling:
   * 1005 becomes 1105 with VAT, and 3315 at a factor of 3.
   */
  multiplier?: number
}

/** The expected cost, above the buttons at a form's foot. */
export const ResearchCostRow = ({ bill, multiplier }: Props) => {
  // A coupon goes before a partner discount, and that before a student one. This is decided apart
  // from `struckPrice`, so either can appear without the other.
  const discount = getShownDiscount(bill)
  const { price, struckPrice } = getCostTexts(bill, multiplier)
  return (
    <View style={styles.bar}>
      {discount && (
        <View style={styles.tooltip}>
          <DiscountTooltipPicture discount={discount} />
        </View>
      )}
      <ResearchUploadMethodImage uploadMethod={bill.uploadMethod} />
      <Text style={styles.label}>예상 등록 비용</Text>
      {struckPrice && <Text style={styles.struck}>{struckPrice}</Text>}
      <Text style={styles.price}>{price}</Text>
    </View>
  )
}

const { grey, blue } = themeColors()
/**
 * `bottom: '100%'` lifts the tooltip over the bar's upper edge, and its absolute position keeps it
 * from taking room. `flex: 1` on the label pushes the prices to the right.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(52),
    paddingHorizontal: moderateScale(16),
    backgroundColor: blue.mild,
  },
  // What lies below it can be pressed.
  tooltip: {
    position: 'absolute',
    right: moderateScale(12),
    bottom: '100%',
    marginBottom: 2,
    pointerEvents: 'none',
  },
  label: { flex: 1, ...font.medium, fontSize: moderateScale(13), color: grey.main },
  struck: {
    ...font.regular,
    fontSize: moderateScale(12),
    fontVariant: ['tabular-nums'],
    textDecorationLine: 'line-through',
    color: grey.mild,
  },
  price: {
    ...font.bold,
    fontSize: moderateScale(17),
    fontVariant: ['tabular-nums'],
    color: grey.black,
  },
})
