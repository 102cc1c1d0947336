import type { HttpBindings } from '@hono/node-server'
import { Hono } from 'hono'
import { sayWhereHereIs } from '../http/here'
import { isForm, unreadable } from '../http/input'
import { refuse } from '../http/refuse'
import { actions } from '../operator/actions'
import { operatorPage } from '../operator/page'
import type { World } from '../world'

const loopback = /^(::ffff:)?127\.|^::1$/
const ownNames = ['localhost', '127.0.0.1', '[::1]']

export const operatorRoutes = (world: World) => {
  // Tests ask without a network, and then there are no bindings.
  const routes = new Hono<{ Bindings: Partial<HttpBindings> | undefined }>()

  /**
   * A browser on this machine shows foreign pages too. They can't help naming their origin, and one whose own name was
   * made to lead here gives itself away by that name.
   */
  routes.use('/operator/*', sayWhereHereIs, async (context, next) => {
    const caller = context.env?.incoming?.socket.remoteAddress ?? '::1'
    const isForwarded = context.req.header('X-Forwarded-For') !== undefined
    const { origin, hostname } = new URL(context.req.url)
    const isForeign = (context.req.header('Origin') ?? origin) !== origin || !ownNames.includes(hostname)
    if (!loopback.test(caller) || isForwarded || isForeign) {
      refuse('이 페이지는 플랫폼이 도는 컴퓨터에서만 열 수 있어요', 403)
    }
    await next()
    context.header('X-Frame-Options', 'DENY')
  })

  routes.get('/operator', context => context.html(operatorPage(world)))

  routes.post('/operator/:action', async context => {
    const action = new Map(Object.entries(actions)).get(context.req.param('action'))
    if (!action) return context.notFound()
    if (!isForm(context)) {
      action(world, await context.req.json().catch(unreadable))
      return context.json({})
    }
    action(world, await context.req.parseBody())
    return context.redirect('/operator', 303)
  })

  return routes
}
