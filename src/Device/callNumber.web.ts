import { drawNumber } from './drawNumber'

/** A number that no other call bears. A platform elsewhere may not allow the header that carries it, and gets none. */
export const makeCallNumber = (address: string): string | undefined =>
  new URL(address, window.location.href).origin === window.location.origin ? drawNumber() : undefined
