/*
 * Runs the giving of credit as three steps on one screen: finding the receiver, entering the
 * amount, and the receipt. The step in the store chooses the page here and, separately, the bottom
 * button.
 */
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { MypageCreditSendBottomButton } from './MypageCreditSendBottomButton'
import { MypageCreditSendModal } from './MypageCreditSendModal'
import { MypageCreditSendProvider, useMypageCreditSendState } from './mypageCreditSendStore'
import { MypageCreditSendCompletePage } from './Page/MypageCreditSendCompletePage'
import { MypageCreditSendCreditAmountInputPage } from './Page/MypageCreditSendCreditAmountInputPage'
import { MypageCreditSendEmailInputPage } from './Page/MypageCreditSendEmailInputPage'

/**
 * The keys are the values of creditSendStep. A new step needs an entry here and another among the
 * bottom buttons.
 */
const pages = {
  EMAIL: MypageCreditSendEmailInputPage,
  CREDIT_AMOUNT: MypageCreditSendCreditAmountInputPage,
  COMPLETE: MypageCreditSendCompletePage,
}

/** A verified student gives credit to another of the same university. */
export const MypageCreditSendScreen = () => (
  <MypageCreditSendProvider opening={undefined}>
    <CreditSend />
  </MypageCreditSendProvider>
)

/**
 * Kept apart from the exported screen because the hook that reads the step has to run below the
 * provider.
 */
const CreditSend = () => {
  const step = useMypageCreditSendState(state => state.creditSendStep)
  const Page = pages[step]
  return (
    <Screen
      fullScreen={step === 'COMPLETE'}
      ScreenHeader={<ScreenHeader LeftComponents="BACK_BUTTON" title="크레딧 선물하기" />}
      ScreenContent={<Page />}
      BottomButton={<MypageCreditSendBottomButton />}
      Modal={<MypageCreditSendModal />}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({ content: { paddingTop: moderateScale(24) } })
