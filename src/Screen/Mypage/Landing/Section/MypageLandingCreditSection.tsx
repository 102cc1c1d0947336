/*
 * Shows the member's own credit, with a way to its history.
 */
import { SectionContainer } from '@/Component/Container'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useUserStore } from '@/Store/Member/userStore'
import { CreditRow } from '../CreditRow'
import { useMypageLink } from '../useMypageLink'

export const MypageLandingCreditSection = () => {
  const credit = useUserStore(state => state.user.credit)
  const isMember = useUserStore(state => state.isLoggedIn())
  const follow = useMypageLink()
  // Handed over for members alone. Without it `CreditRow` is disabled and loses its button role,
  // so guests see a plain row.
  const open = () =>
    follow({ screen: 'MypageCreditHistoryScreen', log: MYPAGE_LOGS.landing.goto_credit_history_list })
  return (
    <SectionContainer>
      <CreditRow credit={credit} text="크레딧 내역 " color="PURPLE" onPress={isMember ? open : undefined} />
    </SectionContainer>
  )
}
