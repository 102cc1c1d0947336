/*
 * Shows a credit row for each organisation the member belongs to, and opens that account's history
 * with the partner handed along.
 */
import { FastImageContainer, SectionContainer } from '@/Component/Container'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { CreditRow } from '../CreditRow'

/** The accounts that the member shares with organisations. */
export const MypageLandingPartnerCreditSection = () => {
  const partners = useUserStore(state => state.belongedPartnerInfos)
  const navigation = useAppNavigation()
  // Covers both a missing list and an empty one, so no blank section is left behind.
  if (!partners?.length) return null
  // The spoken owner is the part of the name before ' |': 'Lab | Seoul' gives 'Lab'. Without any
  // pictures, `Picture` is undefined and the row falls back to its wallet.
  return (
    <SectionContainer style={{ gap: 8 }}>
      {partners.map(partner => (
        <CreditRow
          key={partner._id}
          owner={partner.name?.split(' |')[0]}
          credit={partner.credit}
          text="공용 통장 내역 "
          color="BLUE"
          Picture={
            partner.imageUrls?.[0] && (
              <FastImageContainer source={{ uri: partner.imageUrls[0] }} style={{ width: 36, height: 36 }} />
            )
          }
          onPress={() => {
            makeFirebaseLogEvent(MYPAGE_LOGS.landing.goto_partner_credit_history_list)
            navigation.navigate('MypagePartnerCreditHistoryScreen', { partner })
          }}
        />
      ))}
    </SectionContainer>
  )
}
