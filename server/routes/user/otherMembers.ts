/*
 * Covers blocking and reporting other members, looking up who wrote a comment, and two small
 * records the app sends about itself: its log and the time of a return. Blocks, log and time are
 * stored on the asking member. A report changes no member here; it is put into one line of text
 * and handed to the operators.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import { idText, optional, readBody, readQuery, text } from '../../http/input'
import { refuse } from '../../http/refuse'
import { tellOperators } from '../../rules/reports'
import type { World } from '../../world'

/** What a member has to do with others, and what the app reports of itself. */
export const otherMemberRoutes = (world: World) => {
  const routes = new Hono()

  /** Names the writer of an anonymous comment, so it answers the operators' accounts only. */
  routes.get('/users/author', context => {
    const member = memberAsking(world, context)
    const { authorId } = readQuery(context, { authorId: idText })
    // When the table isn't set the list is empty, and everyone is refused.
    const operators = world.constants.operation?.MULTI_ACCOUNT_TABLE ?? []
    if (!operators.some(({ email }) => email === member.user.email)) refuse('운영자만 볼 수 있어요', 403)
    const author = world.members.get(authorId) ?? refuse('회원을 찾을 수 없어요', 404)
    return context.json({ nickname: author.user.nickname })
  })

  routes.patch('/users/block', async context => {
    const { relation } = memberAsking(world, context)
    const { blockedUserId } = await readBody(context, { blockedUserId: idText })
    // The newest block stands first and no id stands twice: with b, a, c in the list, blocking c
    // gives c, b, a.
    relation.blockedUserIds = [
      blockedUserId,
      ...relation.blockedUserIds.filter(userId => userId !== blockedUserId),
    ]
    return context.json({})
  })

  routes.post('/users/report', async context => {
    const member = memberAsking(world, context)
    const { targetUserId, reason, ...content } = await readBody(context, {
      targetUserId: idText,
      reason: text({ min: 0 }),
      voteCommentId: optional(idText),
      researchCommentId: optional(idText),
      voteId: optional(idText),
      researchId: optional(idText),
    })
    // The ids that came with the report are written out as key and value. For member u1 and a
    // voteId of v1 the line reads "회원 u1 voteId v1". The reason is kept apart from it.
    const about = ['회원', targetUserId, ...Object.entries(content).flat()].join(' ')
    tellOperators(world, member, about, reason)
    return context.json({})
  })

  routes.patch('/users/initial-action-log', async context => {
    const member = memberAsking(world, context)
    const { log } = await readBody(context, { log: text() })
    // Newest first and at most 500 entries: at the limit a new one pushes out the oldest.
    member.actionLog = [log, ...member.actionLog].slice(0, 500)
    return context.json({})
  })

  routes.patch('/users/return-app', context => {
    memberAsking(world, context).property.lastLoggedInAt = world.now().toISOString()
    return context.json({})
  })

  return routes
}
