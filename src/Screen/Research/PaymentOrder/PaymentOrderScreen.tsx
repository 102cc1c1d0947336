/*
 * Puts the payment page together: the provider creates the order store, and the container beneath
 * it lays out the sections, the bottom button and the modal, which all read from that store. The
 * sections are mounted from the start and stay dimmed until the bill has arrived, so they have to
 * cope with a bill that isn't there yet.
 */
import { StyleSheet, View } from 'react-native'
import { Screen } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import type { ScreenProps } from '@/Navigation/routes'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { PaymentOrderModal } from './Modal/PaymentOrderModal'
import { PaymentOrderBottomButton } from './PaymentOrderBottomButton'
import {
  PaymentOrderScreenProvider,
  usePaymentOrderContext,
  usePaymentOrderStore,
} from './PaymentOrderScreenProvider'
import { PaymentOrderAgreementSection } from './Section/PaymentOrderAgreementSection'
import { PaymentOrderCreditUseSection } from './Section/PaymentOrderCreditUseSection'
import { PaymentOrderInfoSection } from './Section/PaymentOrderInfoSection'
import { PaymentOrderMethodSection } from './Section/PaymentOrderMethodSection'
import { PaymentOrderPageHeaderSection } from './Section/PaymentOrderPageHeaderSection'
import { PaymentOrderPriceInfoSection } from './Section/PaymentOrderPriceInfoSection'
import { PaymentOrderRemindCationSection } from './Section/PaymentOrderRemindCationSection'

/** An author pays for registering or extending a project. */
export const PaymentOrderScreen = (props: ScreenProps<'PaymentOrderScreen'>) => (
  <PaymentOrderScreenProvider {...props}>
    <PaymentOrderScreenContainer />
  </PaymentOrderScreenProvider>
)

/**
 * Kept apart from the screen because its hooks need the provider above them. Called in the screen
 * component itself, they would look for the store outside of it.
 */
const PaymentOrderScreenContainer = () => {
  const store = usePaymentOrderStore()
  // The selector gives a boolean, so other changes to the bill don't render the whole page again.
  const isLoaded = usePaymentOrderContext(state => state.bill._id !== '')
  // The action is looked up in the store at the moment of the call, so the container needn't
  // subscribe to it.
  useEachVisit(() => store.getState().comeIntoView())

  return (
    <Screen
      ScreenHeader={<BackButtonAndTitleScreenHeader title="결제하기" />}
      ScreenContent={
        <View aria-busy={!isLoaded} style={!isLoaded && styles.loading}>
          <PaymentOrderPageHeaderSection />
          <PaymentOrderInfoSection />
          <PaymentOrderCreditUseSection />
          <PaymentOrderPriceInfoSection />
          <PaymentOrderMethodSection />
          <PaymentOrderAgreementSection />
          <PaymentOrderRemindCationSection />
        </View>
      }
      contentContainerStyle={styles.content}
      BottomButton={<PaymentOrderBottomButton />}
      Modal={<PaymentOrderModal />}
    />
  )
}

/**
 * Applies to the whole content until the bill is there. The sections don't take part in it.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: moderateScale(32) },
  loading: { opacity: 0.4 },
})
