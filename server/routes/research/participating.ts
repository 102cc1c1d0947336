/*
 * Takes people through a project, from the press on the button to the submission. Members have
 * attempts, which the rules begin, continue and end, and submit through takePart. Visitors have
 * none: the attempt routes answer them without recording anything, and their submissions go
 * through a route of their own, which recognises them by push token and counts them apart from
 * members.
 */
import { Hono } from 'hono'
import { memberAsking, whoAsks } from '../../http/asking'
import { idText, isoTime, optional, readBody, text, wholeNumber } from '../../http/input'
import { refuse } from '../../http/refuse'
import { attemptsOf, endAttempt, goOnWithAttempt } from '../../rules/attempts'
import {
  countParticipant,
  demandQualified,
  demandRecruiting,
  endIdle,
  letIn,
  recordParticipation,
  takePart,
} from '../../rules/participation'
import { findResearch } from '../../rules/projects'
import { reportShutForm } from '../../rules/shutForms'
import { sharedPushToken } from '../../rules/visitors'
import type { World } from '../../world'

const one = { researchId: idText }

export const researchParticipatingRoutes = (world: World) => {
  const routes = new Hono()

  routes.post('/v1/researches/participate', async context => {
    const member = memberAsking(world, context)
    const { researchId, ...submission } = await readBody(context, {
      ...one,
      consumedTime: wholeNumber(),
      /** Of one that is sent again, since the platform didn't take it or its answer was lost. */
      createdAt: optional(isoTime),
    })
    // Read straight from the map, so what else findResearch may demand isn't asked of a
    // submission; takePart decides.
    const research = world.researches.get(researchId) ?? refuse('프로젝트를 찾을 수 없어요', 404)
    return context.json(takePart(world, member, research, submission))
  })

  /** Visitors aren't paid. */
  routes.post('/researches/participate/public', async context => {
    const { researchId, consumedTime, fcmToken } = await readBody(context, {
      ...one,
      consumedTime: wholeNumber(),
      fcmToken: text({ max: 500 }),
    })
    const research = findResearch(world, researchId)
    demandRecruiting(world, research)
    demandQualified(world, research)
    const ofDevice = world.visitorParticipations.get(fcmToken) ?? []
    // Has to come before the participation is recorded, or a repeated one would be kept and
    // counted.
    if (ofDevice.some(each => each.researchId === researchId)) refuse('이미 참여한 프로젝트예요')
    const participation = recordParticipation(world, research, { userId: '', fcmToken, consumedTime })
    // Many visitors can send the shared token. Remembered, it would make the first of them block
    // the others from the same project, so their participations are recorded and counted but not
    // kept by token.
    if (fcmToken !== sharedPushToken) {
      world.visitorParticipations.set(fcmToken, [participation, ...ofDevice])
    }
    countParticipant(world, research, 'nonMemberParticipantsNum')
    return context.json({ updatedResearch: research, newResearchNonMemberParticipation: participation })
  })

  // An attempt, from the press on the button to the submission

  routes.post('/researches/trial', async context => {
    const member = whoAsks(world, context)
    const research = findResearch(world, (await readBody(context, one)).researchId)
    // For a visitor only the recruiting check applies, and the list of attempts stays empty.
    if (member) return context.json({ userTrials: letIn(world, member, research) })
    demandRecruiting(world, research)
    return context.json({ userTrials: [] })
  })

  routes.on('PATCH', ['/researches/trial', '/researches/trial/show-modal'], async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, one)
    // A visitor has no attempt to go on with, so the request succeeds without effect; the body is
    // still checked first.
    if (member) goOnWithAttempt(world, member, researchId)
    return context.json({})
  })

  routes.patch('/researches/exit-trial', async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, one)
    if (member) endAttempt(world, member, researchId)
    return context.json({})
  })

  routes.post('/researches/exceed-max-time', async context => {
    const member = whoAsks(world, context)
    const research = findResearch(world, (await readBody(context, one)).researchId)
    // The member may be undefined here, so endIdle has to cope with visitors as well.
    return context.json({ newResearchParticipation: endIdle(world, research, member) })
  })

  /** Only someone who was let into the form can know that it is closed. */
  routes.patch('/researches/report/closed', async context => {
    const member = whoAsks(world, context)
    const { researchId } = await readBody(context, one)
    const research = findResearch(world, researchId)
    // A report from a visitor, or from a member without an attempt, is dropped without a refusal:
    // the answer is the project either way.
    if (member && attemptsOf(world, member, researchId).length > 0) reportShutForm(world, research)
    return context.json(research)
  })

  return routes
}
