import { StyleSheet } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { AccountCard, WalletPicture } from '../Account/AccountCard'
import {
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
} from './mypagePartnerCreditHistoryScreenStore'

const logs = MYPAGE_LOGS.partner_credit_history_list

export const MypagePartnerCreditHistoryHeaderSection = () => {
  const { imageUrls, credit = 0 } = useMypagePartnerCreditHistoryScreenState(state => state.targetPartner)
  const { setDepositModalVisible, setWithdrawModalVisible } =
    useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <AccountCard
      Picture={
        imageUrls[0] ? (
          <FastImageContainer source={{ uri: imageUrls[0] }} style={styles.picture} />
        ) : (
          <WalletPicture />
        )
      }
      text={`${credit} C`}
    >
      <RadiusButtonV2
        color="BLUE"
        priority="PRIMARY"
        text="입금하기"
        onPress={() => {
          makeFirebaseLogEvent(logs.start_partner_credit_deposit)
          setDepositModalVisible(true)
        }}
        style={styles.button}
      />
      <RadiusButtonV2
        color="BLUE"
        priority="SECONDARY"
        text="출금하기"
        onPress={() => {
          makeFirebaseLogEvent(logs.start_partner_credit_withdraw)
          setWithdrawModalVisible(true)
        }}
        style={styles.button}
      />
    </AccountCard>
  )
}

const styles = StyleSheet.create({ picture: { width: 36, height: 36 }, button: { flex: 1, minHeight: 44 } })
