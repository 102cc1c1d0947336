/*
 * Fills a world with sample votes, their ballots and comments, drawn from a seeded stream of
 * numbers. The inner add draws ballots by the weights of a sample, counts them into the vote and
 * passes the comments to addComment. Later sections change stored votes in place, comment on one
 * of them and fill the lists of one member. All draws share one stream, so the order of calls
 * decides the results. Members must be in the world first.
 */
import { HOUR } from '@/Model/durations'
import type { AgeGroup, Gender } from '@/Model/enumerations'
import { BlankVote, type Vote, type VoteComment } from '@/Model/vote'
import { timesBefore } from '../rules/ago'
import { anonymousAuthor, authorOf } from '../rules/authors'
import { ageGroupOf } from '../rules/qualification'
import type { Ballot, Member, World } from '../world'
import { earlierVotes, gratitudes, recentVotes, type SampleComment, type SampleVote } from './community'

const genders: Gender[] = ['FEMALE', 'MALE']
/**
 * Entries are picked evenly, so a repeated one weighs more: TWENTY has 3 chances in 8, TEEN has 1.
 */
const ageGroups: AgeGroup[] = ['TEEN', 'TWENTY', 'TWENTY', 'TWENTY', 'THIRTY', 'THIRTY', 'FOURTY', 'FIFTY']

/** Numbers below 1 that look random and are the same at every start. */
const createChance = (seed: number) => {
  let state = seed
  return () => {
    // The remainder keeps state below 2 to the power of 31, so the result is at least 0 and below
    // 1. Seed 7 first gives 1282168116, hence about 0.597.
    state = (state * 1_103_515_245 + 12_345) % 2_147_483_648
    return state / 2_147_483_648
  }
}

