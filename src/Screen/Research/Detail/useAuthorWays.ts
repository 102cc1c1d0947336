import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

const getResearch = () => useResearchDetailScreenStore.getState().researchDetail

/** Where the author pays for the open project. Each way comes back here after the payment. */
export const useAuthorWays = () => {
  const navigation = useAppNavigation()
  return {
    goToPayment: () =>
      navigation.navigate('PaymentOrderScreen', {
        research: getResearch(),
        actionAfterPaymentSucceed: { pop: 2, navigateAction: 'GO_BACK' },
      }),
    goToExtend: () =>
      navigation.navigate('ResearchExtendScreen', {
        research: getResearch(),
        onSucceedPaymentProps: { pop: 3, navigateAction: 'GO_BACK' },
      }),
  }
}
