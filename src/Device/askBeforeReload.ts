import type { AskBeforeReload } from './contract'

/** Nobody reloads an app on a phone. */
export const askBeforeReload: AskBeforeReload = () => () => {}
