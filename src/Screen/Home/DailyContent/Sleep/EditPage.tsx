/*
 * Changes the two sleep targets. The current ones are shown first, and then the steps ask for the
 * wake-up time, the bedtime and a confirmation. What is chosen on the way reaches setupSleepTime
 * only at the confirmation, so stepping back or cancelling before it saves nothing.
 */
import { useState } from 'react'
import { useBusy } from '@/Helper/useBusy'
import { useOperationStore } from '@/Store/operationStore'
import { useDailyContentContext } from '../DailyContentScreenProvider'
import { ConfirmedSleepTimes } from './ConfirmedSleepTimes'
import { SleepStepPage } from './SleepStepPage'
import { SleepTimePicker } from './SleepTimePicker'
import { useSleepLabel } from './useSleepLabel'
import { useSleepTimeSteps } from './useSleepTimeSteps'

interface Props {
  setEditMode: (editing: boolean) => void
}

/** The targets as they are, and the way to change them. */
export const EditPage = ({ setEditMode }: Props) => {
  const wakeupTime = useOperationStore(state => state.dailyContentSetting?.wakeupTime)
  const sleepTime = useOperationStore(state => state.dailyContentSetting?.sleepTime)
  const [editing, setEditing] = useState(false)
  // Stopping leads back to the current targets, whereas setEditMode(false) leaves editing
  // altogether.
  if (editing) return <EditSteps setEditMode={setEditMode} stop={() => setEditing(false)} />
  return (
    <SleepStepPage
      vertical
      header="현재 설정된 나의 리듬 시간이에요"
      title="목표 시간을 변경할까요?"
      hollow={{ text: '취소', onPress: () => setEditMode(false) }}
      solid={{ text: '시간 변경하기', onPress: () => setEditing(true) }}
    >
      <ConfirmedSleepTimes wakeupTime={wakeupTime} sleepTime={sleepTime} />
    </SleepStepPage>
  )
}

const EditSteps = ({ setEditMode, stop }: Props & { stop: () => void }) => {
  const { setupSleepTime } = useDailyContentContext()
  const label = useSleepLabel()
  const steps = useSleepTimeSteps()
  const [saving, run] = useBusy()

  // Each step has its own key. Without it React would take the same component in the same place
  // for one page and carry its inner state, such as the picker's, into the next step.
  if (steps.step === 'WAKEUP') {
    return (
      <SleepStepPage
        key="WAKEUP"
        header={label}
        title="목표 기상 시간을 선택하세요"
        hollow={{ text: '이전', onPress: stop }}
        solid={{ text: '다음', onPress: steps.takeWakeupTime }}
      >
        <SleepTimePicker {...steps.picker} />
      </SleepStepPage>
    )
  }
  if (steps.step === 'SLEEP') {
    return (
      <SleepStepPage
        key="SLEEP"
        header={label}
        title="목표 취침 시각도 알려주세요"
        hollow={{ text: '이전', onPress: steps.dropWakeupTime }}
        solid={{ text: '다음', onPress: steps.takeSleepTime }}
      >
        <SleepTimePicker {...steps.picker} />
      </SleepStepPage>
    )
  }

  // The defaults turn optional times into plain numbers for the card and the save.
  const { wakeupTime = 0, sleepTime = 0 } = steps
  const save = () =>
    run(async () => {
      // Editing ends only if the save succeeds. After a failure the confirmation stays with the
      // chosen times, ready for another press.
      if (await setupSleepTime({ wakeupTime, sleepTime })) setEditMode(false)
    })
  return (
    <SleepStepPage
      key="CONFIRM"
      vertical
      header={label}
      title="이대로 시간을 변경할까요?"
      hollow={{ text: '취소', onPress: steps.dropSleepTime }}
      solid={{ text: '목표 설정 완료', loading: saving, onPress: save }}
    >
      <ConfirmedSleepTimes wakeupTime={wakeupTime} sleepTime={sleepTime} />
    </SleepStepPage>
  )
}
