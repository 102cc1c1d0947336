import type { Context } from 'hono'
import type { Member, World } from '../world'
import { refuse } from './refuse'

/** Decides who sent a request: a member, or a visitor when it carries no token. A token that isn't valid is refused. */
export const whoAsks = (world: World, context: Context): Member | undefined => {
  const token = tokenOf(context)
  if (!token) return undefined
  return world.tokens.get(token) ?? refuse('로그인이 만료되었어요. 다시 로그인해 주세요', 401)
}

/** For what only members may do. */
export const memberAsking = (world: World, context: Context) =>
  whoAsks(world, context) ?? refuse('로그인이 필요해요', 401)

export const tokenOf = (context: Context) => context.req.header('Authorization')?.replace(/^Bearer /, '')
