/** Every flow has a platform of its own, which also serves the exported app. */
import type { HttpBindings } from '@hono/node-server'
import { test as base, expect, type Page } from '@playwright/test'
import { listen } from '../server/http/listen'
import { createPlatform, type Platform } from '../server/platform'
import type { World } from '../server/world'
import { createClock } from './clock'
import { createNetwork } from './network'
import { createPhone } from './phone'

interface Fixtures {
  beginsAt: string
  clock: ReturnType<typeof createClock>
  platform: { url: string; world: World; breakOff: ReturnType<typeof createBreak> }
  phone: ReturnType<typeof createPhone>
  network: ReturnType<typeof createNetwork>
  /** Presses a button of the page `/operator`: `operate('fail-calls', { kind: 'ERROR', calls: 1, path: 'votes' })`. */
  operate: (action: string, data?: object) => Promise<void>
}

/**
 * The platform does the next such call, but its connection breaks before the answer, and the browser sends the call again
 * by itself: `platform.breakOff('POST /users/coupon')`. What `network` cuts, no browser sends again.
 */
const createBreak = ({ app }: Platform) => {
  const { fetch } = app
  let next = ''
  app.fetch = async (request, env, ...more) => {
    const answer = await fetch(request, env, ...more)
    if (`${request.method} ${new URL(request.url).pathname}` === next) {
      next = ''
      ;(env as HttpBindings).outgoing.socket?.resetAndDestroy()
    }
    return answer
  }
  return (call: string) => {
    next = call
  }
}

export const test = base.extend<Fixtures>({
  beginsAt: ['', { option: true }],
  clock: ({ beginsAt }, use) => use(createClock(beginsAt)),
  platform: async ({ clock }, use) => {
    const platform = createPlatform({ now: clock.now })
    const breakOff = createBreak(platform)
    const { url, stop } = await listen(platform, { pages: process.env.FLOW_PAGES ?? 'dist' })
    await use({ url, world: platform.world, breakOff })
    await stop()
  },
  baseURL: ({ platform }, use) => use(platform.url),
  context: async ({ context, clock, platform }, use) => {
    await clock.lead(context)
    // Every member has seen what the home tab announces; `kept: { [name]: '' }` brings one back.
    await context.addInitScript(
      names => {
        for (const name of names)
          if (localStorage.getItem(name) === null) localStorage.setItem(name, '2099-01-01T00:00:00.000Z')
      },
      platform.world.events.map(({ name }) => name),
    )
    await use(context)
  },
  phone: ({ page, platform }, use) => use(createPhone(page, platform.world)),
  network: async ({ context }, use) => {
    await use(createNetwork(context))
    // An answer may still be held back.
    await context.unrouteAll({ behavior: 'ignoreErrors' })
  },
  operate: ({ request }, use) =>
    use(async (action, data = {}) => {
      await expect(await request.post(`/operator/${action}`, { data })).toBeOK()
    }),
})

/** Waits until the app says that it shows this screen. A busy machine takes its time. */
export const expectToStandOn = (page: Page, screen: string) =>
  expect
    .poll(() => page.evaluate(() => window.tolvane?.seen?.screenViews?.at(-1)), { timeout: 20_000 })
    .toBe(screen)

/**
 * For what must not happen: comes back after everything that the app does within so many milliseconds of what is on show
 * now, however slow the machine is. Timers and calls of its own stand in line behind the app's.
 */
export const letPass = (page: Page, milliseconds: number) =>
  page.evaluate(async time => {
    await new Promise(requestAnimationFrame)
    await new Promise(done => setTimeout(done, time))
    await fetch('/constants')
  }, milliseconds)

export { expect }
