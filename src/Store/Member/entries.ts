import { newestOnly } from '@/Helper/newestOnly'

/**
 * For every press that wants to log in or sign up: of several that hang only the newest counts, and only until somebody
 * has got in or left: `const isWanted = beginEntry()`, wait, `if (!isWanted()) return`.
 */
export const beginEntry = newestOnly()

/** Somebody has got in or left. */
export const endEntries = () => {
  beginEntry()
}
