import type { MiddlewareHandler } from 'hono'
import type { World } from '../world'

/** Lets the calls fail that the operator picked; pictures and pages are no calls. */
export const makeTrouble =
  (world: World): MiddlewareHandler =>
  async (context, next) => {
    const isCall = (context.req.header('Sec-Fetch-Dest') ?? 'empty') === 'empty'
    const trouble = isCall && world.troubles.find(each => context.req.path.includes(each.path))
    if (!trouble) return next()
    trouble.calls -= 1
    world.troubles = world.troubles.filter(each => each.calls > 0)
    if (trouble.kind === 'SILENCE') await new Promise(() => {})
    return context.json({}, 500)
  }
