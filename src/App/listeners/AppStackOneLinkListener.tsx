import { useEffect } from 'react'
import { axiosShareAccessContent } from '@/Api/share'
import { addresses } from '@/Device/addresses'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { readOneLink } from './readOneLink'

const handle = (address: string, follow: (destination: Destination) => void) => {
  const destination = readOneLink(address)
  if (!destination) return
  const { researchId, voteId, sharerId } = destination
  if (researchId) axiosShareAccessContent({ researchId, sharerId })
  else if (voteId) axiosShareAccessContent({ voteId, sharerId })
  makeFirebaseLogEvent(APP_LOGS.open_app_by_dynamicLink(destination))
  follow(destination)
}

/** Hears every address that the app is opened with, other services' too: only a OneLink carries a destination. */
export const AppStackOneLinkListener = () => {
  useEffect(() => {
    addresses.getInitialUrl().then(
      address => address && handle(address, useAppStore.getState().setInitialDestination),
      () => {},
    )
    return addresses.onUrl(address => handle(address, destination => navigateInAppScreen({ destination })))
  }, [])
  return null
}
