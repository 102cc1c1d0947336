/** Browser only. On `document`, where modals and sign-in windows hear it before the app does. */
export const playBackKey = () =>
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }))
