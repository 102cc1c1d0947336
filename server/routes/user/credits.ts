/*
 * Handles the credit history, gifts to fellow students or colleagues, coupons and the reward for a
 * won challenge. Whatever moves credits goes through book, which also writes the reason a member
 * later reads in the history. The gift routes differ in who may receive: fellowStudent or
 * colleaguesOf decides that, and send then does the same work for both. Coupons and challenges are
 * marked as used before the booking, so the same one can't pay twice.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import {
  emailText,
  idText,
  isoTime,
  optional,
  readBody,
  readQuery,
  text,
  wholeNumber,
} from '../../http/input'
import { pageLength } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { book } from '../../rules/ledger'
import { findMemberByEmail } from '../../rules/members'
import { notify } from '../../rules/notify'
import { hasEnded } from '../../rules/projects'
import { newestCreditHistoriesOf } from '../../rules/session'
import { ownVote } from '../../rules/votes'
import type { Member, World } from '../../world'

const participantsToWinChallenge = 50
const challengeCredit = 300

/**
 * An application that is still in progress doesn't count. The student route in memberships.ts adds
 * the benefit with onProgress set, so applying alone doesn't open the gifts.
 */
const isStudent = (member: Member) =>
  member.activities.benefits.some(each => each.type === 'STUDENT-VERIFICATION' && !each.onProgress)

/** The credit history, gifts between members, and credits that are claimed. */
export const creditRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/users/credit-histories', context => {
    const { createdAt } = readQuery(context, { createdAt: optional(isoTime) })
    const { creditHistories } = memberAsking(world, context).activities
    if (!createdAt) return context.json({ creditHistories: newestCreditHistoriesOf(world, creditHistories) })
    // The client sends the createdAt of the last entry it has and gets the next page. The
    // comparison is strict, so that entry doesn't come twice, and ISO times in one format sort as
    // text. The slice takes from the front, so the history has to be kept newest first.
    const older = creditHistories.filter(each => each.createdAt < createdAt)
    return context.json({ creditHistories: older.slice(0, pageLength) })
  })

  // The giver's own missing verification is refused with 403. An unknown receiver, the giver
  // themselves, an unverified student and another university share one answer, so the giver
  // doesn't learn which it was.
  const fellowStudent = (member: Member, found: Member | undefined) => {
    if (!isStudent(member)) refuse('학생 인증을 마친 회원만 선물할 수 있어요', 403)
    if (!found || found === member || !isStudent(found) || found.university !== member.university) {
      refuse('같은 학교의 인증된 학생에게만 선물할 수 있어요')
    }
    return found
  }

  // A member may have joined several organisations. Those of the partner now set in user.partnerId
  // count, and the giver is taken out of the list.
  const colleaguesOf = (member: Member) =>
    member.organisations
      .filter(organisation => organisation.partner._id === member.user.partnerId)
      .flatMap(organisation => organisation.members)
      .filter(each => each !== member)

  // Callers settle who may receive before they call this. The giver's side is booked first: should
  // book refuse it, the receiver has been given nothing.
  const send = (giver: Member, receiver: Member, amount: number) => {
    book(world, giver, { type: 'ETC', reason: `${receiver.user.nickname}님에게 선물`, amount: -amount })
    book(world, receiver, { type: 'ETC', reason: `${giver.user.nickname}님의 선물`, amount })
    notify(world, receiver, {
      category: 'ETC',
      title: '크레딧 선물이 도착했어요',
      content: `${giver.user.nickname}님이 ${amount.toLocaleString()}크레딧을 보냈어요`,
      destination: { inAppLink: 'CREDIT' },
    })
  }
  // The minimum of 1 matters for more than tidiness: send books -amount for the giver, so a
  // negative amount would move credits the other way.
  const amountNumber = wholeNumber({ min: 1 })

  routes.get('/users/credit-receiver', context => {
    const member = memberAsking(world, context)
    const { email } = readQuery(context, { email: emailText })
    const receiver = fellowStudent(member, findMemberByEmail(world, email))
    return context.json({ receiverId: receiver.user._id, name: receiver.user.nickname })
  })

  routes.post('/users/send-credit-univ', async context => {
    const member = memberAsking(world, context)
    const { receiverId, amount } = await readBody(context, { receiverId: idText, amount: amountNumber })
    // The receiver is checked again here, because the id comes from the client and need not be one
    // that credit-receiver gave out.
    send(member, fellowStudent(member, world.members.get(receiverId)), amount)
    return context.json({})
  })

  routes.get('/users/partner', context => {
    const member = memberAsking(world, context)
    const { nickname = '' } = readQuery(context, { nickname: optional(text()) })
    const found = colleaguesOf(member).filter(each => each.user.nickname.includes(nickname))
    return context.json(found.map(({ user }) => ({ _id: user._id, nickname: user.nickname })))
  })

  routes.post('/users/send-credit', async context => {
    const member = memberAsking(world, context)
    // The key in this body is recieverId, while the student route reads receiverId. Clients send
    // them so, and both have to stay.
    const { recieverId, amount } = await readBody(context, { recieverId: idText, amount: amountNumber })
    const receiver = colleaguesOf(member).find(each => each.user._id === recieverId)
    send(member, receiver ?? refuse('같은 파트너의 회원에게만 보낼 수 있어요', 403), amount)
    return context.json({})
  })

  routes.post('/users/coupon', async context => {
    const member = memberAsking(world, context)
    const { couponCode } = await readBody(context, { couponCode: text({ max: 32 }) })
    // Typed codes are put in capitals, so "spring10" finds "SPRING10". The keys of world.coupons
    // have to be in capitals too.
    const coupon = world.coupons.get(couponCode.toUpperCase()) ?? refuse('등록할 수 없는 쿠폰 번호예요')
    // Use is remembered per member, so one code can serve many members, once each.
    if (member.usedCoupons.has(coupon.code)) refuse('이미 등록한 쿠폰이에요')
    member.usedCoupons.add(coupon.code)
    const newCreditHistory = book(world, member, {
      type: 'PARTICIPATE_EVENT',
      reason: '쿠폰 등록',
      subReason: coupon.name,
      amount: coupon.credit,
    })
    return context.json({ newCreditHistory })
  })

  routes.post('/users/claim-credit/challenge', async context => {
    const member = memberAsking(world, context)
    const { voteId } = await readBody(context, { voteId: idText })
    const vote = ownVote(world, member, voteId)
    // Voters with and without an account count together: 30 members and 20 others reach the 50.
    const isWon = vote.participantsNum + vote.nonMemberParticipantsNum >= participantsToWinChallenge
    if (!vote.challenge || !hasEnded(vote, world.now()) || !isWon) refuse('아직 챌린지에 성공하지 않았어요')
    // Claims are kept by vote and not by member, so a vote pays its reward one time.
    if (world.claimedChallenges.has(voteId)) refuse('이미 받은 보상이에요')
    world.claimedChallenges.add(voteId)
    vote.challengeResultChecked = true
    const { balance } = book(world, member, {
      type: 'VOTE_MILESTONE_REWARD',
      reason: '챌린지 투표 성공',
      subReason: vote.title,
      amount: challengeCredit,
    })
    return context.json({ balance })
  })

  return routes
}
