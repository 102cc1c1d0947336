import { readDestination } from '@/Navigation/readDestination'

const readQuery = (address: string) => {
  const [, ...query] = decodeURI(address).split('?')
  const pairs = query
    .join('?')
    .split('&')
    .flatMap(piece => {
      const [name, value] = piece.split('=')
      return name && value ? [[name, decodeURIComponent(value)] as const] : []
    })
  return new Map(pairs)
}

/** The destination that a OneLink carries; nothing for any other address. The service may have encoded it twice. */
export const readOneLink = (address: string) => {
  try {
    const value = readQuery(address).get('deep_link_value')
    return value ? readDestination(decodeURIComponent(value)) : undefined
  } catch (error) {
    console.log('Failed to handle deep link:', error)
  }
}
