/*
 * Breaks the price down from the registration amount to the total with VAT. The store keeps the
 * bill and the typed credits apart; getFinalBill joins them, and paymentRules turns the result
 * into rows. Editing the credits therefore changes the discounts, the VAT and the total together.
 */
import { StyleSheet, View } from 'react-native'
import { useShallow } from 'zustand/react/shallow'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { getFinalBill } from '../paymentOrder'
import { getCharges, getDiscounts } from '../paymentRules'
import { AmountRow } from './InfoRow'
import { paymentOrderStyles } from './paymentOrderStyles'

/** Every line of the price: what is charged, what is taken off, and what remains. */
export const PaymentOrderPriceDetailSection = () => {
  // getFinalBill builds a new object on each call. The shallow comparison keeps equal contents
  // from counting as a change.
  const bill = usePaymentOrderContext(useShallow(getFinalBill))
  const isPartner = useUserStore(state => state.isPartnerUser())
  const charges = getCharges(bill)
  // Needs the final bill, not the stored one, because takeOffCredit fills in the credit rows. With
  // 900 before VAT, a limit of 300 and an extra discount of 100, spending 300 shows -300 and -100,
  // then 500, 50 and 550.
  const discounts = getDiscounts(bill, isPartner)

  // Amounts of 0 leave no row, except in the three closing sums. Discounts are positive in the
  // bill and get their minus sign only here.
  return (
    <View style={[styles.section, paymentOrderStyles.bottomBorder]}>
      {bill.initialPrice > 0 && (
        <AmountRow title="등록 금액" amount={bill.initialPrice} titleStyle={styles.strong} />
      )}
      {charges.length > 0 && (
        <View style={styles.charges}>
          {charges.map(([title, amount]) => (
            <AmountRow key={title} title={title} amount={amount} />
          ))}
        </View>
      )}
      {discounts.map(([title, amount]) => (
        <AmountRow key={title} title={title} amount={-amount} valueStyle={styles.blue} />
      ))}
      <View style={styles.rule} />
      <AmountRow title="합산 금액" amount={bill.finalPriceWithoutVAT} titleStyle={styles.black} />
      <AmountRow title="부가세(VAT) 10%" amount={bill.VAT} valueStyle={styles.quiet} />
      <AmountRow
        title="총 결제 금액"
        amount={bill.finalPrice}
        titleStyle={styles.strong}
        valueStyle={styles.total}
      />
    </View>
  )
}

const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  section: {
    gap: moderateScale(12),
    paddingTop: moderateScale(12),
    paddingBottom: moderateScale(20),
    paddingHorizontal: moderateScale(16),
  },
  charges: {
    gap: moderateScale(10),
    paddingLeft: moderateScale(12),
    borderLeftWidth: 1,
    borderLeftColor: '#D3D4D4',
  },
  rule: { height: 1, backgroundColor: grey.disabled },
  black: { color: grey.black },
  strong: { ...font.bold, color: grey.black },
  quiet: { ...font.regular, color: grey.mild },
  blue: { color: blue.text },
  total: { ...font.bold, fontSize: moderateScale(16), color: blue.text },
})
