/*
 * Keeps the field's text as it is typed and turns it into a `Date` only on confirmation.
 */
import { useState } from 'react'
import type { DateTimePickerProps } from './contract'

/** "2024-03-05T14:07" in the member's own time zone, as the browser's field wants it. */
const toFieldValue = (time: Date) =>
  new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, 16)

/** The browser's own field in the frame. */
export const DateTimePicker = ({ time, min, max, Frame, onPick, onClose }: DateTimePickerProps) => {
  const [value, setValue] = useState(() => toFieldValue(time))
  const confirm = () => {
    // An empty or incomplete field has an empty value, and then the frame closes without a pick. A
    // text without a zone is read as local time, which undoes `toFieldValue`: 14:07 comes back as
    // 14:07, though without its seconds.
    if (value) onPick(new Date(value))
    onClose()
  }
  return (
    <Frame onConfirm={confirm} onCancel={onClose}>
      <input
        type="datetime-local"
        aria-label="날짜와 시간"
        value={value}
        min={toFieldValue(min)}
        max={toFieldValue(max)}
        onChange={event => setValue(event.target.value)}
        style={{
          boxSizing: 'border-box',
          width: '100%',
          padding: '12px 14px',
          border: '1px solid #A6ABBA',
          borderRadius: 10,
          font: '16px Pretendard Variable, system-ui, sans-serif',
          color: '#14161F',
          background: '#FFFFFF',
        }}
      />
    </Frame>
  )
}
