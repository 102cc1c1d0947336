import { attribution } from '@/Device/attribution'

/** For developers: does the attribution service hear the app? Nobody calls it: put it where you try the service. */
export const LoggingAppsFlyer = () =>
  attribution.logEvent('hello-world', {}).then(
    () => console.log('The attribution service took the event.'),
    error => console.error('The attribution service refused the event:', error),
  )
