import { useEffect } from 'react'
import { axiosCountupKakaoShareAccessToResearch } from '@/Api/researches'
import { axiosShareAccessContent } from '@/Api/share'
import { axiosCountupKakaoShareAccessToVote } from '@/Api/votes'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { readDestination } from '@/Navigation/readDestination'
import type { ScreenProps } from '@/Navigation/routes'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

const reportAccess = ({ researchId, voteId, sharerId }: Destination) => {
  if (researchId) axiosShareAccessContent({ researchId, sharerId })
  if (voteId) axiosShareAccessContent({ voteId, sharerId })
}

const followAtStart = (destination: Destination) => {
  reportAccess(destination)
  makeFirebaseLogEvent(APP_LOGS.open_app_by_kakao(destination))
  useAppStore.getState().setInitialDestination(destination)
}

const followInRunningApp = (destination: Destination) => {
  makeFirebaseLogEvent(APP_LOGS.goto_app_by_kakao(destination))
  reportAccess(destination)
  if (destination.researchId) axiosCountupKakaoShareAccessToResearch(destination.researchId)
  if (destination.voteId) axiosCountupKakaoShareAccessToVote(destination.voteId)
  navigateInAppScreen({ destination })
}

/** Draws nothing: takes a Kakao link in, at the start or on top of whatever shows, and leaves at once. */
export const KakaoLinkScreen = ({ route }: ScreenProps<'KakaoLinkScreen'>) => {
  const navigation = useAppNavigation()
  const text = route.params?.kakaoLinkParams

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed once
  useEffect(() => {
    const destination = text ? readDestination(text) : {}
    // The link that started the app stands alone; any other one lies on the screen that was there.
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.replace('SplashScreen')
    if (!destination) return
    if (useAppStore.getState().bootstrapped) followInRunningApp(destination)
    else followAtStart(destination)
  }, [])
  return null
}
