/** The phones' bundles carry the typeface: `app.config.ts` embeds it. */
export const useTypeface = () => true
