import type { AddressInfo } from 'node:net'
import { serve } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import type { Context } from 'hono'
import type { Platform } from '../platform'
import { asksForPage } from './page'

/**
 * Answers on 127.0.0.1, on a free port unless one is given. With `pages`, the exported app, what the platform doesn't
 * know is looked up there, and an address that nobody knows opens the app, though not inside its own web views.
 */
export const listen = async (
  { app }: Platform,
  { port = 0, pages }: { port?: number; pages?: string } = {},
) => {
  if (pages) {
    // What the build names by its content never changes.
    const cacheBuilt = (path: string, context: Context) => {
      if (/\/(_expo|assets)\//.test(path))
        context.header('Cache-Control', 'public, max-age=31536000, immutable')
    }
    app.use('*', serveStatic({ root: pages, onFound: cacheBuilt }))
    const openApp = serveStatic({ root: pages, path: 'index.html' })
    app.get('*', (context, next) => {
      const isWebView = context.req.header('Sec-Fetch-Dest') === 'iframe'
      return asksForPage(context) && !isWebView ? openApp(context, next) : next()
    })
  }
  const server = await new Promise<ReturnType<typeof serve>>(resolve => {
    const started = serve({ fetch: app.fetch, hostname: '127.0.0.1', port }, () => resolve(started))
  })
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    stop: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve())
        if ('closeAllConnections' in server) server.closeAllConnections()
      }),
  }
}
