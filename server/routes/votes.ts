/*
 * Joins the vote routes of several parts into one app and adds the short actions on a single vote.
 * A view or a scrap is kept twice, as a number on the vote and as an entry in the member's
 * activities, and a handler has to change both together. The body is read before either is
 * touched, so no other request can come between the search for an entry and its writing.
 */
import { Hono } from 'hono'
import { memberAsking, whoAsks } from '../http/asking'
import { idText, readBody, text } from '../http/input'
import { refuse } from '../http/refuse'
import { hasEnded } from '../rules/projects'
import { tellOperators } from '../rules/reports'
import { findVote, ownVote } from '../rules/votes'
import type { World } from '../world'
import { voteAuthoringRoutes } from './vote/authoring'
import { voteCommentRoutes } from './vote/comments'
import { voteParticipatingRoutes } from './vote/participating'
import { singleVoteRoutes, voteReadingRoutes } from './vote/reading'

const one = { voteId: idText }

/** The routes that take an id as a word of their path come last: `/votes/hot` is no vote. */
export const voteRoutes = (world: World) => {
  const routes = new Hono()
  for (const part of [voteReadingRoutes, voteParticipatingRoutes, voteCommentRoutes, voteAuthoringRoutes]) {
    // Mounted at the root, since the routes of a part already carry their whole path.
    routes.route('/', part(world))
  }

  routes.patch('/votes/view', async context => {
    const activities = whoAsks(world, context)?.activities
    const { voteId } = await readBody(context, one)
    const vote = findVote(world, voteId)
    // A repeated view gets the same reply as the first one, but leaves the number alone.
    if (activities?.voteViews.some(view => view.voteId === voteId)) return context.json({ voteId })
    // A caller without activities has no list to search, so each of their calls counts, while a
    // member counts once for each vote.
    vote.viewsNum += 1
    activities?.voteViews.unshift({ voteId })
    return context.json({ voteId })
  })

  routes.patch('/votes/scrap', async context => {
    const { activities } = memberAsking(world, context)
    const { voteId } = await readBody(context, one)
    const updatedVote = findVote(world, voteId)
    // Has to come before the count goes up, or a second press would raise it without a new scrap
    // to match.
    if (activities.voteScraps.some(scrap => scrap.voteId === voteId)) refuse('이미 스크랩한 투표예요')
    updatedVote.scrapsNum += 1
    activities.voteScraps.unshift({ voteId })
    return context.json({ newVoteScrap: { voteId }, updatedVote })
  })

  routes.patch('/votes/unscrap', async context => {
    const { activities } = memberAsking(world, context)
    const { voteId } = await readBody(context, one)
    const vote = findVote(world, voteId)
    const others = activities.voteScraps.filter(scrap => scrap.voteId !== voteId)
    // Takes off as many as were really removed: with 5 scraps of which 4 are for other votes, 1;
    // for a vote that wasn't scrapped, 0. So a second press changes nothing. The old list is
    // needed for this, which is why it is replaced only afterwards.
    vote.scrapsNum -= activities.voteScraps.length - others.length
    activities.voteScraps = others
    return context.json(vote)
  })

  routes.post('/votes/report', async context => {
    const member = memberAsking(world, context)
    const { voteId, content } = await readBody(context, { ...one, content: text({ max: 1000 }) })
    tellOperators(world, member, `투표 ${findVote(world, voteId).title}`, content)
    return context.json({})
  })

  routes.patch('/votes/challenge-result', async context => {
    const author = memberAsking(world, context)
    const vote = ownVote(world, author, (await readBody(context, one)).voteId)
    // A phone's clock may be ahead: what it showed wasn't the result yet.
    if (hasEnded(vote, world.now())) vote.challengeResultChecked = true
    return context.json({})
  })

  const countedPresses = [
    '/votes/kakao-share',
    '/votes/kakao-share-access',
    '/votes/dynamic-link-share',
    '/votes/dynamic-link-access',
  ]
  routes.on('PATCH', countedPresses, async context => {
    await readBody(context, one)
    return context.json({})
  })

  routes.route('/', singleVoteRoutes(world))
  return routes
}
