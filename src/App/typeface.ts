/** The phones' bundles carry the typeface: `app.config.js` embeds it. */
export const loadTypeface = () => {}
