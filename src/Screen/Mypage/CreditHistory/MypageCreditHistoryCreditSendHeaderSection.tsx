/*
 * A card with the partner logo and a button that leads to sending credit. It doesn't check for a
 * partner itself; the credit history screen decides whether to draw it.
 */
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { PartnerLogo } from '@/Segment/Partner/PartnerLogo'
import { AccountButton, AccountCard } from '../Account/AccountCard'

/** For members of a partner organisation. */
export const MypageCreditHistoryCreditSendHeaderSection = () => {
  const navigation = useAppNavigation()
  return (
    <AccountCard Picture={<PartnerLogo size={36} />} text="파트너를 위한 혜택">
      <AccountButton
        color="PURPLE"
        text="크레딧 보내기"
        log={MYPAGE_LOGS.credit_history_list.goto_partner_send_credit}
        onPress={() => navigation.navigate('PartnerCreditSendScreen', {})}
      />
    </AccountCard>
  )
}
