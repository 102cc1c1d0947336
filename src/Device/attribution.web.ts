import type { Attribution, InstallData } from './contract'
import { answerFromOutside, onOutsideEvent, rememberForOutside } from './fromOutside'

const installFailureListeners = new Set<() => void>()
const installDataListeners = new Set<(data: InstallData) => void>()

/** A browser was never installed: unless told otherwise it says so at once, and nobody waits for the answer. */
const tellInstallData = () => {
  const data = answerFromOutside('installData') ?? 'failure'
  if (data === 'silence') return
  if (data === 'failure') for (const listener of [...installFailureListeners]) listener()
  else for (const listener of [...installDataListeners]) listener(data)
}

export const attribution: Attribution = {
  setInviteTemplate: () => {},
  onInstallData: listener => {
    installDataListeners.add(listener)
    const end = onOutsideEvent('installData', listener)
    return () => {
      installDataListeners.delete(listener)
      end()
    }
  },
  onInstallFailure: listener => {
    installFailureListeners.add(listener)
    return () => installFailureListeners.delete(listener)
  },
  onDeepLink: listener => {
    const deferred = answerFromOutside('deferredLink')
    if (deferred) queueMicrotask(() => listener(deferred))
    return onOutsideEvent('deepLink', listener)
  },
  init: async () => {},
  start: () => queueMicrotask(tellInstallData),
  logEvent: async (name, params) => rememberForOutside('attributionEvents', { name, params }),
  /** An address of this very page that carries what the service would keep with the link. */
  createInviteLink: async ({ channel, campaign, userParams }) => {
    const params = { ...userParams, pid: channel, c: campaign }
    const query = Object.entries(params).map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    return `${window.location.origin}/?${query.join('&')}`
  },
}
