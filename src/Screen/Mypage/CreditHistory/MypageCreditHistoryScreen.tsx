import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { globalStyles } from '@/Component/Theme/globalStyles'
import { themeColors } from '@/Component/Theme/theme'
import { useCreditHistoryStore } from '@/Store/creditHistoryStore'
import { useUserStore } from '@/Store/userStore'
import { MypageCreditHistoryCreditSendHeaderSection } from './MypageCreditHistoryCreditSendHeaderSection'
import { MypageCreditHistoryHeaderSection } from './MypageCreditHistoryHeaderSection'
import { MypageCreditHistoryListSection } from './MypageCreditHistoryListSection'
import { MypageCreditHistoryServiceGettingReadyModal } from './MypageCreditHistoryServiceGettingReadyModal'

/** The member's credit: how much there is, and every movement. */
export const MypageCreditHistoryScreen = () => {
  const isPartner = useUserStore(state => Boolean(state.user.partnerId))

  useEffect(() => {
    useCreditHistoryStore.getState().getNewerCreditHistories({ reported: true })
  }, [])

  return (
    <View style={[styles.screen, globalStyles.screen__horizontalPadding]}>
      <MypageCreditHistoryHeaderSection />
      {isPartner && <MypageCreditHistoryCreditSendHeaderSection />}
      <MypageCreditHistoryListSection />
      <MypageCreditHistoryServiceGettingReadyModal />
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
