import { useState } from 'react'

/** Whether a field has the focus, and the handlers that find out. */
export const useFocus = () => {
  const [focused, setFocused] = useState(false)
  const handlers = { onFocus: () => setFocused(true), onBlur: () => setFocused(false) }
  return [focused, handlers] as const
}
