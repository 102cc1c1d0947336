/*
 * Puts together the screen on which a partner sends credit: a provider holds the store, and the
 * page and the bottom button both follow its `creditSendStep`. They therefore change together from
 * finding the receiver to the amount and the receipt. While the store is sending, a cover is told
 * to lie over the screen.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { SendingCover } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import {
  CreditSendScreenProvider,
  useCreditSendScreenState,
  useCreditSendScreenStore,
} from './creditSendScreenStore'
import { PartnerCreditSendCreditPage } from './Page/PartnerCreditSendCreditPage'
import { PartnerCreditSendFindPage } from './Page/PartnerCreditSendFindPage'
import { PartnerCreditSendSuccessPage } from './Page/PartnerCreditSendSuccessPage'
import { PartnerCreditSendBottomButton } from './PartnerCreditSendBottomButton'

const pages = {
  FIND: PartnerCreditSendFindPage,
  CREDIT: PartnerCreditSendCreditPage,
  SUCCESS: PartnerCreditSendSuccessPage,
}

/** A member of an organisation sends credit to another of the same. */
export const PartnerCreditSendScreen = () => (
  <CreditSendScreenProvider opening={undefined}>
    <CreditSend />
  </CreditSendScreenProvider>
)

/**
 * Kept apart from the exported screen because its hooks read the store that the provider above it
 * supplies.
 */
const CreditSend = () => {
  const Page = pages[useCreditSendScreenState(state => state.creditSendStep)]
  const { stopSearching } = useCreditSendScreenStore().getState()
  // `stopSearching` is returned as the cleanup, not called here: leaving the screen cancels a
  // search that still waits for the typing to pause.
  useEffect(() => stopSearching, [stopSearching])

  return (
    <Screen
      fullScreen
      ScreenHeader={<PartnerCreditSendScreenHeader />}
      ScreenContent={<Page />}
      BottomButton={<PartnerCreditSendBottomButton />}
      Modal={<SendingCover sending={useCreditSendScreenState(state => state.loading)} />}
      contentContainerStyle={styles.content}
    />
  )
}

const PartnerCreditSendScreenHeader = () => <BackButtonAndTitleScreenHeader title="크레딧 보내기" />

const styles = StyleSheet.create({ content: { paddingTop: moderateScale(24) } })
