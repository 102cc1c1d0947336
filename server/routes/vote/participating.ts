/*
 * Takes ballots on votes and sells their results and statistics. A member's participation goes to
 * the front of voteParticipations, a visitor's into world.visitorVotes, and each has its own
 * tallies on the vote. A participation without options marks someone who only saw the result or an
 * advertisement. Nothing is awaited between the search for an earlier participation and the
 * writes, so two requests of one member can't both get through.
 */
import { Hono } from 'hono'
import type { Vote, VoteParticipation } from '@/Model/vote'
import { memberAsking } from '../../http/asking'
import { idText, listOf, readBody, text, wholeNumber } from '../../http/input'
import { refuse } from '../../http/refuse'
import { charges } from '../../rules/charges'
import { finishDay } from '../../rules/finishedDay'
import { book } from '../../rules/ledger'
import { ageGroupOf, meetsBasicConditions } from '../../rules/qualification'
import { sharedPushToken } from '../../rules/visitors'
import { demandOpen, findVote, payVoteOfDay } from '../../rules/votes'
import type { Member, World } from '../../world'

const fewestForStatistics = 16

const one = { voteId: idText }
/**
 * An upper limit for the indexes can't be known here; choose compares them with the vote's
 * options.
 */
const choice = listOf(wholeNumber(), { min: 1, max: 100 })

