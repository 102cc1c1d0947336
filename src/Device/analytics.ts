/*
 * Sends events to Firebase Analytics; a screen view is the event `screen_view` with its name given
 * twice.
 */
import { getAnalytics, logEvent } from '@react-native-firebase/analytics'
import type { Analytics } from './contract'

export const analytics: Analytics = {
  logEvent: async (name, params) => logEvent(getAnalytics(), name, params),
  logScreenView: async name =>
    logEvent(getAnalytics(), 'screen_view', { screen_name: name, screen_class: name }),
}
