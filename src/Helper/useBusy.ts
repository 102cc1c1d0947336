import { useRef, useState } from 'react'

/** Runs one action at a time: presses meanwhile are ignored, and `busy` ends however the action ends. */
export function useBusy() {
  const running = useRef(false)
  const [busy, setBusy] = useState(false)
  const run = async (action: () => Promise<unknown>) => {
    if (running.current) return
    running.current = true
    setBusy(true)
    try {
      await action()
    } finally {
      running.current = false
      setBusy(false)
    }
  }
  return [busy, run] as const
}
