/*
 * Names the log entries for the home tab and the onboarding. `HOME_LOGS` consists of plain
 * strings, whereas the other two maps mostly hold event objects ready to be sent. Where an event
 * needs details from the moment it happens, the leaf is a function made by `withParams`, and the
 * caller has to call it to get the event. Callers must therefore know which kind of leaf they
 * hold, and changing one from object to function means changing its callers too.
 */
import { withParams } from './logEvent'

/**
 * The place is part of each string, so equal keys in different groups stay distinct:
 * `myact.goto_vote` is 'goto_vote_at_home_lnd_myact' and `checklist.goto_vote` is
 * 'HOME_LIST_goto_vote'. Some groups put the place in front, others at the end, so a new string
 * should follow its neighbours in the group.
 */
export const HOME_LOGS = {
  landing: {
    reaction_alarm: {
      goto_list: 'HOME_REACTION_goto_noti_list',
      goto_list_by_tooltip: 'HOME_REACTION_TOOLTIP_goto_noti_list',
    },
    myact: {
      goto_notice: 'goto_notice_at_home_lnd_myact',
      goto_auth_lnd: 'goto_auth_lnd_at_home_lnd_myact',
      interact: 'interact_at_home_lnd_myact',
      goto_store: 'goto_store_at_home_lnd_myact',
      goto_proj: 'goto_proj_at_home_lnd_myact',
      goto_vote: 'goto_vote_at_home_lnd_myact',
      goto_vote_upload: 'goto_vote_upload_at_home_lnd_myact',
      goto_event: 'goto_event_at_home_lnd_myact',
      goto_daily_content: 'goto_daily_content_at_home_lnd_myact',
      goto_credit_history: 'goto_credit_history_at_home_lnd_myact',
    },
    checklist: {
      goto_daily_content: 'HOME_LIST_goto_daily_content',
      goto_vote: 'HOME_LIST_goto_vote',
      goto_daily_emotion: 'HOME_LIST_goto_daily_emotion',
    },
    notification: {
      goto_noti_list_at_home_alarm_icon: 'goto_noti_list_at_home_alarm_icon',
      goto_noti_list_at_home_alarm_message: 'goto_noti_list_at_home_alarm_message',
      goto_notification_detail: 'goto_notification_detail_at_home_lnd',
      goto_noti_list: 'goto_noti_list_at_home_lnd',
    },
    motivation: {
      goto_research_detail: 'goto_research_detail_at_home_lnd_motivation_btn',
      goto_vote_upload: 'goto_vote_upload_at_home_lnd_motivation_btn',
      goto_store: 'goto_store_lnd_at_home_lnd_motivation_btn',
      goto_motivation_product_select_list: 'goto_motivation_product_select_list_at_home_lnd_motivation',
      change_motivation_product: 'change_motivation_product_at_motivation_product_list',
    },
    goto_partner: 'goto_partner_at_home_lnd',
    goto_notification_list: 'goto_notification_list_at_home_lnd',
    goto_guide: 'goto_guide_at_home_lnd',
    click_notice_banner: 'click_home_lnd_notice_banner',
    goto_notice_detail: 'goto_notice_detail_at_home_lnd',
    click_ad_banner: 'click_home_lnd_ad_banner',
    goto_proj_detail: 'goto_proj_detail_at_home_lnd',
    register_waiting: 'register_waiting_at_home_lnd',
    play_video: 'play_video_at_home_lnd',
    goto_vote_detail: 'goto_vote_detail_at_home_lnd',
    participate_vote: 'participate_vote_at_home_lnd',
    see_vote_result: 'see_vote_result_at_home_lnd',
    goto_vote_stat: 'goto_vote_stat_at_home_lnd',
    share_vote: 'share_vote_at_home_lnd',
    start_proj_upload: 'start_proj_upload_at_home_lnd',
    start_vote_upload: 'start_vote_upload_at_home_lnd',
    load_more_content: 'load_more_content_at_home_lnd',
    start_proj_participate: 'start_proj_participate_at_home_lnd',
    click_proj_participate_button: 'click_proj_participate_button_at_home_lnd',
    start_hot_vote_upload: 'start_hot_vote_upload_at_home_lnd',
  },
}

/**
 * Leaves with `withParams` take string values only, so numbers must be converted first:
 * `goto_welcome_research({ order: '2' })` gives `{ name: 'HOMELND_goto_welcome_research', params:
 * { order: '2' } }`. Called without an argument they still return an event, with `params`
 * undefined. Keys don't always mirror names: `try_goto_noncompleted` logs
 * 'HOMELND_try_goto_dailycontent'.
 */
export const HOME_LANDING_LOGS = {
  header: {
    toggle_store_header: { name: 'HOMELND_toggle_store_header' },
    goto_notification: { name: 'HOMELND_goto_notification' },
  },
  store: {
    goto_select_product: { name: 'HOMELND_goto_select_product' },
    goto_store: { name: 'HOMELND_goto_store' },
    goto_edit_product: { name: 'HOMELND_goto_edit_product' },
    goto_exchange: { name: 'HOMELND_goto_exchange' },
  },
  welcomeResearch: {
    open_app_store: { name: 'HOMELND_open_app_store' },
    goto_welcome_research: withParams('HOMELND_goto_welcome_research'),
  },
  todayTolvane: {
    update_daily_content_setting: { name: 'HOMELND_update_daily_content_setting' },
    goto_content_page: withParams('HOMELND_goto_daily_content_page'),
    goto_completed_content: withParams('HOMELND_goto_completed_content'),
    try_goto_noncompleted: withParams('HOMELND_try_goto_dailycontent'),
    /** A bare name: callers make the event of it. */
    goto_daily_content: 'HOMELND_goto_daily_content',
  },
  research: {
    turnon_alarm: { name: 'HOMELND_turnon_alarm' },
    goto_research_detail: withParams('HOMELND_goto_research_detail'),
  },
  vote: {
    goto_vote_upload: { name: 'HOMELND_goto_vote_upload' },
    goto_hot_vote_detail: withParams('HOMELND_goto_hot_vote_detail'),
  },
  guide: { goto_notice: withParams('HOMELND_goto_notice_detail') },
  modal: {
    onboarding: {
      goto_onboarding: { name: 'HOMELND_goto_onboarding' },
      goto_login: { name: 'HOMELND_goto_login' },
    },
  },
}

/**
 * Covers steps inside the onboarding. Going there from the home tab is logged by
 * `HOME_LANDING_LOGS.modal.onboarding`.
 */
export const HOME_ONBOARDING_LOGS = {
  submit_answer: { name: 'ONBOARD_submit_answer' },
  goto_signup: { name: 'ONBOARD_goto_signup' },
}
