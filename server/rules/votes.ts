/*
 * Finds votes on behalf of a caller, refusing those that may not be used, and pays the credit for
 * the daily vote. ownVote goes through findVote first, so a deleted vote is answered with 404
 * before its author is compared. Payment keeps no list of its own: payVoteOfDay marks a
 * participation, and hasEarnedToday finds that mark again among the member's participations.
 */
import type { Vote, VoteParticipation } from '@/Model/vote'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'
import { earnings } from './charges'
import { book } from './ledger'
import { hasEnded } from './projects'
import { serviceDayOf } from './serviceDay'

export const findVote = (world: World, voteId: string) => {
  const vote = world.votes.get(voteId)
  return !vote || vote.deleted || vote.blocked ? refuse('삭제된 투표입니다', 404) : vote
}

export const ownVote = (world: World, author: Member, voteId: string) => {
  const vote = findVote(world, voteId)
  return vote.authorId === author.user._id ? vote : refuse('내가 올린 투표가 아니에요', 403)
}

/**
 * Stricter than findVote, which still returns a hidden vote: such a vote is kept out of lists but
 * can be opened by its id.
 */
export const isListed = ({ deleted, blocked, hidden }: Vote) => !deleted && !blocked && !hidden

export const demandOpen = (vote: Vote, now: Date) => {
  if (hasEnded(vote, now)) refuse('마감된 투표예요')
}

/**
 * Days are compared by serviceDayOf on both the payment check and the takeover of a visit, not by
 * the date part of createdAt. A marked participation of an earlier day doesn't count, so the
 * member can earn again once world.today() moves on.
 */
const hasEarnedToday = (world: World, { activities }: Member) => {
  const today = world.today()
  return activities.voteParticipations.some(
    each => each.firstParticipationOfDay && serviceDayOf(new Date(each.createdAt)) === today,
  )
}

/** Pays for one vote a day: the first that it is called with. */
export const payVoteOfDay = (world: World, member: Member, participation: VoteParticipation) => {
  if (hasEarnedToday(world, member)) return
  // The mark is what stops a second payment, so the object passed in has to be the very one in the
  // member's voteParticipations, as in takeOverVisit, which pushes it there first. A copy would be
  // marked without hasEarnedToday ever seeing it. The mark also counts for the day of createdAt,
  // not for the day of this call.
  participation.firstParticipationOfDay = true
  return book(world, member, {
    type: 'DAILY_VOTE_PARTICIPATION',
    reason: '오늘의 투표 참여',
    amount: earnings.dailyVote,
  })
}
