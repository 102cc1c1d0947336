import type { ReactNode } from 'react'
import { Text, View } from 'react-native'
import { paymentOrderStyles } from './paymentOrderStyles'

/** Rows about the bill under a title. */
export const BillSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[paymentOrderStyles.section, paymentOrderStyles.bottomBorder]}>
    <Text role="heading" lineBreakStrategyIOS="hangul-word" style={paymentOrderStyles.heading}>
      {title}
    </Text>
    <View style={paymentOrderStyles.rule} />
    <View style={paymentOrderStyles.rows}>{children}</View>
  </View>
)
