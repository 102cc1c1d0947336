import type { IncomingMessage, ServerResponse } from 'node:http'
import { setTimeout as wait } from 'node:timers/promises'
import { getRequestListener } from '@hono/node-server'
import { createPlatform } from './platform'

type Middleware = (
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
) => void

/**
 * Has the first page's script compiled before anybody opens it. The dev server begins to answer only after a while; when
 * anything fails, whoever opens the page hears of it there.
 */
export const compileFirstPage = async () => {
  const origin = `http://localhost:${process.env.RCT_METRO_PORT}`
  for (let tries = 0; tries < 100; tries++) {
    await wait(100)
    const page = await fetch(origin)
      .then(answer => answer.text())
      .catch(() => '')
    const script = /<script src="([^"]+)"/.exec(page)?.[1]
    if (script) return fetch(new URL(script, origin), { method: 'HEAD' }).catch(() => {})
  }
}

/** Puts a local platform in front of the dev server: what it has no route for goes on to `metro`. */
export const platformBeside = (metro: Middleware): Middleware => {
  const { app } = createPlatform({ now: () => new Date() })
  const answer = getRequestListener(app.fetch)
  const owned = new Set(app.routes.map(route => route.path.split('/')[1]))

  return (request, response, next) => {
    const first = new URL(request.url ?? '/', 'http://localhost').pathname.split('/')[1]
    if (owned.has(first)) answer(request, response)
    else metro(request, response, next)
  }
}
