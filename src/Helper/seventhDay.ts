import type { DailyAccomplishment } from '@/Model/operation'

/** Every seventh day in a row on which the whole routine was done brings a gift. */
export const isSeventhDay = ({ consecutiveDays = 1 }: DailyAccomplishment) => consecutiveDays % 7 === 0

export const isGiftWaiting = (day: DailyAccomplishment) => isSeventhDay(day) && !day.checked

/** The newest day whose gift nobody has taken yet. It waits for as long as it takes. */
export const findWaitingGift = (days: DailyAccomplishment[]) =>
  days
    .filter(isGiftWaiting)
    .sort((one, other) => (one.dateString < other.dateString ? 1 : -1))
    .at(0)
