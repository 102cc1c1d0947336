/*
 * Answers requests that read votes: paged lists, a member's older uploads, votes picked by id, and
 * the ballots behind one vote. The paged lists share one setting for length and filter, so they
 * can differ only in their source and in where they start. The route for a single vote is exported
 * apart, because its path parameter would also match fixed paths such as `/votes/hot`.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import { idText, isoTime, listOf, optional, readBody, readQuery, text } from '../../http/input'
import { pageBehind, pageLength } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { findVote, isListed } from '../../rules/votes'
import type { World } from '../../world'

/** Lists of votes, newest first. */
export const voteReadingRoutes = (world: World) => {
  const routes = new Hono()
  const page = { length: pageLength, where: isListed }

  const hotFeed = (before?: string) => ({
    hotVotes: world.hotVotes.page({ ...page, before }),
    trendingVote: world.trendingVote,
  })

  routes.get('/v1/votes', context => {
    const { category, voteId } = readQuery(context, {
      category: optional(text({ max: 50 })),
      voteId: optional(idText),
    })
    const last = voteId ? world.votes.get(voteId) : undefined
    const votes = category ? world.votesByCategory.get(category) : world.votesByCreation
    // An unknown category or an unknown id gives an empty list. Without the second test, an
    // unknown id would leave `before` undefined and serve the first page again.
    if (!votes || (voteId && !last)) return context.json([])
    return context.json(votes.page({ ...page, before: last?.createdAt }))
  })

  routes.get('/votes/hot', context => {
    const { beenHotAt } = readQuery(context, { beenHotAt: optional(isoTime) })
    return context.json(hotFeed(beenHotAt))
  })

  routes.get('/votes/bootstrap', context =>
    context.json({
      homeVotes: world.votesByPullup.page(page),
      votes: world.votesByCreation.page(page),
      fixedVotes: world.fixedVotes.filter(isListed),
      ...hotFeed(),
    }),
  )

  routes.get('/votes/uploaded/older', context => {
    const { uploadedVotes } = memberAsking(world, context).activities
    const { voteId } = readQuery(context, { voteId: idText })
    return context.json(pageBehind(voteId, uploadedVotes))
  })

  routes.post('/votes/mypage', async context => {
    const { voteIds } = await readBody(context, { voteIds: listOf(idText, { max: pageLength }) })
    // An unknown id turns into an empty array, which flatMap drops, so the reply can be shorter
    // than the request. The order of `voteIds` is kept.
    const found = voteIds.flatMap(voteId => world.votes.get(voteId) ?? [])
    return context.json(found.filter(({ deleted, blocked }) => !deleted && !blocked))
  })

  /** For the author, for participants, and for those who bought a ticket. */
  routes.get('/votes/participations', context => {
    const { user, activities } = memberAsking(world, context)
    const { voteId } = readQuery(context, { voteId: idText })
    const mayRead =
      findVote(world, voteId).authorId === user._id ||
      [...activities.voteStatTickets, ...activities.voteParticipations].some(each => each.voteId === voteId)
    // The ballots go out right below, so `refuse` has to end the request here and mustn't return.
    if (!mayRead) refuse('투표에 참여하면 통계를 볼 수 있어요', 403)
    return context.json(world.ballots.get(voteId) ?? [])
  })

  return routes
}

export const singleVoteRoutes = (world: World) =>
  new Hono().get('/votes/:voteId', context => context.json(findVote(world, context.req.param('voteId'))))
