/*
 * Serves the comments under votes, from reading and writing to likes, reports and the choice of
 * the most helpful one. Each new comment is held twice, in its thread (the vote's list or its
 * parent's replies) and in voteCommentsById. Both hold the same object, so a change made after a
 * lookup by id shows in the thread too. Visitors can read, and write where the vote allows it; the
 * other actions need a member.
 */
import { Hono } from 'hono'
import type { Vote, VoteComment } from '@/Model/vote'
import { memberAsking, whoAsks } from '../../http/asking'
import {
  commentText,
  flag,
  idText,
  listOf,
  oneOf,
  optional,
  readBody,
  readQuery,
  text,
  wholeNumber,
} from '../../http/input'
import { pageBehind } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { anonymousAuthor, authorOf } from '../../rules/authors'
import { charges, earnings } from '../../rules/charges'
import { book } from '../../rules/ledger'
import { notify } from '../../rules/notify'
import { ageGroupOf, meetsBasicConditions } from '../../rules/qualification'
import { tellOperators } from '../../rules/reports'
import { visitorIdOf } from '../../rules/visitors'
import { findVote, ownVote } from '../../rules/votes'
import type { Member, World } from '../../world'

export const voteCommentRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/v1/votes/:voteId/comments', context => {
    const member = whoAsks(world, context)
    const { _id } = findVote(world, context.req.param('voteId'))
    const { commentId } = readQuery(context, { commentId: optional(idText) })
    const all = world.voteComments.get(_id) ?? []
    // Fixed comments stay out of the paging and come whole with every page, so commentId moves
    // through the loose ones alone.
    const loose = all.filter(comment => !comment.fixed)
    const comments = pageBehind(commentId, loose)
    const replies = comments.flatMap(comment => comment.replies ?? [])
    const fixedComments = all.filter(comment => comment.fixed)
    // Limits the reactions to comments that are part of this answer, not all the member ever liked
    // under the vote.
    const shown = new Set([...fixedComments, ...comments, ...replies].map(comment => comment._id))
    const reactions = world.voteCommentReactions.get(`${member?.user._id}/${_id}`) ?? []
    return context.json({
      fixedComments,
      comments,
      replies,
      commentReactions: reactions.filter(reaction => shown.has(reaction.commentId)),
    })
  })

  const commentUnder = (voteId: string, commentId = '') => {
    const comment = world.voteCommentsById.get(commentId)
    // A comment of another vote counts as not found. Otherwise a reply or a choice could reach
    // across votes.
    return comment?.voteId === voteId ? comment : undefined
  }

  const findComment = (voteId: string, commentId: string) =>
    commentUnder(voteId, commentId) ?? refuse('삭제된 댓글이에요')

  /** One whose words are gone can still be liked, but neither answered nor chosen. */
  const findReadableComment = (voteId: string, commentId: string) => {
    const comment = findComment(voteId, commentId)
    return comment.deleted || comment.blocked ? refuse('삭제된 댓글이에요') : comment
  }

  const demandMayComment = (vote: Vote, member?: Member) => {
    if (!member && !vote.allowNonMemberComment) refuse('로그인이 필요해요', 401)
    // Screening applies to visitors as well; the conditions are then judged without a member.
    if (vote.applyScreeningOnComment && !meetsBasicConditions(vote.conditions, member, world.now())) {
      refuse('댓글 작성 대상이 아닙니다')
    }
  }

  const writerOf = (vote: Vote, member: Member, isAnonymous: boolean) => {
    // Whoever asked anonymously stays anonymous in their own comments, even without requesting it;
    // their name there would give away the vote.
    const isHiddenAuthor = vote.anonymous && vote.authorId === member.user._id
    const choice = member.activities.voteParticipations.find(each => each.voteId === vote._id)
    const ageGroup = ageGroupOf(member, world.now())
    // Name, choice and group are written into the comment as they are now, so a ballot cast later
    // doesn't show up in it. authorId is kept even for anonymous writers, because likes, notices
    // and choosing need it.
    return {
      authorId: member.user._id,
      author: isAnonymous || isHiddenAuthor ? anonymousAuthor : authorOf(member),
      selectedOptionIndexes: choice?.selectedOptionIndexes,
      ...(vote.revealDemoInfo && { gender: member.property.gender, ageGroup }),
    }
  }

  // Looking one level into the replies is enough, since a reply to a reply is refused.
  const hasCommented = ({ user }: Member, voteId: string) =>
    (world.voteComments.get(voteId) ?? []).some(comment =>
      [comment, ...(comment.replies ?? [])].some(({ authorId }) => authorId === user._id),
    )

  routes.post('/v1/votes/comments', async context => {
    const member = whoAsks(world, context)
    const given = await readBody(context, {
      voteId: idText,
      content: commentText,
      anonymous: optional(flag),
      parentCommentId: optional(idText),
      pushTargetCommentId: optional(idText),
      /** Counts only for visitors: what a member chose is known. */
      selectedOptionIndexes: optional(listOf(wholeNumber({ max: 100 }))),
      /** The device's push token. */
      userCode: optional(text({ max: 500 })),
    })
    const { voteId, content, anonymous = false, parentCommentId } = given
    const vote = findVote(world, voteId)
    demandMayComment(vote, member)
    const parent = parentCommentId ? findReadableComment(voteId, parentCommentId) : undefined
    // Only replies carry parentCommentId, so this keeps threads one level deep.
    if (parent?.parentCommentId) refuse('답글에는 답글을 달 수 없어요')
    // Has to be settled before the comment is stored: afterwards hasCommented would find this very
    // comment and no one would be paid.
    const creditReceived = Boolean(vote.creditEvent && member && !hasCommented(member, voteId))

    // A top-level comment starts with an empty list of replies, a reply has its parent's id
    // instead. Visitors get an id made from userCode and state their own choice, which is not
    // compared with any ballot.
    const comment: VoteComment = {
      _id: world.newId(),
      voteId,
      content,
      anonymous,
      createdAt: world.stamp(),
      likeNum: 0,
      ...(member
        ? writerOf(vote, member, anonymous)
        : {
            authorId: visitorIdOf(given.userCode),
            author: { nickname: '비회원' },
            selectedOptionIndexes: given.selectedOptionIndexes,
          }),
      ...(parent ? { parentCommentId } : { replies: [] }),
    }
    // Added at the end, so a thread runs from the oldest to the newest.
    if (parent) parent.replies = [...(parent.replies ?? []), comment]
    else world.voteComments.set(voteId, [...(world.voteComments.get(voteId) ?? []), comment])
    world.voteCommentsById.set(comment._id, comment)
    // Replies count too, not just top-level comments.
    vote.commentsNum += 1
    if (member && creditReceived) {
      book(world, member, { type: 'PARTICIPATE_EVENT', reason: '댓글 이벤트', amount: earnings.commentEvent })
    }

    // The comment aimed at goes first, then the parent, then the vote's author. If a reply under A
    // is aimed at B's reply, B is told and A is not; a target that isn't under this vote falls
    // back to the parent.
    const answered = commentUnder(voteId, given.pushTargetCommentId) ?? parent
    const reader = world.members.get(answered ? answered.authorId : vote.authorId)
    // Nobody is told of their own comment, and if the writer answered is no member, no one else is
    // told instead.
    if (reader && reader !== member) {
      notify(world, reader, {
        category: 'VOTE',
        type: answered ? 'NEW_REPLY_TO_VOTE' : 'NEW_COMMENT_TO_VOTE',
        title: answered ? '내 댓글에 답글이 달렸어요' : '내 투표에 새 댓글이 달렸어요',
        content,
        detail: vote.title,
        voteId,
      })
    }
    return context.json({ updatedVote: vote, newComment: { ...comment, creditReceived } })
  })

  routes.post('/votes/comment-reactions', async context => {
    const member = memberAsking(world, context)
    const { voteId, commentId, type } = await readBody(context, {
      voteId: idText,
      commentId: idText,
      type: oneOf(['LIKE']),
    })
    const comment = findComment(voteId, commentId)
    const key = `${member.user._id}/${voteId}`
    const reactions = world.voteCommentReactions.get(key) ?? []
    const others = reactions.filter(reaction => reaction.commentId !== commentId)
    const writer = world.members.get(comment.authorId)
    // The route is a switch: a list that got shorter means the like was there, so it is taken
    // back. With three reactions and this one among them, two are left and stored.
    if (others.length < reactions.length) {
      world.voteCommentReactions.set(key, others)
      comment.likeNum = Math.max((comment.likeNum ?? 0) - 1, 0)
      // likes holds only stamps, not who gave them, so taking one back drops the latest. Likes for
      // one's own comment change likeNum but never this list.
      if (writer !== member) writer?.likes.pop()
      return context.json({ updatedVoteComment: comment })
    }
    const newVoteCommentReaction = { _id: world.newId(), commentId, type }
    world.voteCommentReactions.set(key, [newVoteCommentReaction, ...reactions])
    comment.likeNum = (comment.likeNum ?? 0) + 1
    if (writer !== member) writer?.likes.push(world.stamp())
    return context.json({ updatedVoteComment: comment, newVoteCommentReaction })
  })

  // The author of a question chooses the comment that helped most, or none. Either way the credits come back.

  const ownOpenChoice = (author: Member, voteId: string) => {
    // Passes only while the choice is open. Choosing sets commentChosen and closing clears
    // supportCommentChoice, so after either one this refuses, and the credits can't come back
    // twice.
    const vote = ownVote(world, author, voteId)
    if (!vote.supportCommentChoice) refuse('댓글을 채택할 수 없는 투표예요')
    return vote.commentChosen ? refuse('이미 댓글을 채택했어요') : vote
  }

  // Gives back the same charge that the upload added for this feature; what was paid for a
  // challenge or anonymity stays paid.
  const refund = (author: Member, vote: Vote) => {
    const movement = { type: 'ETC', reason: '고민 상담 투표 크레딧 환급', subReason: vote.title }
    book(world, author, { ...movement, amount: charges.commentChoiceVote })
  }

  const choose = (author: Member, voteId: string, commentId: string) => {
    const updatedVote = ownOpenChoice(author, voteId)
    const comment = findReadableComment(voteId, commentId)
    // Otherwise the author would collect the reward for a chosen comment on top of the refund.
    if (comment.authorId === author.user._id) refuse('내 댓글은 채택할 수 없어요')
    const writer = world.members.get(comment.authorId)
    comment.chosen = true
    updatedVote.commentChosen = true
    refund(author, updatedVote)
    // A visitor's comment can be chosen too, but there is no account to pay or to notify.
    if (writer) {
      book(world, writer, {
        type: 'PARTICIPATE_EVENT',
        reason: '댓글 채택',
        subReason: updatedVote.title,
        amount: earnings.chosenComment,
      })
      notify(world, writer, {
        category: 'VOTE',
        title: '내 댓글이 채택되었어요',
        content: comment.content,
        detail: updatedVote.title,
        voteId,
      })
    }
    return { updatedVote }
  }

  routes.patch('/votes/choose-comment', async context => {
    const author = memberAsking(world, context)
    const { voteId, targetCommentId } = await readBody(context, { voteId: idText, targetCommentId: idText })
    return context.json(choose(author, voteId, targetCommentId))
  })

  // Differs from the route above just in the name of the body's field: replies are found by id
  // like any comment.
  routes.patch('/votes/choose-reply', async context => {
    const author = memberAsking(world, context)
    const { voteId, targetReplyId } = await readBody(context, { voteId: idText, targetReplyId: idText })
    return context.json(choose(author, voteId, targetReplyId))
  })

  routes.patch('/votes/close-comment-choose', async context => {
    const author = memberAsking(world, context)
    const { voteId } = await readBody(context, { voteId: idText })
    const updatedVote = ownOpenChoice(author, voteId)
    // This is what marks the choice as settled; without it the next call would pay the refund
    // again.
    updatedVote.supportCommentChoice = false
    refund(author, updatedVote)
    return context.json({ updatedVote })
  })

  routes.post('/votes/report/comments', async context => {
    const member = memberAsking(world, context)
    const { commentId, reason } = await readBody(context, {
      commentId: idText,
      /** Empty when none was picked. */
      reason: text({ min: 0, max: 1000 }),
    })
    // The body names no vote, so the comment is looked up by its id alone. One that is marked
    // deleted or blocked but still held can be reported.
    const comment = world.voteCommentsById.get(commentId) ?? refuse('삭제된 댓글이에요')
    tellOperators(world, member, `투표 댓글 ${commentId}: ${comment.content}`, reason)
    return context.json({})
  })

  return routes
}
