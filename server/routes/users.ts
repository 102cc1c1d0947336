/*
 * Joins the member routes into one router. Each part gets the same world and is mounted at '/', so
 * its paths hold as written there; where two match, Hono goes by the order of the list.
 */
import { Hono } from 'hono'
import type { World } from '../world'
import { accountRoutes } from './user/account'
import { creditRoutes } from './user/credits'
import { membershipRoutes } from './user/memberships'
import { notificationRoutes } from './user/notifications'
import { otherMemberRoutes } from './user/otherMembers'
import { profileRoutes } from './user/profile'
import { signingUpRoutes } from './user/signingUp'

export const userRoutes = (world: World) => {
  const routes = new Hono()
  for (const part of [
    signingUpRoutes,
    accountRoutes,
    creditRoutes,
    notificationRoutes,
    profileRoutes,
    membershipRoutes,
    otherMemberRoutes,
  ]) {
    routes.route('/', part(world))
  }
  return routes
}
