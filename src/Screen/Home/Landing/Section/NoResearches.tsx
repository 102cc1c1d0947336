/*
 * Tells the member that no project is left and offers to turn on the alarm for new ones. The alarm
 * counts as on only when the member's own settings and the phone's permission agree, so both are
 * read and both may have to change. A press settles the permission first, then the settings, and
 * then reads the permission again to bring the texts and the button up to date.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { H1 } from '@/Component/Theme/PlainText'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { HOME_LANDING_LOGS } from '@/Model/logs/home'
import type { UserNotificationSetting } from '@/Model/user'
import { askToOpenAlarmSettings } from '@/Navigation/askToOpenAlarmSettings'
import { useEachVisit } from '@/Navigation/useEachVisit'
import { font } from '@/Resource/font'
import { saveActionLog } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'

const { grey } = themeColors()

/**
 * The comparison with true makes a recommendation setting that was never chosen count as off.
 */
const isAlarmWanted = ({ appPush, researchRecommend }: UserNotificationSetting) =>
  appPush && researchRecommend === true

/**
 * Sets both values because isAlarmWanted asks for both. It is also handed on as a callback for the
 * way through the phone's settings.
 */
const turnOn = () => {
  useUserStore.getState().setUserNotificationSetting({ appPush: true, researchRecommend: true })
}

/** Asks the phone for what it hasn't granted yet, and leads to its settings when it can't be asked. */
const turnOnProjectAlarm = async () => {
  saveActionLog(HOME_LANDING_LOGS.research.turnon_alarm)
  const known = await permissions.getNotifications()
  if (known === 'granted' && isAlarmWanted(useUserStore.getState().userNotificationSetting)) return
  // Only 'denied' leads to a prompt. A permission that is already granted skips it and goes
  // straight to turnOn, and any other state goes on to the settings dialog, as does a refusal at
  // the prompt.
  const answer = known === 'denied' ? await permissions.requestNotifications() : known
  if (answer === 'granted') turnOn()
  else await askToOpenAlarmSettings(turnOn)
}

/** The member may have changed it in the phone's settings meanwhile. */
const usePermission = () => {
  // Starts as not granted, so until the first look the button offers the alarm.
  const [isGranted, setGranted] = useState(false)
  const look = async () => setGranted((await permissions.getNotifications()) === 'granted')
  useEachVisit(look, { withApp: true })
  return { isGranted, look }
}

/** Offers to tell of new projects when there is none left to take part in. */
export const NoResearches = () => {
  const { isGranted, look } = usePermission()
  // The hook has to be the left operand. With isGranted first, a false value would skip the hook
  // call and change the order of hooks between renders.
  const isAlarmOn = useUserStore(state => isAlarmWanted(state.userNotificationSetting)) && isGranted
  const [, run] = useBusy()
  const press = () =>
    run(async () => {
      // The second look must wait for the first step: a permission granted at the prompt is
      // otherwise unknown to isGranted, and the button would keep offering what is already on.
      await turnOnProjectAlarm()
      await look()
    })
  return (
    <View style={styles.box}>
      <H1 style={styles.text}>
        {isAlarmOn ? '모든 프로젝트에 참여했어요!' : '추천할 만한 프로젝트가 등록되면 알려드릴게요'}
      </H1>
      <RadiusButtonV3
        text={isAlarmOn ? '프로젝트 등록 시 알려드릴게요' : '프로젝트 등록 알림 켜기'}
        variant="INVERTED"
        disabled={isAlarmOn}
        onPress={press}
        textStyle={styles.buttonText}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 12,
    backgroundColor: grey.white,
  },
  text: { ...font.semibold, fontSize: moderateScale(16), textAlign: 'center', color: '#37373e' },
  button: { alignSelf: 'stretch', minHeight: 44, marginTop: 16 },
  buttonText: { ...font.medium },
})
