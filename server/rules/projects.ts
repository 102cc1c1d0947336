/** Where a project stands, and the lists that follow from it. */
import type { UploadMethod } from '@/Model/enumerations'
import type { Research } from '@/Model/research'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'

export const findResearch = (world: World, researchId: string) => {
  const research = world.researches.get(researchId)
  if (!research || research.deleted || research.blocked) return refuse('삭제된 프로젝트예요', 404)
  return research
}

export const ownResearch = (world: World, author: Member, researchId: string) => {
  const research = findResearch(world, researchId)
  return research.authorId === author.user._id ? research : refuse('내가 등록한 프로젝트가 아니에요', 403)
}

const isListed = ({ confirmed, paid, deleted, hidden, blocked }: Research) =>
  confirmed && paid && !deleted && !hidden && !blocked

export const hasEnded = ({ closed, deadline }: Research, now: Date) =>
  closed || Boolean(deadline && deadline <= now.toISOString())

export const demandFuture = (world: World, deadline: string) => {
  if (deadline <= world.now().toISOString()) refuse('마감 기한은 지금보다 뒤여야 해요')
}

export const participantsOf = ({ participantsNum, nonMemberParticipantsNum = 0 }: Research) =>
  participantsNum + nonMemberParticipantsNum

export const isFull = (research: Research) =>
  research.goalParticipants !== undefined && participantsOf(research) >= research.goalParticipants

/** Without a goal such a project would pay whoever comes, though nobody has paid for them. */
export const demandGoal = (uploadMethod: UploadMethod, goalParticipants: number) => {
  const rewards = uploadMethod === 'PAYMENT' || uploadMethod === 'MANUAL_REWARD'
  if (rewards && goalParticipants === 0) refuse('필요한 데이터 수를 정해 주세요')
}

/** Changes a project and puts it into the list where it then belongs: the open ones, the finished ones, or none. */
export const changeResearch = (world: World, research: Research, change: Partial<Research>) => {
  world.openResearches.remove(research)
  world.finishedResearches.remove(research)
  Object.assign(research, change)
  if (isListed(research)) {
    const list = hasEnded(research, world.now()) ? world.finishedResearches : world.openResearches
    list.add(research)
  }
  return research
}

/** The open projects, after those whose time has come have gone to the finished ones. */
export const listOpenResearches = (world: World) => {
  const now = world.now()
  const listed = world.openResearches.page({ length: Number.POSITIVE_INFINITY })
  for (const research of listed) if (hasEnded(research, now)) changeResearch(world, research, {})
  return listed.filter(research => !hasEnded(research, now))
}

/** A paid project recruits from now on. */
export const startResearch = (world: World, research: Research, change: Partial<Research> = {}) => {
  const time = world.stamp()
  return changeResearch(world, research, {
    ...change,
    confirmed: true,
    onInspection: false,
    inspectionRequestable: false,
    paid: true,
    closed: false,
    startAt: research.startAt || time,
    pulledupAt: time,
  })
}
