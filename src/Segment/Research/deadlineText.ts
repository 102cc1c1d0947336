import { getRemainedDays } from '@/Helper/serviceDay'

/** The days until a project ends: whole ones of 24 hours, but "D-day" on the day itself and at least one before it. */
export const getDeadlineText = (deadline?: string) => {
  if (!deadline) return '상시'
  const days = getRemainedDays(deadline)
  return days === 0 ? 'D-day' : `D-${days}`
}
