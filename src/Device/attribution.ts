/*
 * Fits the AppsFlyer kit to the contract. `init` only prepares it, because `manualStart` holds it
 * back until `start` is called. Most calls pass straight through; making an invite link adds a
 * second question and a time limit.
 */
import appsFlyer from 'react-native-appsflyer'
import type { Attribution } from './contract'

/** Milliseconds. On Android the kit can forget whom it has to answer, so it is asked twice. */
const ASK_AGAIN_AFTER = 5000
const LONGEST_WAIT_FOR_LINK = 10_000

export const attribution: Attribution = {
  setInviteTemplate: templateId => appsFlyer.setAppInviteOneLinkID(templateId),
  onInstallData: listener => appsFlyer.onInstallConversionData(({ data }) => listener(data)),
  onInstallFailure: listener => appsFlyer.onInstallConversionFailure(() => listener()),
  onDeepLink: listener =>
    appsFlyer.onDeepLink(({ isDeferred, data }) =>
      listener({ deferred: isDeferred, value: data?.deep_link_value }),
    ),
  init: async ({ devKey, appId, debug, waitForTrackingAnswer }) => {
    await appsFlyer.initSdk({
      devKey,
      appId,
      isDebug: debug,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: waitForTrackingAnswer,
      manualStart: true,
    })
  },
  start: () => appsFlyer.startSdk(),
  logEvent: async (name, params) => {
    await appsFlyer.logEvent(name, params)
  },
  // Both questions settle one promise, so the first outcome counts. If the first question is
  // answered at 6000 ms, after the second was asked at 5000, its link is still taken. An error
  // from either ends the wait at once.
  createInviteLink: link => {
    let askingAgain: ReturnType<typeof setTimeout>
    return new Promise<string>((resolve, reject) => {
      const ask = () => appsFlyer.generateInviteLink(link, address => resolve(String(address)), reject)
      ask()
      askingAgain = setTimeout(ask, ASK_AGAIN_AFTER)
      // Left running after an answer: rejecting a settled promise changes nothing. The `finally`
      // stops only the second question.
      setTimeout(reject, LONGEST_WAIT_FOR_LINK, new Error('No answer from the attribution service'))
    }).finally(() => clearTimeout(askingAgain))
  },
}
