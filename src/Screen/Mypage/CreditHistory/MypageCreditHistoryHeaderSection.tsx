/*
 * Shows the member's credit with two ways on: to the store to spend it and to the research screen
 * to earn more.
 */
import { toLocaleString } from '@/Helper/text'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { AccountButton, AccountCard, WalletPicture } from '../Account/AccountCard'

const logs = MYPAGE_LOGS.credit_history_list

export const MypageCreditHistoryHeaderSection = () => {
  const navigation = useAppNavigation()
  // Selects the number alone, so changes to other fields of the user don't render the card again.
  const credit = useUserStore(state => state.user.credit)
  return (
    <AccountCard Picture={<WalletPicture />} text={`${toLocaleString(credit)} C`}>
      <AccountButton
        color="PURPLE"
        text="스토어로 이동하기"
        log={logs.goto_store}
        onPress={() => navigation.navigate('StoreLandingScreen', {})}
      />
      <AccountButton
        color="PURPLE"
        priority="PRIMARY"
        text="크레딧 모으기"
        log={logs.goto_proj_lnd}
        onPress={() => navigation.navigate('ResearchLandingScreen', {})}
      />
    </AccountCard>
  )
}
