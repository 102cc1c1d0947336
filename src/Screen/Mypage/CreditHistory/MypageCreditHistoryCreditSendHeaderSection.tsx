import { StyleSheet } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { PartnerLogo } from '@/Segment/Partner/PartnerLogo'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { AccountCard } from '../Account/AccountCard'

/** For members of a partner organisation. */
export const MypageCreditHistoryCreditSendHeaderSection = () => {
  const navigation = useAppNavigation()
  return (
    <AccountCard Picture={<PartnerLogo size={36} />} text="파트너를 위한 혜택">
      <RadiusButtonV2
        color="PURPLE"
        priority="SECONDARY"
        text="크레딧 보내기"
        onPress={() => {
          makeFirebaseLogEvent(MYPAGE_LOGS.credit_history_list.goto_partner_send_credit)
          navigation.navigate('PartnerCreditSendScreen', {})
        }}
        style={styles.button}
      />
    </AccountCard>
  )
}

const styles = StyleSheet.create({ button: { flex: 1, minHeight: 44 } })
