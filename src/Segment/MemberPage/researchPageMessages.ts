import type { WebViewMessage } from '@/Device/contract'
import { showBlackToast } from '@/Helper/toast'

/** What a page can ask of the screen around it, beside what the app does by itself. */
interface PageServant {
  /** Opens the phone's keyboard of that kind, while the page keeps the focus. */
  raiseKeyboard: (kind: string) => void
}

/**
 * What a page may say to a screen, compared in this order. A name that ends in "_" is the beginning of a message:
 * the value follows it, unchanged.
 */
export type ResearchPageMessages = Record<string, (value: string, servant: PageServant) => void>

/** What the pages with forms say alike. */
export const formMessages: ResearchPageMessages = {
  focus_keyboard_: (kind, { raiseKeyboard }) => raiseKeyboard(kind),
  toast_: text => showBlackToast({ text1: text }),
}

/** Does what a page asks, if the page stands at the one origin that is listened to. */
export const followMessage = (
  { text, origin }: WebViewMessage,
  screen: { origin?: string; messages: ResearchPageMessages; servant: PageServant },
) => {
  if (origin !== screen.origin) return
  const found = Object.entries(screen.messages).find(([name]) =>
    name.endsWith('_') ? text.startsWith(name) : text === name,
  )
  if (!found) return
  const [name, act] = found
  act(text.slice(name.length), screen.servant)
}
