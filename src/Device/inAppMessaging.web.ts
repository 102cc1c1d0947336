/*
 * Holds back nothing by itself: the wanted state is only noted through `rememberForOutside`.
 */
import type { InAppMessaging } from './contract'
import { rememberForOutside } from './fromOutside'

export const inAppMessaging: InAppMessaging = {
  setSuppressed: async suppressed => rememberForOutside('inAppMessagesSuppressed', suppressed),
}
