/*
 * Turns dynamic links into destinations and follows them. The link that started the app is left in
 * the app store as the initial destination, while one that arrives later navigates at once. Both
 * pass through `handle`, which drops a link without a destination before anything is logged.
 */
import { useEffect } from 'react'
import { dynamicLinks } from '@/Device/dynamicLinks'
import type { Destination } from '@/Model/destination'
import { APP_LOGS } from '@/Model/logs/app'
import { WEB_DYNAMICLINK_URL_PREFIX } from '@/Model/settings'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { readDynamicLink } from '@/Navigation/shareLinks'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

const handle = (link: string, follow: (destination: Destination) => void) => {
  const destination = readDynamicLink(link)
  if (!destination) return
  makeFirebaseLogEvent(APP_LOGS.open_app_by_dynamicLink(destination))
  follow(destination)
}

export const AppStackDynamicLinkListener = () => {
  useEffect(() => {
    dynamicLinks.getInitialLink(WEB_DYNAMICLINK_URL_PREFIX).then(
      link => link && handle(link, useAppStore.getState().setInitialDestination),
      () => {},
    )
    // What `onLink` returns becomes the effect's cleanup, so listening ends with the component.
    return dynamicLinks.onLink(WEB_DYNAMICLINK_URL_PREFIX, link =>
      handle(link, destination => navigateInAppScreen({ destination })),
    )
  }, [])
  return null
}
