import { Hono } from 'hono'
import { drawPicture } from '../sample/pictures'
import type { World } from '../world'

/** Pictures: those of the platform itself, drawn when they are asked for, and those that members uploaded. */
export const resourceRoutes = (world: World) =>
  new Hono().get('/resources/*', context => {
    const picture = world.uploads.get(context.req.path) ?? drawPicture(context.req.path)
    if (!picture) return context.notFound()
    return context.body(picture.content, 200, {
      'Content-Type': picture.type,
      'Content-Security-Policy': "default-src 'none'; style-src 'unsafe-inline'",
      'X-Content-Type-Options': 'nosniff',
    })
  })
