/*
 * Hands events and screen views to `rememberForOutside` under two keys, leaving out absent
 * `params`.
 */
import type { Analytics } from './contract'
import { rememberForOutside } from './fromOutside'

export const analytics: Analytics = {
  logEvent: async (name, params) => rememberForOutside('events', params ? { name, params } : { name }),
  logScreenView: async name => rememberForOutside('screenViews', name),
}
