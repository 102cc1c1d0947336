// @vitest-environment jsdom
import { readdirSync } from 'node:fs'
import { expect, test, vi } from 'vitest'
import { client } from '../src/Api/client'
import { createPlatform } from './platform'

/** Serves as an id, as a query and as a body, however deep the call looks into it. */
const anything: object = new Proxy(() => [], {
  get: (_, field) => {
    // Makes a path such as `/votes/${id}` come out as `/votes/anything`, the word that `hasRoute`
    // looks for.
    if (field === 'toString' || field === Symbol.toPrimitive) return () => 'anything'
    if (field === Symbol.iterator) return () => [].values()
    // `then` has to be undefined: otherwise `await` would take the proxy for a promise and wait
    // forever. Other named fields give the proxy again.
    return field === 'then' || typeof field === 'symbol' ? undefined : anything
  },
  // Spreading it gives no fields. An empty list is allowed only because the target is an arrow
  // function, which has no fixed `prototype` key.
  ownKeys: () => [],
})

test('the platform has a route for every call of the app', async () => {
  const { app } = createPlatform({ now: () => new Date() })
  const hasRoute = (request: string) => {
    const [method, path] = request.split(' ')
    const parts = path.split('/')
    return app.routes.some(route => {
      const routeParts = route.path.split('/')
      // A parameter such as `:voteId` fits only the placeholder. A fixed word in a call's path
      // needs a route that spells it out.
      const fits = (part: string, index: number) =>
        part === parts[index] || (part.startsWith(':') && parts[index] === 'anything')
      return route.method === method && routeParts.length === parts.length && routeParts.every(fits)
    })
  }

  const sent: string[] = []
  for (const method of ['get', 'post', 'patch', 'delete'] as const) {
    vi.spyOn(client, method).mockImplementation(async (address: string) => {
      const { pathname } = new URL(address, 'http://localhost')
      // Drops the query and a slash at the end, so `/votes/` becomes `/votes`, but a lone `/`
      // stays.
      sent.push(`${method.toUpperCase()} ${pathname.replace(/(.)\/$/, '$1')}`)
      return { unread: { some: 'answer' } }
    })
  }

  const silent: string[] = []
  const helpers = ['answer.ts', 'client.ts', 'headStart.ts', 'outsideAddress.ts']
  const files = readdirSync('src/Api').filter(file => /^\w+\.ts$/.test(file) && !helpers.includes(file))
  for (const file of files) {
    const endpoints: Record<string, unknown> = await import(`../src/Api/${file.replace('.ts', '')}.ts`)
    for (const [name, call] of Object.entries(endpoints)) {
      if (typeof call !== 'function') continue
      const before = sent.length
      await Promise.resolve(call(anything, anything, anything)).catch(() => {})
      // Some calls don't wait for their own request.
      await new Promise(resolve => setTimeout(resolve))
      if (sent.length === before) silent.push(name)
    }
  }

  expect(silent).toEqual([])
  // Without this, an empty `sent` would pass the next check.
  expect(sent.length).toBeGreaterThan(150)
  expect(sent.filter(request => !hasRoute(request))).toEqual([])
})
