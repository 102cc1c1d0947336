import { findFinalAddress } from '@/Api/outsideAddress'
import { createDebounce } from '@/Helper/debounce'
import { newestOnly } from '@/Helper/newestOnly'
import { isSupportedResearchLink } from '@/Store/Research/researchFacts'

const TYPING_PAUSE = 200

/** Finds out where addresses lead, once their author has paused. Only the newest one is answered, and none after `close`. */
export const createLinkCheck = () => {
  const ask = newestOnly()
  const debounce = createDebounce(TYPING_PAUSE)
  return {
    check: (link: string, report: (found: { validLink: string; checking: boolean }) => void) => {
      const isNewest = ask()
      debounce.run(async () => {
        report({ validLink: '', checking: true })
        const address = await findFinalAddress(link)
        if (!isNewest()) return
        // A known form may want a login, or hide from the browser, and is still the right one.
        report({ validLink: address || (isSupportedResearchLink(link) ? link : ''), checking: false })
      })
    },
    close: () => {
      ask()
      debounce.cancel()
    },
  }
}
