import type { Page } from '@playwright/test'
import type { OutsideAnswers, OutsideEvents } from '@/Device/fromOutside'
import { openSession } from '../server/rules/session'
import type { World } from '../server/world'
import { memberOf } from './finding'

/** What the app keeps on a phone that knows it: no greeting, no first hints. */
const knowsTheApp = {
  VISITED: 'true',
  SAW_ONBOARDING: 'true',
  induce_vote_upload_modal_shown: 'true',
  aw_ai_suggestion_tooltip: 'true',
}

const happen = ({ name, event }: { name: keyof OutsideEvents; event: unknown }) =>
  window.tolvane?.feed?.(name, event as never)

interface Opening {
  /** A sample member who is logged in on the phone, by the name before `@tolvane.example`; a visitor without it. */
  as?: string
  /** What else the app kept there. */
  kept?: Record<string, string>
  /** What the phone and the outside parties answer; a message that starts the app, for instance. */
  outside?: OutsideAnswers
  address?: string
}

/** The phone in the member's hand. Whoever wants the very first visit calls `page.goto('/')` instead of `open`. */
export const createPhone = (page: Page, world: World) => ({
  /** Opens the app, and gives the platform's record of the member. */
  open: async ({ as = '', kept = {}, outside = {}, address = '/' }: Opening = {}) => {
    const member = as ? memberOf(world, as) : undefined
    const session = member ? { JWT: openSession(world, member) } : {}
    await page.addInitScript(
      ([entries, answers]) => {
        window.tolvane = answers
        // Once for the phone: a logout must outlast the next start.
        if (sessionStorage.getItem('opened')) return
        sessionStorage.setItem('opened', 'true')
        for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value)
      },
      [{ ...knowsTheApp, ...session, ...kept }, outside] as const,
    )
    await page.goto(address)
    return member
  },

  /** Something happens to the app: a pressed message, a link, the keyboard. */
  feed: <Name extends keyof OutsideEvents>(name: Name, event: OutsideEvents[Name]) =>
    page.evaluate(happen, { name, event }),

  /** Opens a screen or a record as a pressed message would: `follow({ voteId })`, `follow({ screen: 'GuideScreen' })`. */
  follow: (destination: Record<string, string>) =>
    page.evaluate(data => window.tolvane?.feed?.('openedMessage', { data }), destination),

  /** The member was in another app, and returns to this one. */
  returnToApp: () => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange'))),

  pressBack: () => page.evaluate(() => window.tolvane?.feed?.('back', undefined)),

  /** What the app has told an outside party: `events`, `screenViews`, `openedAddresses` … */
  told: (party: string) => page.evaluate(name => window.tolvane?.seen?.[name] ?? [], party),
})
