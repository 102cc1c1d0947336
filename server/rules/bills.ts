/** The bills of projects, newest first. Of those not paid yet only the newest counts: it is the one to confirm and to pay. */
import { getCouponRate, type Research, type ResearchBill } from '@/Model/research'
import type { World } from '../world'
import { participantsOf } from './projects'

export const billsOf = (world: World, research: Research) => world.bills.get(research._id) ?? []

export const wasPaidBefore = (world: World, research: Research) =>
  billsOf(world, research).some(({ paid }) => paid)

/** Percent off the next bill for so many participants by this method. An extension takes no coupon. */
export const couponRateFor = (
  world: World,
  research: Research,
  project: Parameters<typeof getCouponRate>[1],
) => (wasPaidBefore(world, research) ? undefined : getCouponRate(research.appliedCoupon, project))

/** What isn't paid yet has to be confirmed anew before anybody can pay it. */
export const closeBills = (world: World, research: Research) => {
  for (const bill of billsOf(world, research)) if (!bill.paid) bill.confirmed = false
}

export const addBill = (world: World, research: Research, bill: ResearchBill) => {
  closeBills(world, research)
  world.bills.set(research._id, [bill, ...billsOf(world, research)])
}

/** The participants on whom an extension comes on top: those ordered so far, or else those who took part. */
const placesBefore = (research: Research) =>
  // Nobody ordered the places of a project without rewards one by one.
  research.goalParticipants === undefined || research.uploadMethod === 'ZERO_REWARD'
    ? participantsOf(research)
    : research.goalParticipants

/** What an extension starts from. While it waits for its inspection, an edit writes what is wished for into the project. */
const stateBefore = (world: World, research: Research) => {
  const [newest] = billsOf(world, research)
  return newest?.type === 'EXTEND' && !newest.paid && !research.paid
    ? { prevGoalParticipants: newest.prevGoalParticipants, prevDeadline: newest.prevDeadline }
    : { prevGoalParticipants: placesBefore(research), prevDeadline: research.deadline }
}

/**
 * From when on the next bill charges time, so that nobody pays for a day twice or gets one for nothing: the end of what
 * was paid, unless the project has ended before that, or nobody paid for its time.
 */
export const unpaidSince = (world: World, research: Research) => {
  const now = world.now().toISOString()
  const lastPaid = billsOf(world, research).find(({ paid }) => paid)
  const { prevDeadline = '' } = stateBefore(world, research)
  const hasTimeLeft = lastPaid && lastPaid.uploadMethod !== 'ZERO_REWARD' && !research.closed
  return hasTimeLeft && prevDeadline > now ? prevDeadline : now
}

/** The kind of the project's next bill, what it starts from, and the goal to which it leads: 0 for none. */
export const nextBillOf = (world: World, research: Research, goalParticipants: number) => {
  if (!wasPaidBefore(world, research)) {
    return { type: 'UPLOAD', prevGoalParticipants: 0, accGoalParticipants: goalParticipants }
  }
  const before = stateBefore(world, research)
  return {
    type: 'EXTEND',
    ...before,
    // More time alone gives no goal to a project that has none.
    accGoalParticipants: goalParticipants
      ? before.prevGoalParticipants + goalParticipants
      : (research.goalParticipants ?? 0),
  }
}
