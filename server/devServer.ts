import type { IncomingMessage, ServerResponse } from 'node:http'
import { getRequestListener } from '@hono/node-server'
import { createPlatform } from './platform'

type Middleware = (
  request: IncomingMessage,
  response: ServerResponse,
  next: (error?: unknown) => void,
) => void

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
