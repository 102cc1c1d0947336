/**
 * Names the log entries of the daily routine in two shapes: plain strings in `OPERATION_LOGS`,
 * objects with a `name` in `HOME_DAILYCONTENT_LOGS`. The nested keys only help callers find a
 * leaf, and what is logged is the value. The two can differ: `daily_content.goto_comm_lnd` stands
 * for 'DAILY_goto_comm_land'.
 */
export const OPERATION_LOGS = {
  daily_content: {
    participate: 'DAILY_participate',
    goto_comm_lnd: 'DAILY_goto_comm_land',
  },
  daily_emotion: {
    record_emotion: 'DAILY_EMOTION_record_emotion',
    update_emotion: 'DAILY_EMOTION_update_emotion',
    goto_login: 'DAILY_EMOTION_login',
    dismiss_login: 'DAILY_EMOTION_dismiss_login',
  },
  checklist: { request_remind_alarm: 'CHECKLIST_request_remind_alarm' },
}

/**
 * Every name starts with 'DAILYCON_' and leaves out its group, so `modal.block_exit.exit` is just
 * 'DAILYCON_exit'. A new leaf therefore needs a name that is unique across all pages and modals.
 */
export const HOME_DAILYCONTENT_LOGS = {
  try_exit: { name: 'DAILYCON_try_exit' },
  sleep_page: {
    setup_wakeup_time: { name: 'DAILYCON_setup_wakeup_time' },
    setup_sleep_time: { name: 'DAILYCON_setup_sleep_time' },
    confirm_sleep_time: { name: 'DAILYCON_confirm_sleep_time' },
    record_wakeup_time: { name: 'DAILYCON_record_wakeup_time' },
    record_sleep_time: { name: 'DAILYCON_record_sleep_time' },
  },
  fortune_page: {
    goto_next_content: { name: 'DAILYCON_goto_next_content' },
  },
  vote_page: {
    get_other_vote: { name: 'DAILYCON_get_other_vote' },
    participate_vote: { name: 'DAILYCON_participate_vote' },
    goto_vote_detail: { name: 'DAILYCON_goto_vote_detail' },
  },
  emotion_page: {
    participate_emotion: { name: 'DAILYCON_participate_emotion' },
    goto_emotion_calendar: { name: 'DAILYCON_goto_emotion_calendar' },
    start_emotion_edit: { name: 'DAILYCON_start_emotion_edit' },
    update_emotion: { name: 'DAILYCON_update_emotion' },
  },
  modal: {
    block_exit: {
      exit: { name: 'DAILYCON_exit' },
      return: { name: 'DAILYCON_return' },
    },
    credit: {
      turn_on_alarm: { name: 'DAILYCON_turn_on_alarm' },
      confirm: { name: 'DAILYCON_confirm' },
    },
  },
}
