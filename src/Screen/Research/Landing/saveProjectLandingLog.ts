/*
 * Writes an action log for an upload event under a common prefix: START is saved as
 * PROJ_LND_start_upload.
 */
import { saveActionLog } from '@/Store/eventLogging'

const events = {
  START: { name: 'start_upload', description: '' },
  ESTIMATE_INQUIRE: { name: 'estimate_inquire', description: '' },
}

export const saveProjectLandingLog = (event: keyof typeof events) => {
  saveActionLog({ name: `PROJ_LND_${events[event].name}` })
}