/** A lively community: what people ask, how they voted, and what they said to it. */
export const addSampleVotes = (world: World) => {
  const ago = timesBefore(world.now())
  const chance = createChance(7)
  const pick = <Item>(items: readonly Item[]) => items[Math.floor(chance() * items.length)]
  const crowd = [...world.members.values()].filter(({ user }) => user._id.startsWith('neighbour-'))
  const member = world.members.get('member-certified') ?? crowd[0]
  const operator = world.members.get('member-operator') ?? crowd[0]

  // Picks an index in proportion to its weight by walking down from a random point. With weights
  // 5, 3 and 2 and a chance of 0.6, left starts at 6, falls to 1 and then to -2, so index 1 is
  // chosen. If the weights are all 0 or there are none, findIndex gives -1, which becomes 0.
  const pickOption = (weights: number[]) => {
    let left = chance() * weights.reduce((sum, weight) => sum + weight, 0)
    return Math.max(
      weights.findIndex(weight => {
        left -= weight
        return left < 0
      }),
      0,
    )
  }

  const castBallots = (voters: number, weights: number[], allowMultiChoice = false): Ballot[] =>
    Array.from({ length: voters }, () => {
      // The set swallows a second draw that hits the same option, so a ballot never names one
      // twice. For a single choice the second chance is not even drawn, which keeps it at three
      // numbers a ballot.
      const selected = new Set([pickOption(weights)])
      if (allowMultiChoice && chance() < 0.5) selected.add(pickOption(weights))
      return { selectedOptionIndexes: [...selected], gender: pick(genders), ageGroup: pick(ageGroups) }
    })

  const add = (_id: string, author: Member, createdAt: string, sample: SampleVote) => {
    const { choices, voters, comments = [], by: _, hotFor, ...given } = sample
    const weights = choices.map(([, weight]) => weight)
    const ballots = castBallots(voters, weights, given.allowMultiChoice)
    const genderAgeStatistics: Record<string, number> = {}
    for (const { gender, ageGroup } of ballots) {
      const group = `${gender}-${ageGroup}`
      genderAgeStatistics[group] = (genderAgeStatistics[group] ?? 0) + 1
    }
    // Visitors are computed from the weights, not drawn: weight 4 with 60 voters gives 240 / 90,
    // rounded down to 2.
    const visitors = weights.map(weight => Math.floor((weight * voters) / 90))
    const vote: Vote = {
      ...BlankVote,
      ...given,
      _id,
      authorId: author.user._id,
      author: given.anonymous ? anonymousAuthor : authorOf(author),
      options: choices.map(([content, , imageUrl]) => ({ content, ...(imageUrl && { imageUrl }) })),
      createdAt,
      pulledupAt: createdAt,
      viewsNum: voters * 3 + 7,
      scrapsNum: Math.floor(voters / 14),
      participantsNum: voters,
      result: choices.map(
        (_choice, index) => ballots.filter(ballot => ballot.selectedOptionIndexes.includes(index)).length,
      ),
      nonMemeberResult: visitors,
      nonMemberParticipantsNum: visitors.reduce((sum, number) => sum + number, 0),
      genderAgeStatistics,
      ...(hotFor !== undefined && { beenHot: true, beenHotAt: ago(hotFor) }),
    }
    // addVote leaves hotVotes alone. That timeline goes by beenHotAt, so a vote joins it only
    // where hotFor has set that time.
    world.addVote(vote)
    world.ballots.set(_id, ballots)
    if (hotFor !== undefined) world.hotVotes.add(vote)
    for (const [index, comment] of comments.entries()) {
      addComment(vote, comment, new Date(Date.parse(createdAt) + (index + 1) * 540_000).toISOString())
    }
    return vote
  }

  /** By some neighbour, unless a writer is given. */
  const addComment = (vote: Vote, [text, choice]: SampleComment, createdAt: string, by?: Member) => {
    const all = world.voteComments.get(vote._id) ?? []
    const parent = text.startsWith('↳') ? all.at(-1) : undefined
    const written = all.flatMap(each => [each, ...(each.replies ?? [])])
    /** Nobody comments on a vote of their own, answers themselves, or has chosen something else before. */
    const mayWrite = ({ user }: Member) =>
      ![vote.authorId, parent?.authorId].includes(user._id) &&
      written.every(each => each.authorId !== user._id || each.selectedOptionIndexes?.[0] === choice)
    // A given writer skips both the rules and the draw. Otherwise at least one neighbour has to
    // pass mayWrite, since picking from an empty list gives undefined and the next use of writer
    // throws.
    const writer = by ?? pick(crowd.filter(mayWrite))
    const likeNum = Math.floor(chance() * 9)
    // Drawn for nothing: one number less, and every later vote would have another result.
    chance()
    // The id uses commentsNum before it is raised below, so replies and comments share one
    // numbering. A time that is not yet past, as with late comments on a fresh vote, is replaced
    // by one just before now.
    const comment: VoteComment = {
      _id: `${vote._id}-comment-${vote.commentsNum + 1}`,
      voteId: vote._id,
      authorId: writer.user._id,
      author: vote.anonymous ? anonymousAuthor : authorOf(writer),
      anonymous: vote.anonymous,
      content: text.replace('↳ ', ''),
      createdAt: createdAt < ago(0) ? createdAt : ago(0.001),
      likeNum,
      selectedOptionIndexes: [choice],
      ...(vote.revealDemoInfo && {
        gender: writer.property.gender,
        ageGroup: ageGroupOf(writer, world.now()),
      }),
      ...(parent ? { parentCommentId: parent._id } : { replies: [] }),
    }
    if (parent) parent.replies = [...(parent.replies ?? []), comment]
    else world.voteComments.set(vote._id, [...all, comment])
    world.voteCommentsById.set(comment._id, comment)
    vote.commentsNum += 1
    return comment
  }

  const recent = Object.entries(recentVotes).map(([_id, sample], index) => {
    const author = world.membersByNickname.get(sample.by ?? '') ?? crowd[(index * 7 + 3) % crowd.length]
    // Adding hotFor puts the creation before the moment the vote became hot: the first entry with
    // hotFor 2 is created at ago(2.03) and hot at ago(2).
    const vote = add(_id, author, ago(0.03 + index * 0.31 + (sample.hotFor ?? 0)), sample)
    if (author === member) member.activities.uploadedVotes.push(vote)
    return vote
  })

  const earlier = earlierVotes.map(([title, category, ...options], index) => {
    const author = index % 4 === 3 ? crowd[index % crowd.length] : member
    const vote = add(`vote-earlier-${index + 1}`, author, ago(24 + index * 1.7), {
      title,
      content: '',
      category,
      choices: options.map(option => [option, 2 + Math.floor(chance() * 6)]),
      voters: 18 + Math.floor(chance() * 60),
    })
    if (author === member) member.activities.uploadedVotes.push(vote)
    return vote
  })

  const voteOf = (_id: string) => world.votes.get(_id)
  const golden = voteOf('vote-golden-seat')
  // Negative numbers lie ahead, so this vote and the next stay open, while the third ended at
  // ago(2). The stored record itself is changed.
  if (golden) golden.deadline = ago(-5)
  const running = voteOf('vote-rain-or-snow')
  if (running) running.deadline = ago(-9)
  const past = voteOf('vote-new-year')
  if (past) past.deadline = ago(2)

  // The vote that everybody comments on, with a word of the operators on top
  const thanks = voteOf('vote-one-thing')
  if (thanks) {
    // Comments are appended, so their times must rise to keep the oldest first: up to 44 texts
    // stay before ago(0.34). The operator's reply has to follow the member's comment directly,
    // because it attaches to the latest first-level one.
    for (const [index, text] of gratitudes.entries()) addComment(thanks, [text, 0], ago(2.1 - index * 0.04))
    addComment(thanks, ['이 투표를 올려 준 분께 고마워요', 0], ago(0.34), member)
    addComment(thanks, ['↳ 톨바네도 고마워요', 0], ago(0.3), operator)
    const pinned = '읽는 것만으로도 마음이 따뜻해지는 댓글들이에요. 오늘도 고맙습니다 🌿'
    addComment(thanks, [pinned, 0], ago(0.2), operator).fixed = true
  }

  world.trendingVote = voteOf('vote-thumbs-up')
  world.fixedVotes.push(...recent.filter(vote => ['vote-brunch', 'vote-name-cat'].includes(vote._id)))

  // What the member did: enough votes for two pages, none of them today
  const others = [...recent, ...earlier].filter(
    vote => vote.authorId !== member.user._id && vote.createdAt < ago(4) && !vote.isAdvertisement,
  )
  // Choices simply rotate: index 4 on a vote with three options gives option 1. Ballots and
  // results are not touched. Sorting comes after the ids are given, so id numbers follow the order
  // of others, not the dates.
  member.activities.voteParticipations = others
    .slice(0, 24)
    .map((vote, index) => ({
      _id: `vote-participation-${index + 1}`,
      voteId: vote._id,
      selectedOptionIndexes: [index % vote.options.length],
      createdAt: new Date(Date.parse(vote.createdAt) + 5 * HOUR).toISOString(),
    }))
    .sort((one, other) => (one.createdAt < other.createdAt ? 1 : -1))
  member.activities.voteScraps = others.slice(2, 8).map(vote => ({ voteId: vote._id }))
}
