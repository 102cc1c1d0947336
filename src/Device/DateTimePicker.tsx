/*
 * Lets a time be picked with the phone's native picker. On Android a date dialog leads on to an
 * hour dialog and nothing is rendered; elsewhere one inline picker sits in the caller's `Frame`
 * and reports only when confirmed.
 */
import NativePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect, useEffectEvent, useState } from 'react'
import { Platform } from 'react-native'
import type { DateTimePickerProps } from './contract'

const AndroidDialogs = ({ time, min, max, onPick, onClose }: DateTimePickerProps) => {
  // These read the latest props, so the effect below can run once for each mount and doesn't open
  // the dialogs anew at every render.
  const pick = useEffectEvent(onPick)
  const close = useEffectEvent(onClose)
  const getBounds = useEffectEvent(() => ({ value: time, minimumDate: min, maximumDate: max }))

  useEffect(() => {
    // Goes false on unmount before the dialogs are dismissed, so that whatever they still report
    // reaches nobody.
    let isOpen = true
    const closeIfOpen = () => {
      if (isOpen) close()
    }
    const askForHour = (day: Date) =>
      DateTimePickerAndroid.open({
        mode: 'time',
        display: 'spinner',
        is24Hour: true,
        value: day,
        onValueChange: (_, hour) => {
          if (!isOpen) return
          pick(hour)
          close()
        },
        onDismiss: closeIfOpen,
        onError: closeIfOpen,
      })
    DateTimePickerAndroid.open({
      mode: 'date',
      ...getBounds(),
      onValueChange: (_, day) => {
        if (!isOpen) return
        // The day counts even if the hour dialog is then dismissed; otherwise a second pick
        // follows with the hour.
        pick(day)
        askForHour(day)
      },
      onDismiss: closeIfOpen,
      onError: closeIfOpen,
    })
    return () => {
      isOpen = false
      DateTimePickerAndroid.dismiss('date')
      DateTimePickerAndroid.dismiss('time')
    }
  }, [])

  return null
}

const InlinePicker = ({ time, min, max, Frame, onPick, onClose }: DateTimePickerProps) => {
  // A draft until it is confirmed: cancelling leaves the caller's time as it was.
  const [picked, setPicked] = useState(time)
  const confirm = () => {
    onPick(picked)
    onClose()
  }
  return (
    <Frame onConfirm={confirm} onCancel={onClose}>
      <NativePicker
        mode="datetime"
        display="inline"
        locale="ko-KR"
        themeVariant="light"
        value={picked}
        minimumDate={min}
        maximumDate={max}
        onValueChange={(_, next) => setPicked(next)}
      />
    </Frame>
  )
}

/** The phone's own way to choose a day and an hour. Open while it is shown. */
export const DateTimePicker = Platform.OS === 'android' ? AndroidDialogs : InlinePicker
