/*
 * Prints the receipt: the reason, the project's title, the amount, and rows for time, goal and
 * method. It formats the route params as they come and computes no price. For payments made in the
 * order, the project in them carries the goal and time of the bill, or after a credit payment the
 * project as the platform returned it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { toLocaleString } from '@/Helper/text'
import { iamportPayMethodToKorean } from '@/Model/enumerations'
import type { PaymentRouteParams } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { ReasonIcon } from './ReasonIcon'
import { succeedStyles } from './succeedStyles'

/** What was paid, how much and how. */
export const PaymentSucceedReasonSection = ({ payment }: { payment: PaymentRouteParams }) => {
  const { reason, price, pay_method, research } = payment
  // Partner-exclusive projects count as unlimited even if they carry a number. Otherwise a goal of
  // 140 reads "140명", and a missing one reads as unlimited.
  const hasGoal = research.uploadMethod !== 'PARTNER_EXCLUSIVE' && research.goalParticipants !== undefined
  // A payment by credits alone shows 0원 and no method row, since "credit" is no gateway method.
  // The time row is left out only when the time is undefined.
  return (
    <View style={succeedStyles.box}>
      <View style={styles.reason}>
        <ReasonIcon />
        <Text lineBreakStrategyIOS="hangul-word" style={succeedStyles.title}>
          {reason}
        </Text>
      </View>
      <View style={succeedStyles.rule} />
      <Text lineBreakStrategyIOS="hangul-word" style={succeedStyles.value}>
        {research.title}
      </Text>
      <View style={succeedStyles.rule} />
      <View style={[styles.row, styles.priceRow]}>
        <Text style={succeedStyles.label}>총 결제 금액</Text>
        <View style={styles.price}>
          <Text style={styles.done}>결제완료</Text>
          <Text style={styles.amount}>{`${toLocaleString(price)}원`}</Text>
        </View>
      </View>
      {research.confirmedEstimatedTime !== undefined && (
        <Row label="프로젝트 소요 시간" value={`${research.confirmedEstimatedTime}분`} />
      )}
      <Row label="목표 인원" value={hasGoal ? `${research.goalParticipants}명` : '무제한'} />
      {pay_method && pay_method !== 'credit' && (
        <Row label="결제 수단" value={iamportPayMethodToKorean(pay_method)} />
      )}
    </View>
  )
}

/**
 * Puts a label and its value at opposite ends of a line. The price has its own markup above
 * because it stacks two texts on the right.
 */
const Row = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Text style={succeedStyles.label}>{label}</Text>
    <Text style={succeedStyles.value}>{value}</Text>
  </View>
)

const { grey, blue } = themeColors()
/**
 * priceRow is applied on top of row and only centres the label against the taller price. Tabular
 * figures give the digits of the amount equal width.
 */
const styles = StyleSheet.create({
  reason: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: moderateScale(12) },
  priceRow: { alignItems: 'center' },
  price: { alignItems: 'flex-end', gap: moderateScale(2) },
  done: { ...font.medium, fontSize: moderateScale(12), color: blue.text },
  amount: {
    ...font.bold,
    fontSize: moderateScale(18),
    fontVariant: ['tabular-nums'],
    color: grey.black,
  },
})
