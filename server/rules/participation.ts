/** Who may take part in a project, and what becomes of it. */
import type { Research, ResearchParticipation } from '@/Model/research'
import { refuse } from '../http/refuse'
import type { Member, World } from '../world'
import { attemptsOf, beginAttempt, endAllAttempts, hasRoom, timeOfAttempt } from './attempts'
import { book } from './ledger'
import { notify } from './notify'
import { hasEnded, isFull } from './projects'
import { meetsAdvancedConditions, meetsBasicConditions } from './qualification'
import { takeWelcomeAnswers } from './welcomeAnswers'

const isGone = ({ deleted, blocked }: Research) => deleted || blocked

const demandRoom = (world: World, research: Research, member?: Member) => {
  if (isFull(research)) refuse('참여자 모집이 완료된 프로젝트예요')
  if (!hasRoom(world, research, member))
    refuse('지금 참여 중인 분들로 자리가 모두 찼어요. 잠시 후 다시 확인해 주세요')
}

export const demandRecruiting = (world: World, research: Research, member?: Member) => {
  if (!research.confirmed || !research.paid) refuse('아직 시작하지 않은 프로젝트예요')
  if (hasEnded(research, world.now())) refuse('마감된 프로젝트예요')
  if (research.available === false) refuse(research.unavailableReason || '참여자 모집이 완료된 프로젝트예요')
  demandRoom(world, research, member)
}

const isWelcomeProject = (world: World, { _id }: Research) => {
  const { WELCOME_RESEARCH_IDS = [], SPECIAL_WELCOME_RESEARCH_ID } = world.constants.research ?? {}
  return [...WELCOME_RESEARCH_IDS, SPECIAL_WELCOME_RESEARCH_ID].includes(_id)
}

/** Everybody may answer the welcome projects: their answers are what the other projects ask for. */
export const demandQualified = (world: World, research: Research, member?: Member) => {
  if (isWelcomeProject(world, research)) return
  const isQualified =
    meetsBasicConditions(research, member, world.now()) &&
    meetsAdvancedConditions(research.advancedConditions, member)
  if (!isQualified) refuse('이 프로젝트의 참여 대상이 아니에요')
}

/** Why a participation that stayed idle for too long doesn't count. */
const idle = {
  modalTitle: '참여 시간이 지나 종료되었어요',
  modalContent: '오랫동안 활동이 없어 참여가 끝났어요. 다음에는 폼을 연 뒤 이어서 답해 주세요.',
}
const isIdleEnd = ({ invalidInfo }: ResearchParticipation) => invalidInfo === idle

/** The one that keeps the member from taking part again. */
const findParticipation = ({ activities }: Member, { _id }: Research) =>
  activities.researchParticipations.find(
    each => each.researchId === _id && !each.duplicatable && !isIdleEnd(each),
  )

export const demandFirstTime = (member: Member, research: Research) => {
  if (findParticipation(member, research)) refuse('이미 참여한 프로젝트예요')
  if (research.authorId === member.user._id) refuse('내가 등록한 프로젝트에는 참여할 수 없어요')
}

/** Begins an attempt: the member is paid for it, whatever becomes of the project meanwhile. Gives the earlier ones. */
export const letIn = (world: World, member: Member, research: Research) => {
  demandFirstTime(member, research)
  demandRecruiting(world, research, member)
  demandQualified(world, research, member)
  return beginAttempt(world, member, research)
}

export const recordParticipation = (
  world: World,
  research: Research,
  given: Pick<ResearchParticipation, 'userId' | 'consumedTime'> & Partial<ResearchParticipation>,
): ResearchParticipation => ({
  _id: world.newId(),
  researchId: research._id,
  createdAt: world.stamp(),
  ...(research.fatiguePoint && { fatiguePoint: research.fatiguePoint }),
  ...given,
})

/** It takes the place of one that ended idle: a submission may still come after that. */
const addParticipation = (world: World, member: Member, participation: ResearchParticipation) => {
  const { researchId } = participation
  const others = member.activities.researchParticipations.filter(
    each => each.researchId !== researchId || !isIdleEnd(each),
  )
  member.activities.researchParticipations = [participation, ...others]
  endAllAttempts(world, member, researchId)
}

export const countParticipant = (
  world: World,
  research: Research,
  counter: 'participantsNum' | 'nonMemberParticipantsNum',
) => {
  research[counter] += 1
  research.lastParticipatedAt = world.now().toISOString()
  const author = world.members.get(research.authorId)
  if (isFull(research) && author && !isGone(research)) {
    notify(world, author, {
      category: 'RESEARCH',
      title: '참여자 모집이 완료되었어요',
      content: research.title,
      researchId: research._id,
    })
  }
}

/** Pays for a form that took long enough. */
const payParticipant = (
  world: World,
  member: Member,
  research: Research,
  { consumedTime, reward = research.paid ? research.credit : 0 }: { consumedTime: number; reward?: number },
) => {
  if (reward <= 0 || consumedTime < (research.minConsumedTime ?? 0)) return
  book(world, member, {
    type: isGone(research) ? 'DELETED_RESEARCH_PARTICIPATE' : 'PARTICIPATE_RESEARCH',
    reason: research.displayingTitle || research.title,
    amount: reward,
  })
}

/** What a new member did as a visitor pays only in the welcome projects: every member is promised the sum of them all. */
export const takeOverParticipation = (world: World, member: Member, participation: ResearchParticipation) => {
  participation.userId = member.user._id
  member.activities.researchParticipations.push(participation)
  const research = world.researches.get(participation.researchId)
  if (research && isWelcomeProject(world, research)) payParticipant(world, member, research, participation)
  takeWelcomeAnswers(world, member, participation.researchId)
}

interface Submission {
  consumedTime: number
  /** When it was first sent, if this isn't the first time. */
  createdAt?: string
}

/** Books a form that was sent, once. */
export const takePart = (
  world: World,
  member: Member,
  research: Research,
  { consumedTime, createdAt }: Submission,
) => {
  const wasGone = isGone(research)
  // Without the project in it, the reply says that the project is gone.
  const replyWith = (participation: ResearchParticipation) => ({
    ...(!wasGone && { updatedResearch: research }),
    newResearchParticipations: [participation],
  })
  const earlier = findParticipation(member, research)
  if (earlier && createdAt) return replyWith(earlier)

  demandFirstTime(member, research)
  const [attempt] = attemptsOf(world, member, research._id)
  if (attempt || wasGone) demandRoom(world, research, member)
  else {
    demandRecruiting(world, research, member)
    demandQualified(world, research, member)
  }

  const time = world.stamp()
  const participation = recordParticipation(world, research, {
    userId: member.user._id,
    consumedTime,
    createdAt: createdAt && createdAt < time ? createdAt : time,
  })
  payParticipant(world, member, research, { consumedTime, reward: attempt?.reward })
  addParticipation(world, member, participation)
  countParticipant(world, research, 'participantsNum')
  if (!wasGone) takeWelcomeAnswers(world, member, research._id)
  return replyWith(participation)
}

/** The participation of somebody who stayed idle for too long: it came to nothing. */
export const endIdle = (world: World, research: Research, member?: Member) => {
  if (member) demandFirstTime(member, research)
  const participation = recordParticipation(world, research, {
    userId: member?.user._id ?? '',
    consumedTime: member ? timeOfAttempt(world, member, research._id) : 0,
    invalid: true,
    invalidInfo: idle,
  })
  if (member) addParticipation(world, member, participation)
  return participation
}
