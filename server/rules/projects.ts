/** Where a project stands, and the lists that follow from it. */
import { projectFormConstants } from '@/Model/constants/projectForm'
import type { UploadMethod } from '@/Model/enumerations'
import type { Research } from '@/Model/research'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'
import { notify } from './notify'

export const findResearch = (world: World, researchId: string) => {
  const research = world.researches.get(researchId)
  if (!research || research.deleted || research.blocked) return refuse('삭제된 프로젝트입니다', 404)
  return research
}

export const ownResearch = (world: World, author: Member, researchId: string) => {
  const research = findResearch(world, researchId)
  return research.authorId === author.user._id ? research : refuse('내가 등록한 프로젝트가 아니에요', 403)
}

const isListed = ({ confirmed, paid, deleted, hidden, blocked }: Research) =>
  confirmed && paid && !deleted && !hidden && !blocked

/** A project or a vote. */
export const hasEnded = ({ closed, deadline }: { closed: boolean; deadline?: string }, now: Date) =>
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

/** A data survey can be extended by every method, any other project only as one that is published. */
export const dataCollectionTypeOf = (type: string) =>
  projectFormConstants.nonPayableResearchTypes.includes(type) ? undefined : 'DATA_SURVEY'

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

export const isRecruiting = (world: World, research: Research) =>
  research.paid && !hasEnded(research, world.now()) && !isFull(research)

const tellWhoWaits = (world: World, { _id: researchId, title }: Research) => {
  for (const member of world.members.values()) {
    const { researchWaitings, researchParticipations } = member.activities
    const isOfProject = (activity: { researchId: string }) => activity.researchId === researchId
    if (!researchWaitings.some(isOfProject) || researchParticipations.some(isOfProject)) continue
    notify(world, member, {
      category: 'RESEARCH',
      title: '기다리던 프로젝트가 다시 참여자를 모집해요',
      content: title,
      researchId,
    })
  }
}

/** A paid project recruits from now on. */
export const startResearch = (world: World, research: Research, change: Partial<Research> = {}) => {
  const time = world.stamp()
  const wasRecruiting = isRecruiting(world, research)
  changeResearch(world, research, {
    ...change,
    confirmed: true,
    onInspection: false,
    inspectionRequestable: false,
    paid: true,
    closed: false,
    startAt: research.startAt || time,
    pulledupAt: time,
  })
  if (!wasRecruiting && isRecruiting(world, research)) {
    world.shutForms.delete(research._id)
    tellWhoWaits(world, research)
  }
  return research
}
