/**
 * Browser only: a number that nobody else draws. `randomUUID` is there only with `https`, which the app on a local
 * network hasn't.
 */
export const drawNumber = () => [...crypto.getRandomValues(new Uint32Array(4))].join('-')
