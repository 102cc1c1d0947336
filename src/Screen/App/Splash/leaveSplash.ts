import type { InstallData } from '@/Device/contract'
import { setStorage } from '@/Helper/storage'
import type { AppNavigation } from '@/Navigation/navigation'
import { resetNavigationAfterBootstrap } from '@/Navigation/resetNavigationAfterBootstrap'
import { useAppStore } from '@/Store/appStore'
import { doesAppMeetRequiredVersion } from '@/Store/appVersion'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'

/** The campaign that led to the install, on the first launch after it. */
const getCampaign = ({ is_first_launch, campaign }: InstallData) =>
  String(is_first_launch) === 'true' && typeof campaign === 'string' ? campaign : ''

/** Opens the first screen after the start: maintenance and a due update come before wherever a link wants to lead. */
export const leaveSplash = (navigation: AppNavigation) => {
  if (useDynamicServiceConstant.getState().SERVICE_STATUS.available === false)
    return navigation.replace('ServiceStatusScreen', {})
  if (!doesAppMeetRequiredVersion()) return navigation.replace('ForceUpdateScreen', {})

  const { installConversionData, initialDestination, setInitialDestination } = useAppStore.getState()
  const campaign = installConversionData && getCampaign(installConversionData)
  if (campaign) setStorage('SAW_ONBOARDING', 'true')
  setInitialDestination(undefined)
  const destination = campaign ? { inAppLink: campaign.toUpperCase() } : initialDestination
  resetNavigationAfterBootstrap(destination, navigation)
}
