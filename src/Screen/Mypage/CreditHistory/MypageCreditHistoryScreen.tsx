/*
 * Puts together the balance card, the partner card and the list of movements, and asks for newer
 * movements through the visit hook. The sections take no props: each reads what it needs from the
 * stores, so this screen only decides the layout and whether the partner card appears.
 */
import { StyleSheet, View } from 'react-native'
import { globalStyles } from '@/Component/Theme/globalStyles'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageScreen } from '../MypageScreen'
import { MypageCreditHistoryCreditSendHeaderSection } from './MypageCreditHistoryCreditSendHeaderSection'
import { MypageCreditHistoryHeaderSection } from './MypageCreditHistoryHeaderSection'
import { MypageCreditHistoryListSection } from './MypageCreditHistoryListSection'
import { MypageCreditHistoryServiceGettingReadyModal } from './MypageCreditHistoryServiceGettingReadyModal'

/** The member's credit: how much there is, and every movement. */
export const MypageCreditHistoryScreen = () => {
  // Reduced to a boolean, so a member without a partnerId gets no card and no stray value is
  // drawn.
  const isPartner = useUserStore(state => Boolean(state.user.partnerId))

  useEachVisit(() => useCreditHistoryStore.getState().getNewerCreditHistories())

  return (
    <MypageScreen title="크레딧 사용내역">
      <View style={[styles.content, globalStyles.screen__horizontalPadding]}>
        <MypageCreditHistoryHeaderSection />
        {isPartner && <MypageCreditHistoryCreditSendHeaderSection />}
        <MypageCreditHistoryListSection />
      </View>
      <MypageCreditHistoryServiceGettingReadyModal />
    </MypageScreen>
  )
}

const styles = StyleSheet.create({ content: { flex: 1 } })
