import { useEffect } from 'react'
import { APP_LOGS } from '@/Model/logs/app'
import { appNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { AppSheet, later } from './AppSheet'

/** Stops a visitor at what only members can do. */
export const RequireLoginModal = () => {
  const type = useAppStore(state => state.appModalProps.requireLogin?.type) ?? 'UNDEFINED'
  // A visitor has nothing to see on a screened project's page: whoever doesn't log in leaves it.
  const leavesScreen = type === 'RESEARCH_PARTICIPATE'

  useEffect(() => {
    makeFirebaseLogEvent(APP_LOGS.try_action_without_login(type))
  }, [type])

  return (
    <AppSheet
      header="10초면 진행해요!"
      title="로그인 후 이용할 수 있어요"
      buttons={[
        {
          text: '로그인하러 가기',
          onPress: () => {
            makeFirebaseLogEvent(APP_LOGS.try_login_through_action(type))
            appNavigation.navigate('AuthLandingScreen', leavesScreen ? { popWhenCanceled: 2 } : undefined)
          },
        },
        { ...later, onPress: () => leavesScreen && appNavigation.goBack() },
      ]}
    />
  )
}
