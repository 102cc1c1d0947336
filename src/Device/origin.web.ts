/** App, API and pages share one origin in the browser. */
export const developmentOrigin: string | undefined = window.location.origin
