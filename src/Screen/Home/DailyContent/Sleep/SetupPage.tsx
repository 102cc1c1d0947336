/*
 * Walks the member through choosing a wakeup time, then a bedtime, then confirming both. The step
 * comes from useSleepTimeSteps, which also holds the picker's values and the two times; this page
 * picks the view for that step and wires its buttons. Nothing is handed to setupSleepTime before
 * the last button, so going back earlier merely drops state held in the hook. The three views have
 * different keys, so React mounts each afresh and no wheel or scroll position is carried from one
 * step to the next.
 */
import { StyleSheet, View } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { HOME_DAILYCONTENT_LOGS } from '@/Model/logs/dailyContent'
import { useAppNavigation } from '@/Navigation/navigation'
import { saveActionLog } from '@/Store/eventLogging'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { ConfirmedSleepTimes } from './ConfirmedSleepTimes'
import { SleepStepPage } from './SleepStepPage'
import { SleepTimePicker } from './SleepTimePicker'
import { useSleepLabel } from './useSleepLabel'
import { useSleepTimeSteps } from './useSleepTimeSteps'

const guide = '목표 기상/취침 시간 5분 이내에 톨바네에 들어와\n기록할 수 있는 시간으로 선택해 주세요'
/**
 * Each line also serves as its React key below, so no two may read the same.
 */
const notes = [
  '목표 기상/취침 시간 5분 이내에 톨바네로 들어와 시간을 기록해야 각각 6크레딧씩 총 12크레딧을 받을 수 있습니다.',
  '목표 시간은 언제든 수정하실 수 있습니다.',
  '목표 시간 5분 이내에 들어오지 못한 경우, 5크레딧이 지급됩니다.',
]
const { setup_wakeup_time, setup_sleep_time } = HOME_DAILYCONTENT_LOGS.sleep_page

/** The first time, the member says when the day shall begin and end. */
export const SetupPage = () => {
  const { setupSleepTime, showModal } = useDailyContentContext()
  const { goBack } = useAppNavigation()
  const label = useSleepLabel()
  const steps = useSleepTimeSteps()
  const [saving, run] = useBusy()

  if (steps.step === 'WAKEUP') {
    return (
      <SleepStepPage
        key="WAKEUP"
        header={label}
        title="목표 기상 시간을 선택하세요"
        guide={guide}
        hollow={{ text: '이전', onPress: goBack }}
        solid={{
          text: '다음',
          onPress: () => {
            saveActionLog(setup_wakeup_time)
            steps.takeWakeupTime()
          },
        }}
      >
        <SleepTimePicker {...steps.picker} />
      </SleepStepPage>
    )
  }

  if (steps.step === 'SLEEP') {
    // A refused time leaves the step as it is and logs nothing. Once it is accepted the hook has
    // moved on, so the notification modal comes up over the confirming view, and only when the
    // permission is denied.
    const takeSleepTime = async () => {
      if (!steps.takeSleepTime()) return
      saveActionLog(setup_sleep_time)
      if ((await permissions.getNotifications()) === 'denied') showModal({ modalType: 'SET_NOTIFICATION' })
    }
    return (
      <SleepStepPage
        key="SLEEP"
        header={label}
        title="목표 취침 시각도 알려주세요"
        guide={guide}
        hollow={{ text: '이전', onPress: steps.dropWakeupTime }}
        solid={{ text: '다음', onPress: takeSleepTime }}
      >
        <SleepTimePicker {...steps.picker} />
      </SleepStepPage>
    )
  }

  // Both times are set once the step is CONFIRM, so the zeros merely satisfy the type. Zero is
  // itself a real choice here: midnight.
  const { wakeupTime = 0, sleepTime = 0 } = steps
  return (
    <SleepStepPage
      key="CONFIRM"
      vertical
      header="설정한 시간에 만나요"
      title="이대로 설정을 완료할까요?"
      hollow={{
        text: '다시 설정하기',
        // Both must go. With the bedtime kept, a new wakeup time would lead straight to CONFIRM,
        // past the check of the gap between the two.
        onPress: () => {
          steps.dropWakeupTime()
          steps.dropSleepTime()
        },
      }}
      solid={{
        text: '목표 설정 완료',
        loading: saving,
        onPress: () => run(() => setupSleepTime({ wakeupTime, sleepTime })),
      }}
    >
      <ConfirmedSleepTimes wakeupTime={wakeupTime} sleepTime={sleepTime} />
      <View style={styles.notes}>
        {notes.map(note => (
          <View key={note} style={styles.row}>
            <H3 style={styles.note}>{' • '}</H3>
            <H3 style={[styles.note, styles.words]}>{note}</H3>
          </View>
        ))}
      </View>
    </SleepStepPage>
  )
}

const styles = StyleSheet.create({
  notes: { gap: moderateScale(8), marginTop: moderateScale(20) },
  row: { flexDirection: 'row' },
  words: { flex: 1 },
  note: { lineHeight: moderateScale(20), color: themeColors().grey.mild },
})
