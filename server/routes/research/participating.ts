import { Hono } from 'hono'
import type { Research, ResearchParticipation } from '@/Model/research'
import { memberAsking, whoAsks } from '../../http/asking'
import { idText, isoTime, optional, readBody, text, wholeNumber } from '../../http/input'
import { refuse } from '../../http/refuse'
import { book } from '../../rules/ledger'
import { notify } from '../../rules/notify'
import { changeResearch, findResearch, hasEnded, isFull } from '../../rules/projects'
import { meetsAdvancedConditions, meetsBasicConditions } from '../../rules/qualification'
import { sharedPushToken } from '../../rules/visitors'
import { takeWelcomeAnswers } from '../../rules/welcomeAnswers'
import type { Member, World } from '../../world'

const isGone = ({ deleted, blocked }: Research) => deleted || blocked

/** Why a participation that stayed idle for too long doesn't count. */
const idle = {
  modalTitle: '참여 시간이 지나 종료되었어요',
  modalContent: '오랫동안 활동이 없어 참여가 끝났어요. 다음에는 폼을 연 뒤 이어서 답해 주세요.',
}

export const researchParticipatingRoutes = (world: World) => {
  const routes = new Hono()

  const demandRoom = (research: Research) => {
    if (isFull(research)) refuse('참여자 모집이 완료된 프로젝트예요')
  }

  const demandRecruiting = (research: Research) => {
    if (!research.confirmed || !research.paid) refuse('아직 시작하지 않은 프로젝트예요')
    if (hasEnded(research, world.now())) refuse('마감된 프로젝트예요')
    if (research.available === false)
      refuse(research.unavailableReason || '참여자 모집이 완료된 프로젝트예요')
    demandRoom(research)
  }

  /** Everybody may answer the welcome projects: their answers are what the other projects ask for. */
  const demandQualified = (research: Research, member?: Member) => {
    const { WELCOME_RESEARCH_IDS = [], SPECIAL_WELCOME_RESEARCH_ID } = world.constants.research ?? {}
    if ([...WELCOME_RESEARCH_IDS, SPECIAL_WELCOME_RESEARCH_ID].includes(research._id)) return
    const isQualified =
      meetsBasicConditions(research, member, world.now()) &&
      meetsAdvancedConditions(research.advancedConditions, member)
    if (!isQualified) refuse('이 프로젝트의 참여 대상이 아니에요')
  }

  const isIdleEnd = ({ invalidInfo }: ResearchParticipation) => invalidInfo === idle

  const demandFirstTime = (member: Member, research: Research) => {
    const earlier = member.activities.researchParticipations.find(each => each.researchId === research._id)
    if (earlier && !earlier.duplicatable && !isIdleEnd(earlier)) refuse('이미 참여한 프로젝트예요')
    if (research.authorId === member.user._id) refuse('내가 등록한 프로젝트에는 참여할 수 없어요')
  }

  const recordParticipation = (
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
  const addParticipation = ({ activities }: Member, participation: ResearchParticipation) => {
    const others = activities.researchParticipations.filter(
      each => each.researchId !== participation.researchId || !isIdleEnd(each),
    )
    activities.researchParticipations = [participation, ...others]
  }

  const countParticipant = (research: Research, counter: 'participantsNum' | 'nonMemberParticipantsNum') => {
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

  routes.post('/v1/researches/participate', async context => {
    const member = memberAsking(world, context)
    const { researchId, consumedTime, createdAt } = await readBody(context, {
      researchId: idText,
      consumedTime: wholeNumber(),
      /** Of an attempt that the platform failed to take earlier. */
      createdAt: optional(isoTime),
    })
    const research = world.researches.get(researchId) ?? refuse('프로젝트를 찾을 수 없어요', 404)
    demandFirstTime(member, research)
    const wasGone = isGone(research)
    // Whoever was inside when it went is paid, as far as the author has paid for them.
    if (wasGone) demandRoom(research)
    else {
      demandRecruiting(research)
      demandQualified(research, member)
    }

    const time = world.stamp()
    const participation = recordParticipation(research, {
      userId: member.user._id,
      consumedTime,
      createdAt: createdAt && createdAt < time ? createdAt : time,
    })
    const isLongEnough = consumedTime >= (research.minConsumedTime ?? 0)
    if (research.credit > 0 && research.paid && isLongEnough) {
      book(world, member, {
        type: wasGone ? 'DELETED_RESEARCH_PARTICIPATE' : 'PARTICIPATE_RESEARCH',
        reason: research.displayingTitle || research.title,
        amount: research.credit,
      })
    }
    addParticipation(member, participation)
    countParticipant(research, 'participantsNum')
    // Without the project in it, the reply says that the project is gone.
    if (wasGone) return context.json({ newResearchParticipations: [participation] })
    takeWelcomeAnswers(world, member, researchId)
    return context.json({ updatedResearch: research, newResearchParticipations: [participation] })
  })

  routes.post('/researches/participate/public', async context => {
    const { researchId, consumedTime, fcmToken } = await readBody(context, {
      researchId: idText,
      consumedTime: wholeNumber(),
      fcmToken: text({ max: 500 }),
    })
    const research = findResearch(world, researchId)
    demandRecruiting(research)
    demandQualified(research)
    const ofDevice = world.visitorParticipations.get(fcmToken) ?? []
    if (ofDevice.some(each => each.researchId === researchId)) refuse('이미 참여한 프로젝트예요')
    const participation = recordParticipation(research, { userId: '', fcmToken, consumedTime })
    if (fcmToken !== sharedPushToken) {
      world.visitorParticipations.set(fcmToken, [participation, ...ofDevice])
    }
    countParticipant(research, 'nonMemberParticipantsNum')
    return context.json({ updatedResearch: research, newResearchNonMemberParticipation: participation })
  })

  // An attempt, from the press on the button to the submission

  const trialsOf = (member: Member, researchId: string) =>
    world.researchTrials.get(`${member.user._id}/${researchId}`) ?? []

  routes.post('/researches/trial', async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, { researchId: idText })
    demandRecruiting(findResearch(world, researchId))
    if (!member) return context.json({ userTrials: [] })
    const userTrials = trialsOf(member, researchId)
    const createdAt = world.stamp()
    const trial = { _id: world.newId(), researchId, createdAt, lastEngagedAt: createdAt }
    world.researchTrials.set(`${member.user._id}/${researchId}`, [trial, ...userTrials].slice(0, 50))
    return context.json({ userTrials })
  })

  routes.on(
    'PATCH',
    ['/researches/trial', '/researches/trial/show-modal', '/researches/exit-trial'],
    async context => {
      const member = whoAsks(world, context)
      const { researchId, lastEngagedAt } = await readBody(context, {
        researchId: idText,
        lastEngagedAt: optional(isoTime),
      })
      const trial = member && trialsOf(member, researchId)[0]
      if (trial && lastEngagedAt) trial.lastEngagedAt = lastEngagedAt
      return context.json({})
    },
  )

  routes.post('/researches/exceed-max-time', async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, { researchId: idText })
    const research = findResearch(world, researchId)
    if (member) demandFirstTime(member, research)
    const begun = member && trialsOf(member, researchId)[0]?.createdAt
    const newResearchParticipation = recordParticipation(research, {
      userId: member?.user._id ?? '',
      consumedTime: begun ? Math.max(world.now().getTime() - Date.parse(begun), 0) : 0,
      invalid: true,
      invalidInfo: idle,
    })
    if (member) addParticipation(member, newResearchParticipation)
    return context.json({ newResearchParticipation })
  })

  /** Only someone who was let into the form can know that it is closed. */
  routes.patch('/researches/report/closed', async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, { researchId: idText })
    const research = findResearch(world, researchId)
    if (!member || trialsOf(member, researchId).length === 0) return context.json(research)
    const author = world.members.get(research.authorId)
    if (author && !research.closed) {
      notify(world, author, {
        category: 'RESEARCH',
        title: '폼이 닫혀 있어 프로젝트를 마감했어요',
        content: research.title,
        researchId,
      })
    }
    return context.json(changeResearch(world, research, { closed: true }))
  })

  return routes
}
