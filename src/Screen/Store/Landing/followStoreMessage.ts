/*
 * Turns a text from the store's page into an action: handing over the token or moving to a screen
 * of the app. Any other text is ignored.
 */
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { readDestination } from '@/Navigation/readDestination'
import { getMaxCreditDestination } from '@/Store/maxCreditDestination'

const DESTINATION = 'destination:'

/** Does what the store's page asks of the app. */
export const followStoreMessage = (text: string, giveToken: () => void) => {
  // Only the two fixed words are compared in upper case, so "jwt" works like "JWT". A destination
  // is cut from the original text and keeps its letter case.
  const word = text.toUpperCase()
  if (word === 'JWT') giveToken()
  else if (word === 'GOTO_MAX_CREDIT_DESTINATION')
    navigateInAppScreen({ destination: getMaxCreditDestination().destination })
  else if (text.startsWith(DESTINATION))
    navigateInAppScreen({ destination: readDestination(text.slice(DESTINATION.length)) })
}
