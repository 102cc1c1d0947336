/*
 * Lets the author type an amount of credits, clear it, or use as many as possible. The balance
 * comes from the user store, while the bill's limit and the typed amount come from the order
 * store, so an amount set here reaches everything else that reads the order. The reason an amount
 * is invalid is worked out from the order state and shown both as text and as the colour of the
 * frame.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { BlackTextInput } from '@/Component/Input'
import { CloseSymbol } from '@/Component/Symbol'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { touchArea } from '@/Component/Theme/touchArea'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import { getCreditInvalidReason } from '../paymentOrder'
import { getAllCredit } from '../paymentRules'
import { paymentOrderStyles } from './paymentOrderStyles'

/** How many credits the author spends on the bill. */
export const PaymentOrderCreditUseSection = () => {
  // Taken from the user store rather than the bill, so the section follows a balance that changes
  // while the screen is open.
  const balance = useUserStore(state => state.user.credit)
  // The bill's own cap on credits. It goes to the rule for using all credits together with the
  // balance, as either of them may be the smaller one.
  const limit = usePaymentOrderContext(state => state.bill.creditPaymentAmount)
  // The field can't be edited before this holds.
  const isLoaded = usePaymentOrderContext(state => state.bill._id !== '')
  const isFree = usePaymentOrderContext(state => state.bill.initialPrice === 0)
  // Kept as text because the input works with text. '0' stands for no credits: the clear button
  // writes it and is hidden while it is there.
  const creditAmount = usePaymentOrderContext(state => state.creditAmount)
  const setCreditAmount = usePaymentOrderContext(state => state.setCreditAmount)
  // Empty or missing when the amount is fine; any other text is the message to show.
  const problem = usePaymentOrderContext(getCreditInvalidReason)
  // A free bill has nothing to spend credits on. The check for loading keeps the section in place
  // while the price isn't known yet. The return has to stay below the hooks, since React needs the
  // same hooks in the same order on every render.
  if (isLoaded && isFree) return null

  const usingMaxCredit = Number(creditAmount) > Math.min(balance, limit)
  // Shared by the border and the divider inside it, so both change together.
  const frameColor = problem ? '#FF6B6B' : '#D3D4D4'
  return (
    <View style={[paymentOrderStyles.section, paymentOrderStyles.bottomBorder, styles.section]}>
      <View style={styles.head}>
        <Text role="heading" style={paymentOrderStyles.heading}>
          크레딧 사용
        </Text>
        <Text style={styles.balance}>{`보유 ${toLocaleString(balance)}C`}</Text>
      </View>
      <View style={[styles.frame, { borderColor: frameColor }]}>
        <BlackTextInput
          accessibilityLabel="사용할 크레딧"
          keyboardType="number-pad"
          maxLength={9}
          editable={isLoaded}
          selectTextOnFocus
          value={creditAmount}
          onChangeText={setCreditAmount}
          style={styles.field}
        />
        <Text style={styles.unit}>크레딧</Text>
        {creditAmount !== '0' && (
          <TouchableOpacity
            role="button"
            aria-label="크레딧 사용 취소"
            activeOpacity={0.8}
            onPress={() => setCreditAmount('0')}
            style={touchArea(CROSS)}
          >
            <View style={styles.cross}>
              <CloseSymbol size={12} color={grey.white} />
            </View>
          </TouchableOpacity>
        )}
        <View style={[styles.divider, { backgroundColor: frameColor }]} />
        <TouchableOpacity
          role="button"
          activeOpacity={0.8}
          onPress={() => setCreditAmount(`${getAllCredit({ balance, limit })}`)}
          style={styles.all}
        >
          <Text style={[styles.allText, usingMaxCredit && styles.usedUp]}>전액 사용</Text>
        </TouchableOpacity>
      </View>
      <TextInputSubText visible={Boolean(problem)} text={problem} style={styles.problem} />
    </View>
  )
}

/**
 * Used for the drawn circle and for its touch area alike, so a new size has to be set only here.
 * Half of it, 9, as the radius makes the square round.
 */
const CROSS = 18
const { grey, blue } = themeColors()
const styles = StyleSheet.create({
  // The room for a problem counts as space, too.
  section: { paddingBottom: moderateScale(8) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  balance: {
    ...font.medium,
    fontSize: moderateScale(13),
    fontVariant: ['tabular-nums'],
    color: grey.mild,
  },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(6),
    height: moderateScale(48),
    marginTop: moderateScale(14),
    borderWidth: 1,
    borderRadius: 10,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingLeft: moderateScale(12),
    ...font.bold,
    fontSize: moderateScale(16),
    textAlign: 'right',
    color: blue.text,
  },
  unit: { ...font.medium, fontSize: moderateScale(14), color: blue.text },
  cross: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CROSS,
    height: CROSS,
    borderRadius: CROSS / 2,
    backgroundColor: grey.unfocused,
  },
  divider: { width: 1, height: moderateScale(20), marginLeft: moderateScale(6) },
  all: { justifyContent: 'center', height: '100%', paddingHorizontal: moderateScale(12) },
  allText: { ...font.medium, fontSize: moderateScale(13), color: grey.main },
  usedUp: { color: grey.mild },
  problem: { textAlign: 'right' },
})
