import type { WelcomeProjectInfo } from '@/Model/constants/welcomeProjects'

export type ProgressCircleState = 'PASSED' | 'FOCUSED' | 'NOT_REACHED_MAX' | 'NOT_REACHED'

/** Where a day of the series stands on today's day; `today` is 0 when no project is due. */
export const getProgressCircleState = (
  { order }: Pick<WelcomeProjectInfo, 'order'>,
  { today, lastDay }: { today: number; lastDay: number },
): ProgressCircleState => {
  if (order < today) return 'PASSED'
  if (order === today) return 'FOCUSED'
  return order === lastDay ? 'NOT_REACHED_MAX' : 'NOT_REACHED'
}
