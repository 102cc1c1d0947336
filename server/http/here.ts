/**
 * Records name the platform's own pictures and pages by this neutral origin. Each reply carries the address by which
 * it was asked in its place, so that a phone in the same network finds them too.
 */
import type { MiddlewareHandler } from 'hono'

const neutralOrigin = 'https://here.invalid'

/** `here('/resources/products/coffee.png')` */
export const here = (path: string) => `${neutralOrigin}${path}`

export const sayWhereHereIs: MiddlewareHandler = async (context, next) => {
  await next()
  const type = context.res.headers.get('Content-Type') ?? ''
  if (!/json|html/.test(type)) return
  const body = await context.res.text()
  const { origin } = new URL(context.req.url)
  context.res = new Response(body.replaceAll(neutralOrigin, origin), context.res)
}
