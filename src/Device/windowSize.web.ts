/** As wide as the page's column may get: see `public/index.html`. */
const WIDEST = 430

/** The app's column when the page opened. */
export const windowSize = { width: Math.min(window.innerWidth, WIDEST), height: window.innerHeight }
