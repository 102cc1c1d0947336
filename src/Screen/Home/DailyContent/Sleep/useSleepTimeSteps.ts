/*
 * Holds the state of the sleep setup: one picker shared by both questions, and the two times taken
 * from it. The step isn't stored but follows from which times are set, so taking or dropping a
 * time is what moves the member on or back.
 */
import { useState } from 'react'
import { showBlackToast } from '@/Helper/toast'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { getGap, toMinuteOfDay } from './sleepRules'

/** Two times are chosen one after the other, then confirmed together. */
export const useSleepTimeSteps = () => {
  const shortestTerm = useDynamicOperationConstant(state => state.MIN_WAKE_SLEEP_TERM)
  const [beforeNoonInput, setBeforeNoonInput] = useState(true)
  const [hourInput, setHourInput] = useState(7)
  const [minuteInput, setMinuteInput] = useState(0)
  const [wakeupTime, setWakeupTime] = useState<number>()
  const [sleepTime, setSleepTime] = useState<number>()
  const picked = toMinuteOfDay({ beforeNoon: beforeNoonInput, hour: hourInput, minute: minuteInput })

  // A missing wakeup time comes first, even if a bedtime is already there.
  const getStep = () => {
    if (wakeupTime === undefined) return 'WAKEUP'
    return sleepTime === undefined ? 'SLEEP' : 'CONFIRM'
  }

  return {
    step: getStep() as 'WAKEUP' | 'SLEEP' | 'CONFIRM',
    wakeupTime,
    sleepTime,
    picker: {
      beforeNoonInput,
      setBeforeNoonInput,
      hourInput,
      setHourInput,
      minuteInput,
      setMinuteInput,
    },

    // Puts the wheels on 12:00 for the next question but leaves the half of the day: after a
    // morning time they stand at midnight, minute 0.
    takeWakeupTime: () => {
      setWakeupTime(picked)
      setHourInput(12)
      setMinuteInput(0)
    },
    /** False, after a toast, when the night would come too early. */
    takeSleepTime: () => {
      if (wakeupTime === undefined) return false
      // With a term of 240, getting up at 7:00 and bed at 10:00 in the morning lie 180 apart and
      // are refused; midnight lies 1020 away and passes.
      if (getGap(wakeupTime, picked) < shortestTerm) {
        const hours = Math.floor(shortestTerm / 60)
        showBlackToast({ text1: `기상 시간으로부터 최소 ${hours}시간 이상으로 설정해 주세요` })
        return false
      }
      setSleepTime(picked)
      return true
    },
    dropWakeupTime: () => setWakeupTime(undefined),
    dropSleepTime: () => setSleepTime(undefined),
  }
}
