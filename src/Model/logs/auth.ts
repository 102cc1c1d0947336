/**
 * Names the log entries for signing up, logging in and certification. `AUTH_LOGS` holds strings
 * and functions that build strings, while the two maps after it hold objects with a `name`.
 * `withValue` adds its upper-cased value only when there is one: 'home' turns
 * 'AUTHLND_start_email_signup' into 'AUTHLND_start_email_signup_HOME', and no value leaves the
 * name bare.
 */
const withValue = (name: string) => (value?: string) => (value ? `${name}_${value.toUpperCase()}` : name)
/**
 * Adds no separator, so the prefix has to end with its own underscore:
 * `byWay('SIGNUP_stop_')('kakao')` gives 'SIGNUP_stop_KAKAO'.
 */
const byWay = (prefix: string) => (way: string) => `${prefix}${way.toUpperCase()}`

export const AUTH_LOGS = {
  complete_certificate: 'AUTH_complete_certificate',
  welcome: { select_value: byWay('WELCOME_select_value_') },
  landing: {
    goto_login: 'AUTHLND_goto_login',
    start_email_signup: withValue('AUTHLND_start_email_signup'),
    start_kakao_signup: withValue('AUTHLND_start_kakao_signup'),
  },
  login: {
    goto_find_password: 'LOGIN_goto_find_password',
    start_kakao_signup: 'LOGIN_start_kakao_signup',
    start_email_signup: 'LOGIN_start_email_signup',
    goto_cs_channel: 'LOGIN_goto_cs_channel',
  },
  signup: {
    start: 'SIGNUP_start',
    send_auth_code: 'SIGNUP_send_auth_code',
    verify_auth_code: 'SIGNUP_verify_auth_code',
    set_password: 'SIGNUP_set_password',
    complete_common: 'SIGNUP_complete',
    get_random_nickname: byWay('SIGNUP_get_nickname_'),
    // Only `way` is upper-cased; `from` keeps its case. `complete('email', 'home')` gives
    // 'SIGNUP_complete_EMAIL_home', and without `from` the trailing part is dropped.
    complete: (way: string, from?: string) => `SIGNUP_complete_${way.toUpperCase()}${from ? `_${from}` : ''}`,
    start_cert: byWay('SIGNUP_start_certification_'),
    ignore_cert: byWay('SIGNUP_ignore_certification_'),
    stop: byWay('SIGNUP_stop_'),
  },
}

export const AUTH_LANDING_LOGS = {
  kakao_login: { name: 'AUTHLND_kakao_login' },
  kakao_signup: { name: 'AUTHLND_kakao_signup' },
  apple_login: { name: 'AUTHLND_apple_login' },
  apple_signup: { name: 'AUTHLND_apple_signup' },
  email_signup: { name: 'AUTHLND_email_signup' },
  goto_login: { name: 'AUTHLND_goto_login' },
  see_around: { name: 'AUTHLND_see_around' },
}

/**
 * Six leaves are the very objects of `AUTH_LANDING_LOGS`, so they log 'AUTHLND_' names and a
 * rename there applies here too. That map must be declared first.
 */
export const AUTH_SIGNUP_LOGS = {
  modal: {
    goto_certificate: { name: 'SIGNUP_goto_certificate' },
    ignore_certificate: { name: 'SIGNUP_ignore_certificate' },
  },
  kakao_login: { name: 'SIGNUP_kakao_login' },
  kakao_signup: AUTH_LANDING_LOGS.kakao_signup,
  apple_login: AUTH_LANDING_LOGS.apple_login,
  apple_signup: AUTH_LANDING_LOGS.apple_signup,
  email_signup: AUTH_LANDING_LOGS.email_signup,
  goto_login: AUTH_LANDING_LOGS.goto_login,
  see_around: AUTH_LANDING_LOGS.see_around,
  start_signup: {},
  agree_terms: {},
  send_auth_code: {},
  verify_auth_code: {},
  set_password: {},
  get_random_nickname: {},
  complete_signup: {},
}
