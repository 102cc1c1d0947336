/*
 * Lets a member take part in a project on another device, without signing in there. The secret in
 * the path stands for both the member and the project, so each handler resolves it first and then
 * hands over to the same rules that the app's own routes use. An attempt is begun, kept going, and
 * then either ended or submitted.
 */
import { type Context, Hono } from 'hono'
import { refuse } from '../../http/refuse'
import { attemptsOf, endAttempt, goOnWithAttempt, timeOfAttempt } from '../../rules/attempts'
import { letIn, takePart } from '../../rules/participation'
import { findResearch } from '../../rules/projects'
import type { World } from '../../world'

/** For the page behind a mailed link: its secret lets nobody do more than take part in that project, as that member. */
export const researchOnComputerRoutes = (world: World) => {
  const routes = new Hono()

  const readLink = (context: Context) => {
    const link = world.participationLinks.get(context.req.param('secret') ?? '')
    const member = world.members.get(link?.memberId ?? '')
    const research = world.researches.get(link?.researchId ?? '')
    // An unknown secret, a missing member and a missing project all get the same answer.
    return member && research ? { member, research } : refuse('사용할 수 없는 링크예요', 404)
  }

  routes.post('/researches/mailed/:secret/trial', context => {
    const { member, research } = readLink(context)
    letIn(world, member, findResearch(world, research._id))
    return context.json({})
  })

  routes.patch('/researches/mailed/:secret/trial', context => {
    const { member, research } = readLink(context)
    goOnWithAttempt(world, member, research._id)
    return context.json({})
  })

  routes.post('/researches/mailed/:secret/exit-trial', context => {
    const { member, research } = readLink(context)
    endAttempt(world, member, research._id)
    return context.json({})
  })

  /** However often it comes, since an answer may be lost. */
  routes.post('/researches/mailed/:secret/participate', context => {
    const { member, research } = readLink(context)
    // The time is that of the attempt as the server knows it; the page sends none.
    const { newResearchParticipations } = takePart(world, member, research, {
      consumedTime: timeOfAttempt(world, member, research._id),
      createdAt: world.now().toISOString(),
    })
    const [{ consumedTime }] = newResearchParticipations
    // Exactly the minimum is long enough: with a minimum of 3, 2 is too short and 3 isn't. Without
    // a minimum, 0 is used.
    return context.json({
      isTooShort: consumedTime < (research.minConsumedTime ?? 0),
      reward: attemptsOf(world, member, research._id)[0]?.reward ?? 0,
    })
  })

  return routes
}
