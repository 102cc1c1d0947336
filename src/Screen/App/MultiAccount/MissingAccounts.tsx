/*
 * Tells the member that the accounts couldn't be loaded and offers to try again or go back. A new
 * try repeats the load with the same `jwt`.
 */
import { EmptyGuide } from '@/Component/Container/EmptyGuide'
import { useAppNavigation } from '@/Navigation/navigation'
import { useSessionEnded } from '@/Store/Member/useSessionEnded'
import { useMultiAccountScreenStore } from './multiAccountScreenStore'

/** Without accounts there is nothing to choose, so here the member may also leave. */
export const MissingAccounts = ({ jwt }: { jwt: string }) => {
  const navigation = useAppNavigation()
  const hasEnded = useSessionEnded(jwt)
  // Undefined means it isn't known yet whether the session has ended. The text is then left out,
  // so that no wrong advice shows.
  const advice = hasEnded
    ? '로그인이 만료되었어요. 다시 로그인해 주세요.'
    : '인터넷 연결을 확인하고 다시 시도해 주세요.'
  return (
    <EmptyGuide
      title="계정을 불러오지 못했어요"
      text={hasEnded === undefined ? undefined : advice}
      button={{ text: '다시 시도', onPress: () => useMultiAccountScreenStore.getState().getAccounts(jwt) }}
      secondButton={{ text: '다음에 하기', onPress: navigation.goBack }}
    />
  )
}
