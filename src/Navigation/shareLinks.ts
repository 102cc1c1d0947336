/** Links that carry a destination, and the system's share sheet with one. `src/App/listeners` reads them again. */
import { attribution } from '@/Device/attribution'
import { dynamicLinks } from '@/Device/dynamicLinks'
import { shareSheet } from '@/Device/shareSheet'
import type { Destination } from '@/Model/destination'
import {
  ANDROID_PACKAGE_ID,
  APP_STORE_ID,
  DYNAMIC_LINK_DOMAIN,
  IOS_BUNDLE_ID,
  ONELINK_TEMPLATE_ID,
  WEB_DYNAMICLINK_URL_PREFIX,
} from '@/Model/settings'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/Member/userStore'
import { readDestination } from './readDestination'

interface OneLink {
  destination: Destination
  /** The link's preview picture. */
  shareImageUrl: string
}

/** Fails when the attribution service can't make the link. */
export const buildOneLink = async ({ destination, shareImageUrl }: OneLink) => {
  attribution.setInviteTemplate(ONELINK_TEMPLATE_ID)
  try {
    return await attribution.createInviteLink({
      channel: 'kakao',
      campaign: 'BC',
      userParams: {
        deep_link_value: JSON.stringify(destination),
        af_force_deeplink: 'true',
        af_dp: 'tolvane://open',
        af_og_image: shareImageUrl,
        sharerId: useUserStore.getState().user._id || 'anonymous',
      },
    })
  } catch (error) {
    console.log('Generate OneLink Error:', error)
    console.log('Error generating OneLink:', error)
    throw new Error('OneLink 생성 실패')
  }
}

interface DynamicLink {
  destination: Destination
  /** What opens where the app isn't installed; the link itself when left out. */
  fallbackUrl?: string
}

export const buildDynamicLink = ({ destination, fallbackUrl }: DynamicLink) => {
  const deepLink = encodeURI(WEB_DYNAMICLINK_URL_PREFIX + JSON.stringify(destination))
  return dynamicLinks.buildShortLink({
    deepLink,
    domain: DYNAMIC_LINK_DOMAIN,
    androidPackage: ANDROID_PACKAGE_ID,
    iosBundle: IOS_BUNDLE_ID,
    appStoreId: APP_STORE_ID,
    fallbackUrl: fallbackUrl ?? deepLink,
  })
}

interface DynamicLinkShare extends DynamicLink {
  message: string
  onShare?: () => void
  firebaseLogEventOnSuccess?: string
  firebaseLogEventOnCancel?: string
}

/** Ends once the share sheet has closed. */
export const shareDynamicLink = async ({
  message,
  onShare,
  firebaseLogEventOnSuccess,
  firebaseLogEventOnCancel,
  ...link
}: DynamicLinkShare) => {
  const result = await shareSheet.share({ text: `${message}\n\n${await buildDynamicLink(link)}` })
  onShare?.()
  const event = result.action === 'dismissed' ? firebaseLogEventOnCancel : firebaseLogEventOnSuccess
  // Some phones don't say whether anything was shared.
  const isKnown = result.action === 'dismissed' || result.target !== undefined
  if (event && isKnown) makeFirebaseLogEvent(event)
}

/** The destination that a dynamic link carries. */
export const readDynamicLink = (link: string) => {
  try {
    return readDestination(decodeURI(link).replace(decodeURI(WEB_DYNAMICLINK_URL_PREFIX), ''))
  } catch (error) {
    console.log('Failed to handle deep link:', error)
  }
}
