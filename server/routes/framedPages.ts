import type { MiddlewareHandler } from 'hono'

/** Tells the app's web view (`src/Device/WebView.web.tsx`) that a new document begins, before any other script in it runs. */
const ANNOUNCEMENT = "<script>frameElement?.dispatchEvent(new Event('document'))</script>"

/** Goes before every route that serves pages. */
export const framedPages: MiddlewareHandler = async (context, next) => {
  await next()
  const isFramed = context.req.header('sec-fetch-dest') === 'iframe'
  if (!isFramed || !context.res.headers.get('content-type')?.startsWith('text/html')) return
  const page = await context.res.text()
  const headers = new Headers(context.res.headers)
  headers.delete('content-length')
  context.res = new Response(
    page.replace(/<head[^>]*>|<!doctype[^>]*>|^/i, start => start + ANNOUNCEMENT),
    { status: context.res.status, headers },
  )
}
