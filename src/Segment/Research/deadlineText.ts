import { getRemainedDays } from '@/Helper/serviceDay'

/** The days until a project ends, by the calendar. */
export const getDeadlineText = (deadline?: string) => {
  if (!deadline) return '상시'
  const days = getRemainedDays(deadline)
  return days === 0 ? 'D-day' : `D-${days}`
}
