import { now } from '@/Helper/clock'
import { DAY, HOUR } from '@/Model/durations'
import type { UploadMethod } from '@/Model/enumerations'

/** Between these a deadline may lie. A form's own earliest one may be later than the usual last one. */
export const getDeadlineBounds = (minDate?: Date) => {
  const present = now().getTime()
  const min = minDate ?? new Date(present + 48 * HOUR)
  return { min, max: new Date(Math.max(min.getTime(), present + 30 * DAY)) }
}

const getHint = (hoursLeft: number, uploadMethod?: UploadMethod) => {
  if (hoursLeft <= 72)
    return '마감 기한이 72시간 이내인 경우, 추가 비용이 발생할 수 있습니다.\n24시간 내로 데이터를 수집하고 싶으시다면 고객센터로 문의바랍니다.'
  return uploadMethod === 'PAYMENT_PUBLISH'
    ? '100건당 일주일까지 마감일을 연장할 수 있습니다.\n초과되는 일수만큼 1,100원의 비용이 추가됩니다.'
    : '최대 30일까지 설정 가능합니다.'
}

/** What there is to know about a deadline. One that has passed counts as a short one. */
export const describeDeadline = (deadline: Date, uploadMethod?: UploadMethod) => {
  const hoursLeft = (deadline.getTime() - now().getTime()) / HOUR
  return { hasPassed: hoursLeft <= 0, hint: getHint(hoursLeft, uploadMethod) }
}
