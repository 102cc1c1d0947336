import type { Vote } from '@/Model/vote'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'

export const findVote = (world: World, voteId: string) => {
  const vote = world.votes.get(voteId)
  return !vote || vote.deleted || vote.blocked ? refuse('삭제된 투표예요', 404) : vote
}

export const ownVote = (world: World, author: Member, voteId: string) => {
  const vote = findVote(world, voteId)
  return vote.authorId === author.user._id ? vote : refuse('내가 올린 투표가 아니에요', 403)
}

export const isListed = ({ deleted, blocked, hidden }: Vote) => !deleted && !blocked && !hidden

export const demandOpen = (vote: Vote, now: Date) => {
  if (vote.closed || (vote.deadline && vote.deadline <= now.toISOString())) refuse('마감된 투표예요')
}
