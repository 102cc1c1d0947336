import { attribution } from '@/Device/attribution'

/** For developers: does the attribution service hear the app? */
export const LoggingAppsFlyer = () =>
  attribution.logEvent('hello-world', {}).then(
    () => console.log('The attribution service took the event.'),
    error => console.error('The attribution service refused the event:', error),
  )
