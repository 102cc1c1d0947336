/*
 * Chooses between three sleep pages: setup while either target is missing, editing once asked for,
 * and recording otherwise. Since the targets are read from the store, saving them is enough to
 * leave the setup.
 */
import { useState } from 'react'
import { useOperationStore } from '@/Store/operationStore'
import { EditPage } from './EditPage'
import { RecordPage } from './RecordPage'
import { SetupPage } from './SetupPage'

/** When the member gets up and goes to bed. */
export const DailyContentSleepPage = () => {
  const wakeupTime = useOperationStore(state => state.dailyContentSetting?.wakeupTime)
  const sleepTime = useOperationStore(state => state.dailyContentSetting?.sleepTime)
  const [editMode, setEditMode] = useState(false)
  // Tested against undefined, so that a target of 0 counts as set.
  if (wakeupTime === undefined || sleepTime === undefined) return <SetupPage />
  if (editMode) return <EditPage setEditMode={setEditMode} />
  return <RecordPage wakeupTime={wakeupTime} sleepTime={sleepTime} setEditMode={setEditMode} />
}
