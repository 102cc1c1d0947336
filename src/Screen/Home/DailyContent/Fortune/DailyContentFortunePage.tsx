import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getUnifiedDateString } from '@/Helper/serviceDay'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import { useReading } from '@/Store/useReading'
import { FortuneFailedPage } from './FortuneFailedPage'
import { FortuneResultPage } from './FortuneResultPage'
import { LoadingPage } from './LoadingPage'
import { type PickedCard, ZodiacSelectPage } from './ZodiacSelectPage'

/** For a participation that doesn't say whose fortune was read. */
const SOME_YEAR = 2025

const findParticipation = () =>
  useOperationStore.getState().dailyContentParticipations.find(({ date }) => date === getUnifiedDateString())

const getProfileYear = () => Number(useUserStore.getState().userProperty.birthday?.slice(0, 4)) || undefined

/** Today's fortune: at once for whoever has told their birth year, else by a card. */
export const DailyContentFortunePage = () => {
  const memberId = useUserStore(state => state.user._id)
  const [manualFortuneYear, setManualFortuneYear] = useState<number>()
  // Whoever logs in here finds a day of their own, and the card that they picked before.
  return <MemberFortune key={memberId} {...{ manualFortuneYear, setManualFortuneYear }} />
}

const MemberFortune = ({ manualFortuneYear, setManualFortuneYear }: PickedCard) => {
  const hasFortune = useReading(
    () => useOperationStore.getState().todayFortune.date === getUnifiedDateString(),
  )
  const participation = useReading(findParticipation)
  const [loading, setLoading] = useState(true)
  const started = useRef(false)

  const load = async () => {
    setLoading(true)
    try {
      const { getTodayFortune, participateDailyContent } = useOperationStore.getState()
      const earlier = findParticipation()
      const birthYear = getProfileYear()
      const isSameMember = rememberMember()
      if (earlier) await getTodayFortune(earlier.birthYear ?? SOME_YEAR)
      else if (birthYear) {
        await getTodayFortune(birthYear)
        if (!isSameMember()) return
        await participateDailyContent({ birthYear })
        await refreshCredit()
      }
    } catch {
      // The page says what is missing.
    }
    setLoading(false)
  }
  // Once an opening: a second participation would be posted otherwise.
  const start = useEffectEvent(() => {
    if (started.current) return
    started.current = true
    load()
  })
  useEffect(() => start(), [])

  if (loading) return <LoadingPage year={manualFortuneYear ?? getProfileYear()} />
  if (hasFortune && participation) return <FortuneResultPage />
  if (participation) return <FortuneFailedPage onRetry={load} />
  return <ZodiacSelectPage {...{ manualFortuneYear, setManualFortuneYear }} />
}
