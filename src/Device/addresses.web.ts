import type { Addresses } from './contract'
import { answerFromOutside, onOutsideEvent, rememberForOutside } from './fromOutside'

/** Taken while the code loads: navigation may change the address bar later. */
const openedBy = window.location.href

const runsScript = (address: string) => /^\s*(javascript|data|vbscript):/i.test(address)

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
