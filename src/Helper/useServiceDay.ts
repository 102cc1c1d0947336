import { getUnifiedDateString } from '@/Helper/serviceDay'
import { useClockReading } from '@/Helper/useClockReading'

const MINUTE = 60_000

const getToday = () => getUnifiedDateString()

/** Today's service day, also once another has begun under the open page. */
export const useServiceDay = () => useClockReading(getToday, MINUTE)
