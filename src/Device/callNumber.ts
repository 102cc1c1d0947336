/** A number that no other call bears, from any phone. A phone's `Math.random` begins in too few ways for that. */
export const makeCallNumber = (_address: string): string | undefined => globalThis.expo.uuidv4()
