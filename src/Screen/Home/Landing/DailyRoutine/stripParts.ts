import type { ReactElement } from 'react'

export interface DayStripProps {
  /** Each with a key, the oldest first. */
  days: ReactElement[]
  dayWidth: number
  /** How much of the row is in sight. */
  width: number
}

/** Room at both ends. */
export const SIDE = 8
export const stripStyle = { paddingHorizontal: SIDE }
