import { isRecord } from '@/Helper/isRecord'
import type { Destination } from '@/Model/destination'

/** Half of a character can't go into an address. */
const isText = (value: unknown) => typeof value === 'string' && !/[\uD800-\uDFFF]/u.test(value)

const isGood = ([name, value]: [string, unknown]) => {
  if (name === 'screenAfterSignup') return true
  if (name === 'storeUrlParameter') return isRecord(value) && Object.entries(value).flat().every(isText)
  return isText(value)
}

/** Reads what a link carries. Anybody can make a link: a text that is no destination leads nowhere. */
export const readDestination = (text: string): Destination | undefined => {
  try {
    const destination: unknown = JSON.parse(text)
    if (!isRecord(destination)) throw new Error('The link carries no destination')
    return Object.fromEntries(Object.entries(destination).filter(isGood))
  } catch (error) {
    console.log('Failed to handle deep link:', error)
  }
}
