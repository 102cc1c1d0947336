import { useAppNavigation } from '@/Navigation/navigation'
import { useAppStore } from '@/Store/appStore'
import { useUserStore } from '@/Store/Member/userStore'

/** Lets a member choose the parts of the routine, and a visitor log in first. */
export const useOpenRoutineSetting = () => {
  const navigation = useAppNavigation()
  return () => {
    if (useUserStore.getState().isLoggedIn()) useAppStore.getState().showAppModal('DAILY_CONTENT_SETTING')
    else navigation.navigate('AuthLandingScreen')
  }
}
