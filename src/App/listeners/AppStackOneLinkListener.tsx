import { useEffect } from 'react'
import { axiosShareAccessContent } from '@/Api/share'
import { addresses } from '@/Device/addresses'
import { attribution } from '@/Device/attribution'
import { now } from '@/Helper/clock'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { readOneLink } from './readOneLink'

type Teller = 'PHONE' | 'SERVICE'

/** Milliseconds within which both have told. On a first start the service waits for the tracking question. */
const LONGEST_DELAY = 90_000

/** Openings of which one has told, and the other may follow. */
let halfTold: { teller: Teller; place: string; at: Date }[] = []

/** Of a link that carries its destination both tell, in either order; of a short one only the service does. */
const isNewOpening = (teller: Teller, destination: Destination) => {
  const place = JSON.stringify(destination)
  halfTold = halfTold.filter(({ at }) => +now() - +at < LONGEST_DELAY)
  const told = halfTold.find(each => each.place === place && each.teller !== teller)
  halfTold = told ? halfTold.filter(each => each !== told) : [...halfTold, { teller, place, at: now() }]
  return !told
}

const handle = (
  teller: Teller,
  destination: Destination | undefined,
  follow: (destination: Destination) => void,
) => {
  if (!destination || !isNewOpening(teller, destination)) return
  const { researchId, voteId, sharerId } = destination
  if (researchId) axiosShareAccessContent({ researchId, sharerId })
  else if (voteId) axiosShareAccessContent({ voteId, sharerId })
  makeFirebaseLogEvent(APP_LOGS.open_app_by_dynamicLink(destination))
  follow(destination)
}

const followInApp = (destination: Destination) => navigateInAppScreen({ destination })

/**
 * Hears every address that the app is opened with, other services' too: only a OneLink carries a destination. What a
 * short one stands for is told by the attribution service.
 */
export const AppStackOneLinkListener = () => {
  useEffect(() => {
    addresses.getInitialUrl().then(
      address =>
        address && handle('PHONE', readOneLink(address), useAppStore.getState().setInitialDestination),
      () => {},
    )
    const ends = [
      addresses.onUrl(address => handle('PHONE', readOneLink(address), followInApp)),
      attribution.onDeepLink(({ deferred, value }) => {
        // The value alone, which the service may have encoded once more, as it does in an address.
        const query = `?deep_link_value=${encodeURIComponent(value ?? '')}`
        if (!deferred) handle('SERVICE', readOneLink(query), followInApp)
      }),
    ]
    return () => {
      for (const end of ends) end()
    }
  }, [])
  return null
}
