import { useEffect } from 'react'
import { useMypageErroredParticipationStore } from '@/Screen/Mypage/ErroredParticipation/mypageErroredParticipationStore'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'

/** By then the first screen stands. */
const PATIENCE = 1_000

/** Sends again what the platform hasn't taken: once after each start and each login, which brings a new token. */
export const KeptSubmissionListener = () => {
  const hasStarted = useAppStore(state => state.bootstrapped && state.installConversionData !== undefined)
  const token = useUserStore(state => state.jwt)
  useEffect(() => {
    if (!hasStarted || !token) return
    const { resubmitInPassing } = useMypageErroredParticipationStore.getState()
    const timer = setTimeout(resubmitInPassing, PATIENCE)
    return () => clearTimeout(timer)
  }, [hasStarted, token])
  return null
}
