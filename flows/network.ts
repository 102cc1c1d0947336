import type { BrowserContext, Route } from '@playwright/test'

/**
 * Troubles between the app and its platform. A call is named by its method and the end of its path, as in
 * `POST votes/participate`. Each trouble meets the next such call, or the next `calls` ones, and leaves the others alone.
 */
export const createNetwork = (context: BrowserContext) => {
  const meet = async (call: string, calls: number, trouble: (route: Route) => Promise<void>) => {
    const [method, path] = call.split(' ')
    let left = calls
    await context.route(
      url => url.pathname.endsWith(`/${path}`),
      async route => {
        if (left === 0 || route.request().method() !== method) return route.fallback()
        left -= 1
        await trouble(route)
      },
    )
  }

  return {
    /** The platform never hears of it. */
    cut: (call: string, calls = 1) => meet(call, calls, route => route.abort()),

    /** The platform has done what was asked, but its answer doesn't arrive. */
    loseAnswer: (call: string, calls = 1) =>
      meet(call, calls, async route => {
        await route.fetch()
        await route.abort()
      }),

    /** Something else answers in the platform's place: a web page unless told otherwise. */
    answer: (call: string, { body = '<html><body>login</body></html>', status = 200, calls = 1 } = {}) =>
      meet(call, calls, route => route.fulfill({ status, body, contentType: 'text/html' })),

    /** The answer waits until the returned function is called: `const arrive = await network.hold('GET votes')`. */
    hold: async (call: string) => {
      let release = () => {}
      const released = new Promise<void>(resolve => {
        release = resolve
      })
      await meet(call, 1, async route => {
        const response = await route.fetch()
        await released
        await route.fulfill({ response })
      })
      return release
    },
  }
}
