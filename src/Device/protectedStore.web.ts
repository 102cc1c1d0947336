/** A browser has no store that pages can't read: the token lies beside the rest. */
export { textStore as protectedStore } from './textStore'
