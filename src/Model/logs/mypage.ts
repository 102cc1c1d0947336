/**
 * Names the log entries for the my-page tab and the screens reached from it, such as settings,
 * lists, customer service and the partner and student pages. Nearly all leaves of `MYPAGE_LOGS`
 * are finished strings; the notification switches and the list's type filter are functions,
 * because their names depend on a state or a choice. `turned` fixes the channel when the map is
 * built and takes the state at the time of the press: `turned('sms')(true)` gives
 * 'turn_on_sms_notification', and false gives 'turn_off_sms_notification'. `MYPAGE_LANDING_LOGS`
 * holds an object with a `name` instead.
 */
const turned = (alarm: string) => (on: boolean) => `${on ? 'turn_on' : 'turn_off'}_${alarm}_notification`

/**
 * Groups follow the screen where the action happens, and most strings repeat it after '_at_'. That
 * keeps one action apart by its origin: `goto_proj_detail` ends in 'upload_list',
 * 'participate_list', 'scrap_list' or 'notification_list'. The two participation lists share the
 * ending 'participate_list', so only 'proj' or 'vote' in the name separates them. The settings
 * strings, such as 'logout', carry no place and have to be unique by themselves.
 */
export const MYPAGE_LOGS = {
  landing: {
    goto_setting: 'goto_setting_at_myp_lnd',
    goto_notification_list: 'goto_notification_list_at_myp_lnd',
    goto_auth_landing: 'goto_auth_landing_at_myp_lnd',
    goto_setting_by_profile: 'goto_setting_by_profile_at_myp_lnd',
    goto_credit_history_list: 'goto_credit_history_list_at_myp_lnd',
    goto_partner_credit_history_list: 'goto_partner_credit_history_list_at_myp_lnd',
    click_notice_banner: 'click_myp_lnd_notice_banner',
    goto_upload_list: 'goto_upload_list_at_myp_lnd',
    goto_participate_proj_list: 'goto_participate_proj_list_at_myp_lnd',
    goto_participate_vote_list: 'goto_participate_vote_list_at_myp_lnd',
    goto_scrap_list: 'goto_scrap_list_at_myp_lnd',
    goto_exchange_list: 'goto_exchange_list_at_myp_lnd',
    goto_mycoupon: 'goto_mycoupon_at_myp_lnd',
    goto_store: 'goto_store_at_myp_lnd',
    goto_cs: 'goto_cs_at_myp_lnd',
    goto_partner: 'goto_partner_at_myp_lnd',
    goto_student: 'goto_student_at_myp_lnd',
    goto_notice_list: 'goto_notice_list_at_myp_lnd',
    goto_tolvane_info: 'goto_tolvane_info_at_myp_lnd',
    click_ad_banner: 'click_myp_lnd_ad_banner',
    goto_about: 'goto_about_at_myp_lnd',
    start_feedback_upload: 'start_feedback_upload_at_myp_lnd',
  },
  setting: {
    goto_change_password: 'goto_change_password',
    goto_change_nickname: 'goto_change_nickname',
    goto_notification_setting: 'goto_notification_setting',
    logout: 'logout',
    start_resign: 'start_resign',
    resign: { complete: 'complete_resign' },
    notification_setting: {
      toggle_app_push: turned('app_push'),
      toggle_proj_recomm: turned('proj_recomm'),
      toggle_comm_push: turned('comm_push'),
      toggle_event_notice: turned('event_notice'),
      toggle_service_notice: turned('service_notice'),
      toggle_external_channel: turned('external_channel'),
      toggle_kakaotalk: turned('kakaotalk'),
      toggle_email: turned('email'),
      toggle_sms: turned('sms'),
    },
  },
  notification_list: {
    goto_notice_detail: 'goto_notice_detail_at_notification_list',
    goto_proj_detail: 'goto_proj_detail_at_notification_list',
    goto_vote_detail: 'goto_vote_detail_at_notification_list',
    // Inserts the type as given, without changing its case: 'VOTE' gives
    // 'select_VOTE_at_notification_list'.
    select_notification_type: (type: string) => `select_${type}_at_notification_list`,
  },
  partner_credit_history_list: {
    start_partner_credit_deposit: 'start_partner_credit_deposit_at_partner_credit_history_list',
    start_partner_credit_withdraw: 'start_partner_credit_withdraw_at_partner_credit_history_list',
    click_partner_credit_withdraw_btn:
      'click_partner_credit_withdraw_btn_at_partner_credit_history_list_modal',
    click_partner_credit_deposit_btn: 'click_partner_credit_deposit_btn_at_partner_credit_history_list_modal',
  },
  credit_history_list: {
    goto_store: 'goto_store_at_credit_history_list',
    goto_proj_lnd: 'goto_proj_lnd_at_credit_history_list',
    goto_partner_send_credit: 'goto_partner_send_credit_at_credit_history_list',
  },
  upload_list: {
    goto_proj_detail: 'goto_proj_detail_at_upload_list',
    start_proj_payment: 'start_proj_payment_at_upload_list',
    start_proj_extend: 'start_proj_extend_at_upload_list',
    goto_vote_detail: 'goto_vote_detail_at_upload_list',
  },
  participate_proj_list: {
    goto_proj_detail: 'goto_proj_detail_at_participate_list',
  },
  participate_vote_list: {
    goto_vote_detail: 'goto_vote_detail_at_participate_list',
  },
  scrap_list: {
    goto_proj_detail: 'goto_proj_detail_at_scrap_list',
    goto_vote_detail: 'goto_vote_detail_at_scrap_list',
  },
  cs: {
    open_kakao_chat: 'open_kakao_chat',
    start_feedback_upload: 'start_feedback_upload_at_cs',
  },
  partner: {
    goto_partner_web: 'goto_partner_web',
    start_partner_registration: 'start_partner_registration',
    goto_send_credit: 'goto_partner_send_credit_at_partner',
  },
  student: {
    goto_verify_form: 'goto_verify_form',
    goto_send_credit: 'goto_student_send_credit',
    click_student_banner: 'click_student_banner',
    goto_event_by_modal: 'goto_event_by_modal',
  },
  notice_list: {
    goto_notice_detail: 'goto_notice_detail_at_notice_list',
  },
  feedback: {},
}

/**
 * The leaf is an event object, so it can't stand in where a string from `MYPAGE_LOGS` is expected;
 * its text is under `name`.
 */
export const MYPAGE_LANDING_LOGS = {
  my_activity: { goto_emotion_diary: { name: 'MYPLND_goto_emotion_diary' } },
}
