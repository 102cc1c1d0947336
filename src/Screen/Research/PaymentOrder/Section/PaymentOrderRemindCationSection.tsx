/*
 * Prints the fixed cautions about credits as a numbered list. It reads nothing from the order, so
 * the wording is the same for each bill.
 */
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * The rate of one won per credit, named in the second caution, is also built into takeOffCredit,
 * which subtracts credits from the price unconverted. The texts serve as React keys too, so no two
 * may be equal; their numbers follow from their position.
 */
const cautions = [
  '크레딧은 톨바네 내에서만 사용 가능한 자체 포인트이며, 현금 전환 및 거래가 불가합니다.',
  '크레딧의 원화 환산 적용 기준 금액(현행 1ⓒ당 1원)은 크레딧의 실제 가치와 무관하며 내부 사정에 의해 공지 후 변동될 수 있습니다.',
  '결제 시의 카드 영수증 또는 현금 영수증은 크레딧 사용분을 제외한 실제 결제 금액에 대해서만 발행이 가능하며, 크레딧으로 할인된 금액에 대해서는 결제 증빙 등 발행이 되지 않습니다.',
]

export const PaymentOrderRemindCationSection = () => (
  <View style={styles.box}>
    <Text role="heading" style={styles.heading}>
      주의 사항
    </Text>
    {cautions.map((caution, index) => (
      <View key={caution} style={styles.caution}>
        <Text style={[styles.text, styles.number]}>{`${index + 1}. `}</Text>
        <Text lineBreakStrategyIOS="hangul-word" style={[styles.text, styles.words]}>
          {caution}
        </Text>
      </View>
    ))}
  </View>
)

const { grey } = themeColors()
/**
 * The number has a fixed width and the words take the rest, so wrapped lines stay aligned beside
 * the number.
 */
const styles = StyleSheet.create({
  box: {
    gap: moderateScale(8),
    marginHorizontal: moderateScale(16),
    padding: moderateScale(16),
    borderRadius: 12,
    backgroundColor: '#F5F5F5',
  },
  heading: { ...font.bold, fontSize: moderateScale(13), color: grey.deep },
  caution: { flexDirection: 'row' },
  text: {
    ...font.regular,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: grey.main,
  },
  number: { width: moderateScale(18) },
  words: { flex: 1 },
})
