import { DAY } from '@/Model/durations'

/** Gives the time a number of days ago, which may be a fraction; below 0 it is still to come. */
export const timesBefore = (now: Date) => (days: number) => new Date(now.getTime() - days * DAY).toISOString()
