import { useReading } from '@/Store/useReading'
import { getHomeLandingToday } from '../homeLandingToday'
import { RandomCreditCard } from './RandomCreditCard'
import { RoutineCards } from './RoutineCards'

/** The ways into today's routine, or the gift that a seventh day brought. */
export const BottomPart = () => {
  const isGiftWaiting = useReading(() => getHomeLandingToday().showCheck7DayAccomplishmentCredit)
  return isGiftWaiting ? <RandomCreditCard /> : <RoutineCards />
}
