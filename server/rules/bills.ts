/** The bills of projects, newest first. Of those not paid yet only the newest counts: it is the one to confirm and to pay. */
import type { Research, ResearchBill } from '@/Model/research'
import type { World } from '../world'

export const billsOf = (world: World, research: Research) => world.bills.get(research._id) ?? []

export const wasPaidBefore = (world: World, research: Research) =>
  billsOf(world, research).some(({ paid }) => paid)

/** What isn't paid yet has to be confirmed anew before anybody can pay it. */
export const closeBills = (world: World, research: Research) => {
  for (const bill of billsOf(world, research)) if (!bill.paid) bill.confirmed = false
}

export const addBill = (world: World, research: Research, bill: ResearchBill) => {
  closeBills(world, research)
  world.bills.set(research._id, [bill, ...billsOf(world, research)])
}

/** The participants on whom an extension comes on top: those ordered so far, or else those who took part. */
const participantsBefore = (world: World, research: Research) => {
  const [newest] = billsOf(world, research)
  if (newest?.type === 'EXTEND' && !newest.paid && !research.paid) return newest.prevGoalParticipants
  const { goalParticipants, participantsNum, nonMemberParticipantsNum = 0, uploadMethod } = research
  // Nobody ordered the places of a project without rewards one by one.
  return goalParticipants === undefined || uploadMethod === 'ZERO_REWARD'
    ? participantsNum + nonMemberParticipantsNum
    : goalParticipants
}

/** The kind of the project's next bill, and the goal to which it leads: 0 for none. */
export const nextBillOf = (world: World, research: Research, goalParticipants: number) => {
  if (!wasPaidBefore(world, research)) {
    return { type: 'UPLOAD', prevGoalParticipants: 0, accGoalParticipants: goalParticipants }
  }
  const prevGoalParticipants = participantsBefore(world, research)
  return {
    type: 'EXTEND',
    prevGoalParticipants,
    // More time alone gives no goal to a project that has none.
    accGoalParticipants: goalParticipants
      ? prevGoalParticipants + goalParticipants
      : (research.goalParticipants ?? 0),
  }
}
