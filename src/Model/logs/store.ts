/**
 * Log names for the store, with the landing's as strings.
 */
export const STORE_LOGS = { landing: { click_notice_banner: 'click_store_lnd_notice_banner' } }
export const STORE_LANDING_LOGS = {}
export const STORE_MOTIVATION_PRODUCT_LOGS = {}
