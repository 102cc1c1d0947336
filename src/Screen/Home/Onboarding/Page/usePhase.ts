import { useEffect, useState } from 'react'

/** The place of the present phase: each begins so many milliseconds after the page opened. */
export const usePhase = (beginnings: readonly number[]) => {
  const [phase, setPhase] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: they run once for each showing
  useEffect(() => {
    const timers = beginnings.map((time, place) => setTimeout(() => setPhase(place + 1), time))
    return () => timers.forEach(clearTimeout)
  }, [])
  return phase
}
