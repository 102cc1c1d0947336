/*
 * Wraps the account page in a store provider opened with the route's params, so the page starts
 * from the partner handed over by the caller and not from an empty one. On mount the page asks for
 * a fresh partner and the newest movements, and the header, list and two cards then redraw from
 * that store. State is read through the selector hook, while actions come from getState(), which
 * doesn't subscribe.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { globalStyles } from '@/Component/Theme/globalStyles'
import { themeColors } from '@/Component/Theme/theme'
import type { ScreenProps } from '@/Navigation/routes'
import { MovementList } from '../Account/MovementList'
import { MovementRow } from '../Account/MovementRow'
import { MypagePartnerCreditHistoryHeaderSection } from './MypagePartnerCreditHistoryHeaderSection'
import {
  MypagePartnerCreditHistoryDepositModal,
  MypagePartnerCreditHistoryWithdrawModal,
} from './MypagePartnerCreditHistoryModals'
import {
  MypagePartnerCreditHistoryScreenProvider,
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
} from './mypagePartnerCreditHistoryScreenStore'

/** The account that the members of an organisation share. */
export const MypagePartnerCreditHistoryScreen = ({
  route: { params },
}: ScreenProps<'MypagePartnerCreditHistoryScreen'>) => (
  <MypagePartnerCreditHistoryScreenProvider opening={params}>
    <PartnerCreditHistory />
  </MypagePartnerCreditHistoryScreenProvider>
)

/**
 * Kept apart from the exported screen because its hooks need the provider above them.
 */
const PartnerCreditHistory = () => {
  const { getPartnerInfo } = useMypagePartnerCreditHistoryScreenStore().getState()
  // getPartnerInfo is made once with the store, so this runs on mount and not on later renders.
  useEffect(getPartnerInfo, [getPartnerInfo])
  return (
    <View style={styles.screen}>
      <MypagePartnerCreditHistoryScreenHeader />
      <View style={[styles.content, globalStyles.screen__horizontalPadding]}>
        <MypagePartnerCreditHistoryHeaderSection />
        <MypagePartnerCreditHistoryListSection />
      </View>
      <MypagePartnerCreditHistoryWithdrawModal />
      <MypagePartnerCreditHistoryDepositModal />
    </View>
  )
}

const MypagePartnerCreditHistoryScreenHeader = () => {
  const name = useMypagePartnerCreditHistoryScreenState(state => state.targetPartner.name)
  // Keeps what stands before the first ' |': 'Alpha | Seoul' gives 'Alpha 공용 통장'. A name without
  // that mark stays whole, and a missing name counts as empty.
  return <BackButtonAndTitleScreenHeader title={`${name?.split(' |')[0] ?? ''} 공용 통장`} />
}

const filters = { ALL: '전체', INCOME: '입금 내역', EXPENDITURE: '출금 내역' }

/**
 * Hands over the loaded pages together with the chosen filter; the store doesn't narrow the pages
 * itself. The refresh call is wrapped so that no argument from the list reaches getFirst, which
 * takes options.
 */
const MypagePartnerCreditHistoryListSection = () => {
  const pages = useMypagePartnerCreditHistoryScreenState(state => state.partnerCreditHistories)
  const filter = useMypagePartnerCreditHistoryScreenState(state => state.creditHistoryFilter)
  const actions = useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <MovementList
      pages={pages}
      filters={filters}
      filter={filter}
      onFilter={actions.setCreditHistoryFilter}
      color="BLUE"
      onRefresh={() => actions.getRecentPartnerCreditHistories()}
      onOlder={actions.getOlderPartnerCreditHistories}
      Row={movement => <MovementRow movement={movement} detail={movement.userEmail} />}
    />
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
  content: { flex: 1 },
})
