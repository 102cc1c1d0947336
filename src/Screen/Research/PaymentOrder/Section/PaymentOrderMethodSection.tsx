/*
 * Lets the author pick how the gateway will charge them. The choice lives in the order's store,
 * where isAvailable asks for one as long as the final price is above 0. A bill covered by credits
 * needs none, so nothing is chosen in advance here.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { iamportPayMethodToKorean } from '@/Model/enumerations'
import { font } from '@/Resource/font'
import { usePaymentOrderContext } from '../PaymentOrderScreenProvider'
import type { PaymentMethod } from '../paymentOrder'
import { paymentOrderStyles } from './paymentOrderStyles'

/**
 * The order here is the order on screen. Each entry also needs a Korean name from
 * iamportPayMethodToKorean.
 */
const methods: PaymentMethod[] = ['card', 'trans']

export const PaymentOrderMethodSection = () => {
  const paymentMethod = usePaymentOrderContext(state => state.paymentMethod)
  const setPaymentMethod = usePaymentOrderContext(state => state.setPaymentMethod)
  return (
    <View style={[paymentOrderStyles.section, paymentOrderStyles.bottomBorder]}>
      <Text role="heading" style={paymentOrderStyles.heading}>
        결제 방법 선택
      </Text>
      <View role="radiogroup" aria-label="결제 방법" style={styles.methods}>
        {methods.map(method => {
          // While paymentMethod is undefined, this is false for both, so neither radio is checked.
          // A press can switch the choice but not clear it.
          const isChosen = method === paymentMethod
          return (
            <TouchableOpacity
              key={method}
              role="radio"
              aria-checked={isChosen}
              activeOpacity={0.8}
              onPress={() => setPaymentMethod(method)}
              style={[styles.method, isChosen && styles.chosen]}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>
                {iamportPayMethodToKorean(method)}
              </Text>
            </TouchableOpacity>
          )
        })}
      </View>
    </View>
  )
}

const { grey } = themeColors()
/**
 * chosen and chosenName come later in the style arrays, so they override only the border colour,
 * font and text colour.
 */
const styles = StyleSheet.create({
  methods: { flexDirection: 'row', gap: 16, marginTop: moderateScale(14) },
  method: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: moderateScale(48),
    borderWidth: 1,
    borderColor: '#D3D4D4',
    borderRadius: 10,
  },
  chosen: { borderColor: grey.deep },
  name: { ...font.medium, fontSize: moderateScale(14), color: grey.unselected },
  chosenName: { ...font.bold, color: grey.deep },
})
