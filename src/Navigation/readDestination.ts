import type { Destination } from '@/Model/destination'

/** Reads what a link carries. Anybody can make a link: a text that is no destination leads nowhere. */
export const readDestination = (text: string): Destination | undefined => {
  try {
    const destination: unknown = JSON.parse(text)
    if (typeof destination !== 'object' || !destination || Array.isArray(destination))
      throw new Error('The link carries no destination')
    return destination
  } catch (error) {
    console.log('Failed to handle deep link:', error)
  }
}
