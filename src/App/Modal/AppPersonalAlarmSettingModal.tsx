/*
 * Lets a member switch each alarm on or off in a sheet. The alarms come from the dynamic constants
 * and the starting positions from the stored setting; until a button is pressed, changes live in
 * local state alone. Both buttons end in save, which stores the choice and then sees to the
 * system's permission.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Toggle } from '@/Component/Choice'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { useUserStore } from '@/Store/Member/userStore'
import { AppSheet } from './AppSheet'

/**
 * The choice is stored before the permission is looked at, so it stays stored whatever the member
 * answers there. With every switch off, the system is not asked at all.
 */
const save = async (switches: Record<string, boolean>) => {
  useUserStore.getState().setUserNotificationSetting(switches)
  const wantsAny = Object.values(switches).some(Boolean)
  if (wantsAny && (await permissions.getNotifications()) === 'denied')
    await permissions.requestNotifications()
}

/** Asks once which alarms a member wants; what they never decided on is offered switched on. */
export const AppPersonalAlarmSettingModal = () => {
  const alarms = useDynamicUserConstant(state => state.CUSTOM_ALARMS)
  // The initializer runs once, on mount; later changes in the user store don't move the switches.
  const [switches, setSwitches] = useState<Record<string, boolean>>(() => {
    const setting = useUserStore.getState().userNotificationSetting
    // Only an explicit false starts switched off: a stored { a: false } with alarms a and b gives
    // { a: false, b: true }.
    return Object.fromEntries(alarms.map(({ key }) => [key, setting[key] !== false]))
  })

  return (
    <AppSheet
      header="톨바네 알림을 맞춤 설정해보세요"
      TitleComponent={
        <View style={styles.alarms}>
          {alarms.map(({ key, title, subTitle }) => (
            <View key={key} style={styles.alarm}>
              <View style={styles.texts}>
                <H1 style={styles.title}>{title}</H1>
                <H3 style={styles.subTitle}>{subTitle}</H3>
              </View>
              <Toggle
                label={title}
                value={switches[key]}
                onChange={isOn => setSwitches({ ...switches, [key]: isOn })}
              />
            </View>
          ))}
        </View>
      }
      buttons={[
        {
          text: '모두 받기',
          // Builds its own map from the alarms and ignores the switches as they stand on screen.
          onPress: () => save(Object.fromEntries(alarms.map(({ key }) => [key, true]))),
        },
        { variant: 'LIGHT', text: '설정 완료', onPress: () => save(switches) },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  alarms: {
    alignSelf: 'stretch',
    gap: moderateScale(16),
    marginBottom: moderateScale(12),
    paddingHorizontal: moderateScale(12),
  },
  alarm: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1, gap: moderateScale(2) },
  title: { ...font.semibold, fontSize: moderateScale(18), color: '#333333' },
  subTitle: { ...font.medium, color: themeColors().grey.mild },
})
