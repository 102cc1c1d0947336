/*
 * Keeps what members leave with a project and the counters that go with it. Views, scraps and
 * waitings are lists in the member's activities, while the project carries the numbers for views,
 * scraps and comments; a handler that changes a counted list has to change its number too.
 * Comments live in the world by project id, with replies inside their comment, and writing one may
 * notify somebody. Reports change nothing here and are passed on to the operators.
 */
import { Hono } from 'hono'
import type { ResearchCommentEntry, ResearchReplyEntry } from '@/Model/research'
import { memberAsking, whoAsks } from '../../http/asking'
import { commentText, idText, optional, readBody, readQuery, record, text } from '../../http/input'
import { pageBehind } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { authorOf } from '../../rules/authors'
import { notify } from '../../rules/notify'
import { findResearch } from '../../rules/projects'
import { tellOperators } from '../../rules/reports'
import type { Member, World } from '../../world'

const one = { researchId: idText }

/** What members leave with a project: views, scraps, comments, reports. */
export const researchCommunityRoutes = (world: World) => {
  const routes = new Hono()

  routes.patch('/researches/view', async context => {
    const activities = whoAsks(world, context)?.activities
    const { researchId } = await readBody(context, one)
    const research = findResearch(world, researchId)
    // A member counts once, a visitor each time, as there is no list to look in: from 10 views, a
    // member opening the project twice makes 11, a visitor 12. Nothing is awaited between this
    // check and the entry below, so two requests of one member can't both pass it.
    if (activities?.researchViews.some(view => view.researchId === researchId)) {
      return context.json({ researchId })
    }
    research.viewsNum += 1
    activities?.researchViews.unshift({ researchId })
    return context.json({ researchId })
  })

  routes.patch('/researches/scrap', async context => {
    const { activities } = memberAsking(world, context)
    const { researchId } = await readBody(context, one)
    const updatedResearch = findResearch(world, researchId)
    // Refused rather than ignored, so that a second press can't raise scrapsNum without a new
    // entry in the list.
    if (activities.researchScraps.some(scrap => scrap.researchId === researchId)) {
      refuse('이미 스크랩한 프로젝트예요')
    }
    updatedResearch.scrapsNum += 1
    activities.researchScraps.unshift({ researchId })
    return context.json({ updatedResearch, newResearchScrap: { researchId } })
  })

  routes.patch('/researches/unscrap', async context => {
    const { activities } = memberAsking(world, context)
    const { researchId } = await readBody(context, one)
    const updatedResearch = findResearch(world, researchId)
    const others = activities.researchScraps.filter(scrap => scrap.researchId !== researchId)
    // Takes off as many as were really removed, so it has to run before the list is replaced. With
    // 3 scraps of which 2 are others, it takes off 1; sent again, 2 - 2 takes off nothing.
    updatedResearch.scrapsNum -= activities.researchScraps.length - others.length
    activities.researchScraps = others
    return context.json({ updatedResearch })
  })

  routes.patch('/researches/waiting', async context => {
    const { activities } = memberAsking(world, context)
    const { researchId } = await readBody(context, one)
    // Called only for its check: an unknown project stops here, before the member's list is
    // touched.
    findResearch(world, researchId)
    // Waiting again moves the entry to the front instead of adding a second one.
    const others = activities.researchWaitings.filter(waiting => waiting.researchId !== researchId)
    activities.researchWaitings = [{ researchId }, ...others]
    return context.json({ newResearchWaiting: { researchId } })
  })

  routes.patch('/researches/cancel-waiting', async context => {
    const { activities } = memberAsking(world, context)
    const { researchId } = await readBody(context, one)
    // The project isn't looked up, so a waiting can be cancelled even when the project is gone,
    // and cancelling twice does no harm.
    activities.researchWaitings = activities.researchWaitings.filter(each => each.researchId !== researchId)
    return context.json({})
  })

  const countedPresses = [
    '/researches/cta-conversion',
    '/researches/kakao-share',
    '/researches/kakao-share-access',
    '/researches/dynamic-link-share',
    '/researches/dynamic-link-access',
  ]
  // The presses share one handler, which checks that the body holds a researchId and stores
  // nothing.
  routes.on('PATCH', countedPresses, async context => {
    await readBody(context, one)
    return context.json({})
  })

  // Comments

  routes.get('/researches/comments', context => {
    const { researchId, commentId } = readQuery(context, { researchId: idText, commentId: optional(idText) })
    return context.json(pageBehind(commentId, world.researchComments.get(researchId) ?? []))
  })

  const writtenNow = (writer: Member, researchId: string, content: string) => ({
    _id: world.newId(),
    researchId,
    authorId: writer.user._id,
    author: authorOf(writer),
    content,
    createdAt: world.stamp(),
    deleted: false,
    blocked: false,
  })

  // Stays silent when the reader is no longer a member or is the writer. Members are compared as
  // objects, not by id, so memberAsking has to hand out the same object that world.members holds.
  const tell = (reader: Member | undefined, writer: Member, news: Parameters<typeof notify>[2]) => {
    if (reader && reader !== writer) notify(world, reader, news)
  }

  routes.post('/researches/comments', async context => {
    const member = memberAsking(world, context)
    const { researchId, content } = await readBody(context, { ...one, content: commentText })
    const updatedResearch = findResearch(world, researchId)
    const newComment: ResearchCommentEntry = { ...writtenNow(member, researchId, content), replies: [] }
    world.researchComments.set(researchId, [...(world.researchComments.get(researchId) ?? []), newComment])
    // Replies raise the same number, so a comment with two replies counts as 3.
    updatedResearch.commentsNum += 1
    tell(world.members.get(updatedResearch.authorId), member, {
      category: 'RESEARCH',
      type: 'NEW_COMMENT_TO_RESEARCH',
      title: '프로젝트에 새 댓글이 달렸어요',
      content,
      detail: updatedResearch.title,
      researchId,
    })
    return context.json({ updatedResearch, newComment })
  })

  routes.post('/researches/replies', async context => {
    const member = memberAsking(world, context)
    const { researchId, commentId, targetUserId, content } = await readBody(context, {
      ...one,
      commentId: idText,
      targetUserId: idText,
      content: commentText,
    })
    const updatedResearch = findResearch(world, researchId)
    const comment =
      world.researchComments.get(researchId)?.find(each => each._id === commentId) ??
      refuse('삭제된 댓글이에요')
    const newReply: ResearchReplyEntry = { ...writtenNow(member, researchId, content), commentId }
    comment.replies = [...comment.replies, newReply]
    updatedResearch.commentsNum += 1
    // Only people of this thread are notified. If A commented and B replied, targetUserId B finds
    // B's reply; A, or somebody who wrote nothing here, falls back to the comment and so to A. The
    // new reply is already among those searched, so someone who targets themselves finds their own
    // reply, and tell stays silent.
    const answered = comment.replies.find(reply => reply.authorId === targetUserId) ?? comment
    tell(world.members.get(answered.authorId), member, {
      category: 'RESEARCH',
      type: 'NEW_REPLY_TO_RESEARCH',
      title: '내 댓글에 답글이 달렸어요',
      content,
      detail: updatedResearch.title,
      researchId,
    })
    return context.json({ updatedResearch, newReply })
  })

  // Reports

  const reason = text({ max: 1000 })

  routes.post('/researches/report', async context => {
    const member = memberAsking(world, context)
    const { researchId, content } = await readBody(context, { ...one, content: reason })
    tellOperators(world, member, `프로젝트 ${findResearch(world, researchId).title}`, content)
    return context.json({})
  })

  // The entry comes with its text in the request and isn't looked up, so it can be reported even
  // if it has been removed meanwhile.
  const reported = record({ _id: idText, content: commentText })

  routes.post('/researches/report/comments', async context => {
    const member = memberAsking(world, context)
    const { comment, content } = await readBody(context, { comment: reported, content: reason })
    tellOperators(world, member, `프로젝트 댓글 ${comment._id}: ${comment.content}`, content)
    return context.json({})
  })

  routes.post('/researches/report/replies', async context => {
    const member = memberAsking(world, context)
    const { reply, content } = await readBody(context, { reply: reported, content: reason })
    tellOperators(world, member, `프로젝트 대댓글 ${reply._id}: ${reply.content}`, content)
    return context.json({})
  })

  return routes
}
