import { useEffect, useEffectEvent, useState } from 'react'
import { EmptyGuide } from '@/Component/Container'
import { ListFailed } from '@/Component/List'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { useSessionEnded } from '@/Store/Member/useSessionEnded'

/** In place of a list of the member's own that didn't come. Where the session has ended, only a new login brings it. */
export const OwnListFailed = ({ onRetry }: { onRetry: () => void }) => {
  const navigation = useAppNavigation()
  const token = useUserStore(state => state.jwt)
  const [failedToken] = useState(token)
  const hasEnded = useSessionEnded(token)

  const retry = useEffectEvent(onRetry)
  useEffect(() => {
    if (token !== failedToken) retry()
  }, [token, failedToken])

  if (hasEnded)
    return (
      <EmptyGuide
        title="로그인이 만료되었어요"
        text="다시 로그인해 주세요."
        button={{ text: '로그인하기', onPress: () => navigation.navigate('AuthLandingScreen', {}) }}
      />
    )
  // Nothing is blamed before it is known.
  if (hasEnded === undefined)
    return <EmptyGuide title="불러오지 못했어요" button={{ text: '다시 시도', onPress: onRetry }} />
  return <ListFailed onRetry={onRetry} />
}
