import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useMypageErroredParticipationStore } from '@/Screen/Mypage/ErroredParticipation/mypageErroredParticipationStore'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'

/** By then the first screen stands. */
const PATIENCE = 1_000

/**
 * Sends again what the platform hasn't taken: after each start and each login, which brings a new token, and whenever the
 * member comes back to the app.
 */
export const KeptSubmissionListener = () => {
  const hasStarted = useAppStore(state => state.bootstrapped && state.installConversionData !== undefined)
  const token = useUserStore(state => state.jwt)
  useEffect(() => {
    if (!hasStarted || !token) return
    const { resubmitInPassing } = useMypageErroredParticipationStore.getState()
    const timer = setTimeout(resubmitInPassing, PATIENCE)
    const following = AppState.addEventListener('change', state => state === 'active' && resubmitInPassing())
    return () => {
      clearTimeout(timer)
      following.remove()
    }
  }, [hasStarted, token])
  return null
}
