import type { MiddlewareHandler } from 'hono'
import { documentAnnouncement } from '@/Device/standIns'

/** Lets the app's web view know of each new document. Goes before every route that serves pages. */
export const framedPages: MiddlewareHandler = async (context, next) => {
  await next()
  const isFramed = context.req.header('sec-fetch-dest') === 'iframe'
  if (!isFramed || !context.res.headers.get('content-type')?.startsWith('text/html')) return
  const page = await context.res.text()
  const headers = new Headers(context.res.headers)
  headers.delete('content-length')
  context.res = new Response(
    page.replace(/<head[^>]*>|<!doctype[^>]*>|^/i, start => start + documentAnnouncement),
    { status: context.res.status, headers },
  )
}
