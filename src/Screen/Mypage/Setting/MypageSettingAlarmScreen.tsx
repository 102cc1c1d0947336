/*
 * Lets the member switch notifications in two groups, pushes and outside channels. The first row
 * of a group is its master: while it is off, the others look off and can't be changed, though
 * their stored values stay. A tap logs the new value where the row has a log, and then writes it
 * to the user store. The app push row also deals with the phone's own permission.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Toggle } from '@/Component/Choice'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { MYPAGE_LOGS } from '@/Model/logs/mypage'
import { askToOpenAlarmSettings } from '@/Navigation/askToOpenAlarmSettings'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { MypageScreen } from '../MypageScreen'

const logs = MYPAGE_LOGS.setting.notification_setting

/**
 * One switch. A row without log changes its setting without recording an event.
 */
interface Row {
  /** Of the member's settings. */
  field: string
  title: string
  description?: string
  log?: (on: boolean) => string
}

/** The first of each group switches the others. */
const groups: Row[][] = [
  [
    { field: 'appPush', title: '앱 푸시', log: logs.toggle_app_push },
    {
      field: 'researchRecommend',
      title: '프로젝트 추천',
      description: '설문조사, 인터뷰, 실험 참여 등 새로운 프로젝트에 대한 알림',
      log: logs.toggle_proj_recomm,
    },
    { field: 'voteRecommend', title: '커뮤니티 투표글 정기 PUSH', log: logs.toggle_comm_push },
    {
      field: 'dailyFortuneRemind',
      title: '오늘의 운세',
      description: '매일 오전 오늘의 운세 알림 받기',
    },
    {
      field: 'dailyEmotionRemind',
      title: '오늘의 감정',
      description: '매일 밤 감정 일기 리마인드 알림',
    },
  ],
  [
    {
      field: 'externalChannel',
      title: '외부 채널 알림',
      description: '톨바네 외부 채널(카카오톡, 문자, 이메일)을 통한 알림 수신',
      log: logs.toggle_external_channel,
    },
    {
      field: 'kakaoTalk',
      title: '카카오톡 알림',
      description: '프로젝트 참여, 등록, 검수 및 결제에 대한 카카오톡 알림',
      log: logs.toggle_kakaotalk,
    },
    {
      field: 'sms',
      title: '문자 알림',
      description: '프로젝트 참여, 등록, 검수 및 결제에 대한 문자 알림',
      log: logs.toggle_sms,
    },
    {
      field: 'email',
      title: '이메일 알림',
      description: '프로젝트 참여, 등록, 검수 및 결제에 대한 이메일 알림',
      log: logs.toggle_email,
    },
  ],
]

/** The phone has a switch of its own for pushes. */
const followPushSwitch = async (on: boolean) => {
  // Switching off here leaves the phone's permission alone, so the member is asked about opening
  // its settings instead.
  if (!on) return askToOpenAlarmSettings()
  // Only 'denied' leads to a request; with any other state the phone isn't asked.
  if ((await permissions.getNotifications()) === 'denied') await permissions.requestNotifications()
}

/** What the member wants to be told, and how. */
export const MypageSettingAlarmScreen = () => (
  <MypageScreen title="알림 설정">
    <ScrollView contentContainerStyle={styles.content}>
      {groups.map(([master, ...others], index) => (
        <View key={master.field} style={index > 0 && styles.group}>
          <ButtonRow row={master} />
          {index === 0 && <View style={styles.divider} />}
          {others.map(row => (
            <ButtonRow key={row.field} row={row} master={master.field} />
          ))}
        </View>
      ))}
    </ScrollView>
  </MypageScreen>
)

/**
 * Draws one switch, and master names the field it depends on. Without master the row is a group's
 * first: not indented and never disabled.
 */
const ButtonRow = ({ row: { field, title, description, log }, master }: { row: Row; master?: string }) => {
  // Only a stored true counts as on, so a setting that is missing shows as off.
  const stored = useUserStore(state => state.userNotificationSetting[field] === true)
  // With sms stored as true and externalChannel as false, the sms row shows off and disabled.
  // Turning externalChannel on brings it back as on, since nothing has overwritten the stored
  // true.
  const disabled = useUserStore(state => master !== undefined && !state.userNotificationSetting[master])

  // stored is the value of the last render and stays the same throughout, so the log, the setting
  // and the phone's switch get the same new value even though the store changes midway.
  const change = () => {
    if (log) makeFirebaseLogEvent(log(!stored))
    // Sends the one changed field under its own name; the other settings aren't mentioned.
    useUserStore.getState().setUserNotificationSetting({ [field]: !stored })
    // Not awaited: the setting is already changed, whatever the member then answers the phone.
    if (field === 'appPush') followPushSwitch(!stored)
  }

  return (
    <View style={styles.row}>
      <View style={[styles.texts, master !== undefined && styles.dependent]}>
        <H3 style={[styles.title, disabled && styles.disabled]}>{title}</H3>
        {description && <H4 style={styles.description}>{description}</H4>}
      </View>
      <Toggle label={title} value={!disabled && stored} disabled={disabled} onChange={change} />
    </View>
  )
}

const { grey } = themeColors()
/**
 * The groups are parted in two ways: divider stands below the first group's master row, while
 * group draws a line above each group after the first.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: moderateScale(8), paddingHorizontal: 20 },
  group: {
    marginTop: moderateScale(8),
    paddingTop: moderateScale(8),
    borderTopWidth: 1,
    borderTopColor: grey.disabled,
  },
  divider: { height: 1, marginVertical: moderateScale(4), backgroundColor: grey.disabled },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 8 },
  texts: { flex: 1, gap: 3 },
  dependent: { paddingLeft: 12 },
  title: { ...font.medium },
  disabled: { color: grey.mild },
  description: { color: grey.mild, lineHeight: moderateScale(17) },
})
