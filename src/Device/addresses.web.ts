import type { Addresses } from './contract'
import { answerFromOutside, onOutsideEvent, rememberForOutside } from './fromOutside'

/** Taken while the code loads: navigation may change the address bar later. */
const openedBy = window.location.href

// A shared link is followed once, not at every reload.
const { pathname, hash } = window.location
window.history.replaceState(window.history.state, '', pathname + hash)

/** Asks the browser's own reader, which overlooks blanks and line ends inside such a word. */
const runsScript = (address: string) =>
  URL.canParse(address) && /^(javascript|data|vbscript):$/.test(new URL(address).protocol)

export const addresses: Addresses = {
  getInitialUrl: async () => answerFromOutside('initialAddress') ?? openedBy,
  onUrl: listener => onOutsideEvent('address', listener),
  canOpen: async address => !runsScript(address),
  open: async address => {
    if (runsScript(address)) return
    rememberForOutside('openedAddresses', address)
    window.open(address, '_blank', 'noopener')
  },
}
