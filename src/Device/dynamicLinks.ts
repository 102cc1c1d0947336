import { addresses } from './addresses'
import type { DynamicLinks } from './contract'

/** The service that shortened links and followed them was closed: the long link does the work, on phones and in the browser. */
export const dynamicLinks: DynamicLinks = {
  onLink: (prefix, listener) =>
    addresses.onUrl(address => {
      if (address.startsWith(prefix)) listener(address)
    }),
  getInitialLink: async prefix => {
    const address = await addresses.getInitialUrl()
    return address?.startsWith(prefix) ? address : null
  },
  buildShortLink: async ({ deepLink }) => deepLink,
}
