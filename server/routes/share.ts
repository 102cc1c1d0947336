import { Hono } from 'hono'
import { readBody } from '../http/input'

/** What the app reports about its use. Nothing reads it here, but a report must find somebody who takes it. */
export const shareRoutes = () => {
  const routes = new Hono()
  routes.on('POST', ['/share', '/share-access', '/analytics/component-events'], async context => {
    await readBody(context, {})
    return context.json({})
  })
  return routes
}
