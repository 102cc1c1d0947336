import { axiosAddInitialActionLog } from '@/Api/users'
import { analytics } from '@/Device/analytics'
import { attribution } from '@/Device/attribution'
import { now } from '@/Helper/clock'
import type { LogEvent } from '@/Model/logs/logEvent'
import { useUserStore } from '@/Store/Member/userStore'

/** The analytics service takes no longer names. */
const LONGEST_ANALYTICS_NAME = 40

/**
 * Tells the analytics service, then the attribution service, then the member's action log of one event.
 * A receiver that fails ends it; callers never hear of that.
 */
export const saveActionLog = async ({ name, params }: LogEvent) => {
  try {
    await analytics.logEvent(name.slice(0, LONGEST_ANALYTICS_NAME))
    await attribution.logEvent(name, params ?? {})
    if (useUserStore.getState().userProperty.saveActionLogs !== true) return
    axiosAddInitialActionLog(`[${now().toISOString()}] ${name}`).catch(() => {})
  } catch {
    // Nobody waits for a log.
  }
}

export const makeFirebaseLogEvent = (name: string, params?: LogEvent['params']) =>
  saveActionLog({ name, params })
