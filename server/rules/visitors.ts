import type { Member, World } from '../world'
import { takeWelcomeAnswers } from './welcomeAnswers'

/** Every device without push sends this one, so it names nobody. */
export const sharedPushToken = 'testFcmToken'

/** What was done on the device before the sign-up now belongs to the member. */
export const takeOverVisit = (world: World, member: Member, visitorVoteIds: string[], pushToken?: string) => {
  for (const id of visitorVoteIds) {
    const participation = world.visitorVotes.get(id)
    if (participation) member.activities.voteParticipations.push(participation)
    world.visitorVotes.delete(id)
  }
  if (!pushToken || pushToken === sharedPushToken) return
  for (const participation of world.visitorParticipations.get(pushToken) ?? []) {
    participation.userId = member.user._id
    member.activities.researchParticipations.push(participation)
    takeWelcomeAnswers(world, member, participation.researchId)
  }
  world.visitorParticipations.delete(pushToken)
}
