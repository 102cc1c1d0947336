import { useEffect } from 'react'
import { attribution } from '@/Device/attribution'
import { setStorage } from '@/Helper/storage'
import { APP_STORE_ID, APPSFLYER_DEBUG, APPSFLYER_DEV_KEY, ONELINK_TEMPLATE_ID } from '@/Model/settings'
import { readDestination } from '@/Navigation/readDestination'
import { useAppStore } from '@/Store/appStore'

/** Seconds that the service waits for the answer to the iOS tracking question. */
const LONGEST_TRACKING_QUESTION = 60

const listen = () => {
  const { setInstallConversionData, setInitialDestination } = useAppStore.getState()

  attribution.onInstallData(async data => {
    if (String(data.is_first_launch) === 'true') await setStorage('INSTALL_INFO', JSON.stringify(data))
    setInstallConversionData(data)
  })
  attribution.onInstallFailure(() => setInstallConversionData(null))

  // A link that the service remembered while the app was installed. `AppStackOneLinkListener` follows any other one.
  attribution.onDeepLink(({ deferred, value }) => {
    const { researchId, voteId } = (deferred && value && readDestination(value)) || {}
    if (voteId) setInitialDestination({ voteId })
    else if (researchId) setInitialDestination({ researchId })
  })
}

/** Asks the attribution service where this install came from. */
export const AppsFlyerSettingListener = () => {
  useEffect(() => {
    attribution.setInviteTemplate(ONELINK_TEMPLATE_ID)
    listen()
    attribution
      .init({
        devKey: APPSFLYER_DEV_KEY,
        appId: APP_STORE_ID,
        debug: APPSFLYER_DEBUG,
        waitForTrackingAnswer: LONGEST_TRACKING_QUESTION,
      })
      .then(attribution.start)
      .catch(() => useAppStore.getState().setInstallConversionData(null))
  }, [])
  return null
}
