/*
 * Supplies the log names for actions that belong to the app as a whole. Fixed actions are plain
 * strings; where the name depends on a link's target, an event or an action, the leaf is a
 * function that returns the finished string. `destinationToLog` picks the word for the target and
 * `ledBy` joins it to a prefix.
 */
import type { Destination } from '../destination'

/** The short word by which a log names where a link led. */
export const destinationToLog = (destination: Destination) => {
  // The order of these tests decides the word when several fields are set. With both `researchId`
  // and `inAppLink: 'CREDIT'` the result is 'proj'; only without any of the three ids does the
  // link's own code appear.
  if (destination.researchId) return 'proj'
  if (destination.voteId) return 'vote'
  if (destination.noticeId) return 'notice'
  if (destination.inAppLink) return destination.inAppLink
  // Logs a constant word, so the address itself stays out of the log name.
  if (destination.outerLink) return 'outerLink'
  return destination.screen || 'undefined'
}

/**
 * `ledBy('open_app_by_push_for_')({ voteId: '7' })` gives 'open_app_by_push_for_vote'.
 */
const ledBy = (prefix: string) => (destination: Destination) => `${prefix}${destinationToLog(destination)}`

export const APP_LOGS = {
  open_app: 'open_app',
  goto_background: 'goto_background',
  return_app: 'return_app',
  goto_store: 'goto_store',
  goto_proj_lnd: 'goto_proj_lnd',
  goto_home_lnd: 'goto_home_lnd',
  goto_comm_lnd: 'goto_comm_lnd',
  goto_myp_lnd: 'goto_myp_lnd',

  guide: { see_guide: 'see_guide', goto_signup: 'goto_signup_at_guide' },

  /** "open": it started the app; "goto": it arrived while the app ran. */
  open_app_by_push: ledBy('open_app_by_push_for_'),
  goto_app_by_push: ledBy('goto_app_by_push_for_'),
  open_app_by_dynamicLink: ledBy('open_app_by_dynamiclink_for_'),
  goto_app_by_dynamicLink: ledBy('goto_app_by_dynamiclink_for_'),
  open_app_by_kakao: ledBy('open_app_by_kakao_for_'),
  goto_app_by_kakao: ledBy('goto_app_by_kakao_for_'),

  show_event_modal: (eventName: string) => `show_event_${eventName}`,
  goto_event_through_modal: (eventName: string) => `goto_event_${eventName}`,

  try_action_without_login: (type: string) => `try_${type}_without_login`,
  try_login_through_action: (type: string) => `try_login_through_${type}`,
  try_action_without_cert: (type: string) => `try_${type}_without_cert`,
  try_action_without_stud_cert: (type: string) => `try_${type}_without_stud_cert`,
  try_cert_through_action: (type: string) => `try_cert_through_${type}`,
  try_stud_cert_through_action: (type: string) => `try_stud_cert_through_${type}`,
}

export const APP_MODAL_LOGS = { require_login: {}, require_certificate: {}, induce_daily_content: {} }