export const voteParticipatingRoutes = (world: World) => {
  const routes = new Hono()

  const choose = (vote: Vote, indexes: number[]) => {
    // Repeated indexes become one, so [1, 1] still passes where a single choice is allowed.
    const selected = [...new Set(indexes)]
    // Indexes start at 0: with three options, 2 is the last one and 3 is refused.
    if (selected.some(index => index >= vote.options.length)) refuse('없는 선택지예요')
    if (selected.length > 1 && !vote.allowMultiChoice) refuse('하나만 고를 수 있는 투표예요')
    return selected
  }

  const participationOf = ({ activities }: Member, voteId: string) =>
    activities.voteParticipations.find(participation => participation.voteId === voteId)

  // Returns a new list. [4, 0, 2] with options 0 and 2 selected becomes [5, 0, 3], so with several
  // choices the sum can exceed the number of participants.
  const count = (numbers: number[], selected: number[]) =>
    numbers.map((number, index) => (selected.includes(index) ? number + 1 : number))

  const record = (voteId: string, selectedOptionIndexes: number[]): VoteParticipation => ({
    _id: world.newId(),
    voteId,
    selectedOptionIndexes,
    createdAt: world.stamp(),
  })

  const castBallot = (member: Member, vote: Vote, selectedOptionIndexes: number[]) => {
    const { gender = 'UNDEFINED' } = member.property
    const ageGroup = ageGroupOf(member, world.now())
    const ballots = world.ballots.get(vote._id) ?? []
    // The ballot is kept even when the age group is missing; the key is then left out.
    ballots.push({ selectedOptionIndexes, gender, ...(ageGroup && { ageGroup }) })
    world.ballots.set(vote._id, ballots)
    vote.result = count(vote.result, selectedOptionIndexes)
    vote.participantsNum += 1
    // A ballot lacking either value has already been counted above but joins no group, so the
    // groups can add up to less than participantsNum.
    if (!ageGroup || gender === 'UNDEFINED') return
    const group = `${gender}-${ageGroup}`
    // The first ballot of a group starts it at 0 + 1, also when the vote has no statistics yet.
    vote.genderAgeStatistics = {
      ...vote.genderAgeStatistics,
      [group]: (vote.genderAgeStatistics?.[group] ?? 0) + 1,
    }
  }

  routes.post('/votes/participate', async context => {
    const member = memberAsking(world, context)
    const { voteId, selectedOptionIndexes } = await readBody(context, {
      ...one,
      selectedOptionIndexes: choice,
    })
    const updatedVote = findVote(world, voteId)
    // Also stops a member who paid to see the result: that left a participation, so they can no
    // longer vote.
    if (participationOf(member, voteId)) refuse('이미 참여한 투표예요')
    demandOpen(updatedVote, world.now())
    if (!meetsBasicConditions(updatedVote.conditions, member, world.now())) refuse('투표 대상이 아니에요')
    const selected = choose(updatedVote, selectedOptionIndexes)

    const newVoteParticipation = record(voteId, selected)
    castBallot(member, updatedVote, selected)
    const newCreditHistory = payVoteOfDay(world, member, newVoteParticipation)
    member.activities.voteParticipations.unshift(newVoteParticipation)
    // Called once the participation is in the member's list, because it gets nothing but the
    // member to look at.
    finishDay(world, member)
    return context.json({ updatedVote, newVoteParticipation, newCreditHistory })
  })

  routes.post('/votes/participate/public', async context => {
    const { voteId, selectedOptionIndexes, fcmToken } = await readBody(context, {
      ...one,
      selectedOptionIndexes: choice,
      fcmToken: text({ max: 500 }),
    })
    const updatedVote = findVote(world, voteId)
    // One entry for each pair of device and vote, so a device can still take part in other votes.
    const ofDevice = `${fcmToken}/${voteId}`
    if (world.devicesThatVoted.has(ofDevice)) refuse('이미 참여한 투표예요')
    demandOpen(updatedVote, world.now())
    if (!meetsBasicConditions(updatedVote.conditions, undefined, world.now())) refuse('투표 대상이 아니에요')
    const selected = choose(updatedVote, selectedOptionIndexes)
    const newVoteNonMemberParticipation = record(voteId, selected)
    // Visitors have their own tally. participantsNum stays as it is, so they count neither towards
    // the statistics threshold nor towards deletion.
    updatedVote.nonMemeberResult = count(updatedVote.nonMemeberResult, selected)
    updatedVote.nonMemberParticipantsNum += 1
    // The shared token isn't remembered: after the first visitor, everyone else sending it would
    // be refused for this vote.
    if (fcmToken !== sharedPushToken) world.devicesThatVoted.add(ofDevice)
    // Stored under its id, the kind of id a later sign-up can send in
    // voteNonMemberParticipationIds.
    world.visitorVotes.set(newVoteNonMemberParticipation._id, newVoteNonMemberParticipation)
    return context.json({ updatedVote, newVoteNonMemberParticipation })
  })

  /** Shows the result to a member who doesn't vote: the participation stays without an option. */
  routes.post('/votes/show-result', async context => {
    const member = memberAsking(world, context)
    const { voteId } = await readBody(context, one)
    const vote = findVote(world, voteId)
    if (participationOf(member, voteId)) refuse('이미 결과를 볼 수 있는 투표예요')
    // Paid first, so if book throws no participation is left that would open the result. The
    // vote's own numbers don't change.
    book(world, member, { type: 'INQUIRE_VOTE_STAT', reason: vote.title, amount: -charges.voteResult })
    const newVoteParticipation = record(voteId, [])
    member.activities.voteParticipations.unshift(newVoteParticipation)
    finishDay(world, member)
    return context.json({ newVoteParticipation })
  })

  routes.post('/votes/stat', async context => {
    const member = memberAsking(world, context)
    const { voteId } = await readBody(context, one)
    const vote = findVote(world, voteId)
    const newVoteStatTicket = { voteId }
    const { voteStatTickets } = member.activities
    // Whoever holds a ticket gets it again before the threshold and the payment, so asking twice
    // costs nothing.
    if (voteStatTickets.some(ticket => ticket.voteId === voteId)) return context.json({ newVoteStatTicket })
    // 15 participants are too few, 16 are enough.
    if (vote.participantsNum < fewestForStatistics) refuse('아직 통계를 볼 만큼 참여자가 모이지 않았어요')
    book(world, member, { type: 'INQUIRE_VOTE_STAT', reason: vote.title, amount: -charges.voteStatistics })
    voteStatTickets.unshift(newVoteStatTicket)
    return context.json({ newVoteStatTicket })
  })

  /** Comes with every page that the advertiser shows; the credit is paid once. */
  routes.post('/votes/advertisement/participate', async context => {
    const member = memberAsking(world, context)
    const { voteId } = await readBody(context, one)
    const vote = findVote(world, voteId)
    if (!vote.isAdvertisement) refuse('광고 투표가 아니에요')
    const earlier = participationOf(member, voteId)
    if (earlier) {
      // A copy with credit 0 tells the app that nothing was paid this time; the stored vote keeps
      // its credit.
      return context.json({ updatedVote: { ...vote, credit: 0 }, newVoteParticipation: earlier })
    }
    demandOpen(vote, world.now())
    // With a goal of 100, the member who finds 99 participants still gets in and the next is
    // refused. Without a goal, or with 0, there is no limit.
    if (vote.goalParticipants && vote.participantsNum >= vote.goalParticipants) {
      refuse('선착순 참여가 마감되었어요')
    }
    if (vote.credit) {
      book(world, member, { type: 'PARTICIPATE_EVENT', reason: vote.title, amount: vote.credit })
    }
    // The goal above is measured by this number. No option is counted and no ballot kept.
    vote.participantsNum += 1
    const newVoteParticipation = record(voteId, [])
    member.activities.voteParticipations.unshift(newVoteParticipation)
    finishDay(world, member)
    return context.json({ updatedVote: vote, newVoteParticipation })
  })

  return routes
}
