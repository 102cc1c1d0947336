import { StyleSheet } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { toLocaleString } from '@/Helper/text'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/userStore'
import { AccountCard, WalletPicture } from '../Account/AccountCard'

export const MypageCreditHistoryHeaderSection = () => {
  const credit = useUserStore(state => state.user.credit)
  return (
    <AccountCard Picture={<WalletPicture />} text={`${toLocaleString(credit)} C`}>
      <CreditUseButton />
      <CreditChargeButton />
    </AccountCard>
  )
}

const CreditUseButton = () => {
  const navigation = useAppNavigation()
  return (
    <RadiusButtonV2
      color="PURPLE"
      priority="SECONDARY"
      text="스토어로 이동하기"
      onPress={() => {
        makeFirebaseLogEvent(MYPAGE_LOGS.credit_history_list.goto_store)
        navigation.navigate('StoreLandingScreen', {})
      }}
      style={styles.button}
    />
  )
}

const CreditChargeButton = () => {
  const navigation = useAppNavigation()
  return (
    <RadiusButtonV2
      color="PURPLE"
      priority="PRIMARY"
      text="크레딧 모으기"
      onPress={() => {
        makeFirebaseLogEvent(MYPAGE_LOGS.credit_history_list.goto_proj_lnd)
        navigation.navigate('ResearchLandingScreen', {})
      }}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({ button: { flex: 1, minHeight: 44 } })
