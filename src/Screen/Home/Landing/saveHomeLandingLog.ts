import { saveActionLog } from '@/Store/eventLogging'

/** Every press that the home tab may tell of; the server knows more of them than the tab has buttons. */
type HomeLandingLog =
  | 'GOTO_NOTICE'
  | 'GOTO_NOTIFICATION'
  | 'PRESS_REACTION_TOOLTIP'
  | 'PRESS_WEEKLY_IDOL'
  /** The press of the weekly idol popup's call-to-action button. */
  | 'PRESS_WEEKLY_IDOL_CTA'
  | 'NONMEMBER_PRESS_WEEKLY_IDOL_CTA'
  | 'GOTO_MY_CREDIT'
  | 'GOTO_COLLECT_CREDIT'
  | 'NONMEMBER_GOTO_MY_CREDIT'
  | 'NONMEMBER_GOTO_COLLECT_CREDIT'
  | 'SETUP_DAILY_CONTENT_SETTING'
  | 'OPEN_DAILY_CONTENT_SETTING_MODAL'
  | 'EDIT_DAILY_CONTENT_SETTING'
  | 'TURN_ON_NOTIFICATION'
  | 'TURN_OFF_NOTIFICATION'
  | 'GOTO_SLEEP_PAGE'
  | 'GOTO_SLEEP_PAGE_AFTER_ACTION'
  | 'GOTO_FORTUNE_PAGE'
  | 'GOTO_FORTUNE_PAGE_AFTER_ACTION'
  | 'GOTO_VOTE_PAGE'
  | 'GOTO_VOTE_PAGE_AFTER_ACTION'
  | 'GOTO_EMOTION_PAGE'
  | 'GOTO_EMOTION_PAGE_AFTER_ACTION'
  | 'GOTO_PROJECT'
  | 'GOTO_VOTE'

/** Tells the action log of a press on the home tab. */
export const saveHomeLandingLog = (press: HomeLandingLog) => {
  saveActionLog({ name: `HOME_LND_${press.toLowerCase()}` })
}
