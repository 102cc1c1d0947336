/*
 * Shows the amount to pay in the heading of a foldable section, with the full breakdown inside.
 * Both derive from getFinalBill, so heading and breakdown agree while credits are typed.
 */
import { StyleSheet, Text } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { getFinalBill } from '../paymentOrder'
import { FoldingSection } from './FoldingSection'
import { PaymentOrderPriceDetailSection } from './PaymentOrderPriceDetailSection'

export const PaymentOrderPriceInfoSection = () => {
  // Selecting the bare number re-renders the heading only when the total changes, for instance
  // from 990 to 770 after 200 credits on a price of 900.
  const price = usePaymentOrderContext(state => getFinalBill(state).finalPrice)
  return (
    <FoldingSection
      title="결제 정보"
      Summary={<Text style={styles.price}>{`${toLocaleString(price)}원`}</Text>}
    >
      <PaymentOrderPriceDetailSection />
    </FoldingSection>
  )
}

const styles = StyleSheet.create({
  price: {
    ...font.bold,
    fontSize: moderateScale(17),
    fontVariant: ['tabular-nums'],
    color: themeColors().blue.text,
  },
})
