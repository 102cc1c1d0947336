import { attribution } from '@/Device/attribution'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'

/** On the way to an account the attribution service hears of every event once more, by itself. */
export const logAccountEvent = (name: string, nameForAttribution = name) => {
  makeFirebaseLogEvent(name)
  attribution.logEvent(nameForAttribution, {}).catch(() => {})
}
