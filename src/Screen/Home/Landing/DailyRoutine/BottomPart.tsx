import { useReading } from '@/Store/useReading'
import { getAccomplishmentState } from '../homeLandingToday'
import { RandomCreditCard } from './RandomCreditCard'
import { RoutineCards } from './RoutineCards'

/** The ways into today's routine. The gift of a seventh day takes their place on that day, and stands above them later. */
export const BottomPart = () => {
  const isGiftWaiting = useReading(() => getAccomplishmentState().showCheck7DayAccomplishmentCredit)
  const isGiftOfToday = useReading(() => getAccomplishmentState().isGiftOfToday)
  return (
    <>
      {isGiftWaiting && <RandomCreditCard />}
      {!isGiftOfToday && <RoutineCards />}
    </>
  )
}
