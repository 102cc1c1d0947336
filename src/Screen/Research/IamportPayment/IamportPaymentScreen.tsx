/*
 * Runs one payment through the gateway and leads the member on according to its result. The
 * route's params become the gateway's request; when the gateway calls back, `finish` covers its
 * page, has the outcome looked up and then leaves the screen. Success leads to the success screen
 * and concludes the payment, while the other outcomes go back with a message.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Texts } from '@/Device/contract'
import { paymentGateway } from '@/Device/paymentGateway'
import { showBlackToast } from '@/Helper/toast'
import { IAMPORT_MERCHANT_ID } from '@/Model/settings'
import { useAppNavigation } from '@/Navigation/navigation'
import type { PaymentRouteParams, ScreenProps } from '@/Navigation/routes'
import { useIsStillOnTop } from '@/Navigation/useIsOnTop'
import { concludePayment, tellOpenPayment } from '@/Store/Research/researchPayment'
import { IamportLoadingScreen } from './IamportLoadingScreen'
import { findPaymentOutcome } from './paymentOutcome'

/** The gateway refuses a record in which one of these is missing, so the empty ones go too. */
const getRequest = ({ pay_method, reason = '', orderId, price, buyer_email = '' }: PaymentRouteParams) => ({
  pg: 'tosspayments',
  pay_method,
  name: reason,
  merchant_uid: orderId,
  amount: price,
  buyer_name: '',
  buyer_tel: '',
  buyer_email,
  buyer_addr: '',
  buyer_postcode: '',
  app_scheme: 'tolvane',
  escrow: false,
  digital: true,
})

/** The payment gateway's own pages take the money. */
export const IamportPaymentScreen = ({ route: { params } }: ScreenProps<'IamportPaymentScreen'>) => {
  const navigation = useAppNavigation()
  // A function, so that it can be asked after the wait, when the member may already have left.
  const isStillOnTop = useIsStillOnTop()
  // A ref changes at once, while state would change only at the next render, so a second callback
  // in between is dropped as well.
  const isFinished = useRef(false)
  const [checking, setChecking] = useState(false)
  const researchId = params.research._id

  const finish = async ({ imp_uid }: Texts) => {
    if (isFinished.current) return
    isFinished.current = true
    setChecking(true)
    // Of the callback only `imp_uid` is used; order, price and research come from the route.
    const outcome = await findPaymentOutcome(imp_uid, { ...params, researchId })
    // Who has left meanwhile sees no other screen open, and hears of nothing but the success.
    const isSeen = isStillOnTop()
    if (outcome === 'PAID') {
      // The screens are popped first, so that the success screen lies on what remains beneath
      // them.
      navigation.pop(params.onSucceedPaymentProps.pop)
      if (isSeen) navigation.navigate('PaymentSucceedScreen', params)
      return concludePayment(researchId)
    }
    navigation.goBack()
    if (!isSeen) return
    // An open payment is not called failed, as the money may still come.
    if (outcome === 'OPEN') tellOpenPayment()
    else showBlackToast({ text1: '결제에 실패하였습니다.' })
  }

  return (
    <View style={styles.screen}>
      <paymentGateway.Payment
        merchantId={IAMPORT_MERCHANT_ID}
        data={getRequest(params)}
        loading={<IamportLoadingScreen />}
        callback={finish}
      />
      {checking && (
        <View style={StyleSheet.absoluteFill}>
          <IamportLoadingScreen message="결제를 확인하고 있습니다" />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
