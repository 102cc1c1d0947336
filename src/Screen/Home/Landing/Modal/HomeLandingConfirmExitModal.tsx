/*
 * Asks before the app is left and names the credit that waits tomorrow. The sum is read from the
 * research store at each render, without a subscription. The one button closes the modal first and
 * then hands over to backKey.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { backKey } from '@/Device/backKey'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useHomeLandingContext } from '../HomeLandingScreenProvider'

const CREDIT_FOR_ROUTINE = 30

/** What a member can count on tomorrow: the routine, and the welcome project behind today's. */
const getCreditOfTomorrow = () => {
  const { welcomeResearches, getTodayWelcomeResearchIndex } = useResearchStore.getState()
  // With index 2 today and 100 credits at index 3, the sum is 130. Without an index, or on the
  // last project, tomorrow is undefined and only the 30 remain.
  const today = getTodayWelcomeResearchIndex()
  const tomorrow = today === undefined ? undefined : welcomeResearches[today + 1]
  return (tomorrow?.credit ?? 0) + CREDIT_FOR_ROUTINE
}

export const HomeLandingConfirmExitModal = () => {
  const setModalVisible = useHomeLandingContext(state => state.setModalVisible)
  const leave = () => {
    setModalVisible(false)
    backKey.leaveApp()
  }
  return (
    <StandardModal
      setModalVisible={setModalVisible}
      title={`내일도 톨바네에서는\n${getCreditOfTomorrow()}크레딧을 받을 수 있어요!`}
      content="내일 또 만나요 😉"
      Buttons={[
        <RadiusButtonV3
          key="leave"
          text="톨바네 종료하기"
          variant="SOLID"
          onPress={leave}
          style={styles.button}
        />,
      ]}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: 48 } })
