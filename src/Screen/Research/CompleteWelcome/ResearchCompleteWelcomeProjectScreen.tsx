/*
 * Celebrates for two seconds, then decides once how to go on. If notifications are denied or an
 * alarm is off, a modal asks about them first; otherwise the screen closes by itself when today's
 * routine has nothing left, or stays with the offer to continue. After the modal is answered, the
 * check for what is left is made again.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { FullViewPage } from '@/Component/Container'
import { CelebrateLottie } from '@/Component/Symbol'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { font } from '@/Resource/font'
import { StackedCoinsPicture } from '@/Resource/StackedCoinsPicture'
import { getDailyContentState } from '@/Store/dailyContentState'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { DailyRoutineOffer } from './DailyRoutineOffer'
import { WelcomeProjectAlarmModal } from './WelcomeProjectAlarmModal'

/**
 * Milliseconds, as setTimeout takes them.
 */
const CELEBRATION = 2000

const isRoutineDone = () => useOperationStore.getState().getUserDidTodayAccomplishment()
const isNothingLeft = () => isRoutineDone() || !getDailyContentState().nextContent
const hasAlarmsOn = () => {
  const { appPush, kakaoTalk } = useUserStore.getState().userNotificationSetting
  // Only an explicit true counts as on; a setting that is missing counts as off.
  return appPush === true && kakaoTalk === true
}

/** Thanks for the answers of a welcome project, then leads on to the day's routine. */
export const ResearchCompleteWelcomeProjectScreen = () => {
  const navigation = useAppNavigation()
  // While another screen covers this one the modal is hidden, but modalVisible stays true, so it
  // shows again on return.
  const isOnTop = useIsOnTop()
  const [entered, setEntered] = useState(false)
  const [modalVisible, setModalVisible] = useState(false)
  // The initializer runs once, so handleScreenEnter decides by how things stood when the screen
  // opened, even if they change during the celebration.
  const [opening] = useState(() => ({ hasAlarmsOn: hasAlarmsOn(), isNothingLeft: isNothingLeft() }))
  const routineDone = useReading(isRoutineDone)

  // Reads the current state, not the one kept in opening, because the routine may have moved on
  // while the modal was open.
  const leaveWhenNothingIsLeft = () => {
    if (isNothingLeft()) navigation.goBack()
  }

  const handleScreenEnter = useEffectEvent(async () => {
    const permission = await permissions.getNotifications()
    // Set after the permission is known, so the offer appears no sooner than the decision about
    // the modal.
    setEntered(true)
    // The modal comes first even when nothing is left; leaving then waits for onAnswered.
    if (permission === 'denied' || !opening.hasAlarmsOn) setModalVisible(true)
    else if (opening.isNothingLeft) navigation.goBack()
  })
  useEffect(() => {
    const entering = setTimeout(() => handleScreenEnter(), CELEBRATION)
    // Leaving during the celebration cancels the timer, so neither the modal nor goBack follows.
    return () => clearTimeout(entering)
  }, [])

  return (
    <>
      <FullViewPage
        Background={<CelebrateLottie />}
        PageContent={
          <View style={styles.content}>
            <StackedCoinsPicture height={moderateScale(140)} />
            <Text role="heading" style={styles.text}>
              {'우리가 더 친해졌어요!\n답변은 회원님 맞춤 프로젝트\n추천에 활용돼요'}
            </Text>
          </View>
        }
        BottomPart={entered && !routineDone && <DailyRoutineOffer />}
      />
      {modalVisible && isOnTop && (
        <WelcomeProjectAlarmModal setModalVisible={setModalVisible} onAnswered={leaveWhenNothingIsLeft} />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: moderateScale(24),
    paddingBottom: moderateScale(64),
  },
  text: {
    ...font.bold,
    fontSize: moderateScale(22),
    lineHeight: moderateScale(32),
    color: '#292A2F',
    textAlign: 'center',
  },
})
