/*
 * Shows the partner's picture and credit on a card with buttons for paying in and taking out. The
 * buttons move no credit themselves: each raises a flag in the screen's store, which the matching
 * modal reads as its visibility.
 */
import { StyleSheet } from 'react-native'
import { FastImageContainer } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { AccountButton, AccountCard, WalletPicture } from '../Account/AccountCard'
import {
  useMypagePartnerCreditHistoryScreenState,
  useMypagePartnerCreditHistoryScreenStore,
} from './mypagePartnerCreditHistoryScreenStore'

const logs = MYPAGE_LOGS.partner_credit_history_list

export const MypagePartnerCreditHistoryHeaderSection = () => {
  // The defaults cover a partner whose fields are undefined: without pictures the wallet is drawn,
  // and without a credit the card reads 0 C.
  const { imageUrls = [], credit = 0 } = useMypagePartnerCreditHistoryScreenState(
    state => state.targetPartner,
  )
  // The hook returns the store itself, hence the getState after it. Being a hook, it has to be
  // called while rendering and not inside onPress.
  const { setDepositModalVisible, setWithdrawModalVisible } =
    useMypagePartnerCreditHistoryScreenStore().getState()
  return (
    <AccountCard
      Picture={
        imageUrls[0] ? (
          <FastImageContainer source={{ uri: imageUrls[0] }} style={styles.picture} />
        ) : (
          <WalletPicture color={themeColors().blue.main} />
        )
      }
      text={`${credit} C`}
    >
      <AccountButton
        color="BLUE"
        priority="PRIMARY"
        text="입금하기"
        log={logs.start_partner_credit_deposit}
        onPress={() => setDepositModalVisible(true)}
      />
      <AccountButton
        color="BLUE"
        text="출금하기"
        log={logs.start_partner_credit_withdraw}
        onPress={() => setWithdrawModalVisible(true)}
      />
    </AccountCard>
  )
}

const styles = StyleSheet.create({ picture: { width: 36, height: 36 } })
