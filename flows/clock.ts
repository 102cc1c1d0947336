import type { BrowserContext } from '@playwright/test'

/**
 * One time for the platform and the pages. It runs on by itself, from the real time unless a flow sets another: with
 * `test.use({ beginsAt: '2030-03-04T06:59' })` for the sample life too, or with `set` in the middle.
 */
export const createClock = (beginsAt: string) => {
  let ahead = beginsAt ? Date.parse(beginsAt) - Date.now() : 0
  let pages: BrowserContext['clock'] | undefined
  const now = () => new Date(Date.now() + ahead)

  return {
    now,

    lead: async (context: BrowserContext) => {
      pages = context.clock
      if (ahead) await pages.setSystemTime(now())
    },

    /** Platform and pages stand at this time of Korea. No timer goes off. */
    set: async (time: string) => {
      ahead = Date.parse(time) - Date.now()
      await pages?.setSystemTime(now())
    },

    /** So many milliseconds go by at once, and every timer that was due goes off. Needs a clock that was set before the app opened. */
    pass: async (milliseconds: number) => {
      ahead += milliseconds
      await pages?.runFor(milliseconds)
    },
  }
}
