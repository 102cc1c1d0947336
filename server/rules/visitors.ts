import { createHash } from 'node:crypto'
import type { Member, World } from '../world'
import { takeOverParticipation } from './participation'
import { serviceDayOf } from './serviceDay'
import { payVoteOfDay } from './votes'

/** Every device without push sends this one, so it names nobody. */
export const sharedPushToken = 'testFcmToken'

/** Who blocks one visitor goes on reading the others. Everybody sees this id, so it doesn't give the token away. */
export const visitorIdOf = (pushToken = sharedPushToken) =>
  pushToken === sharedPushToken
    ? 'visitor'
    : `visitor-${createHash('sha256').update(pushToken).digest('hex').slice(0, 24)}`

/** What was done on the device before the sign-up now belongs to the member. */
export const takeOverVisit = (world: World, member: Member, visitorVoteIds: string[], pushToken?: string) => {
  const { voteParticipations } = member.activities
  for (const id of visitorVoteIds) {
    const participation = world.visitorVotes.get(id)
    if (participation) voteParticipations.push(participation)
    world.visitorVotes.delete(id)
  }
  const today = world.today()
  const [firstOfDay] = voteParticipations
    .filter(({ createdAt }) => serviceDayOf(new Date(createdAt)) === today)
    .sort((one, other) => one.createdAt.localeCompare(other.createdAt))
  // The app has promised it to the visitor who voted.
  if (firstOfDay) payVoteOfDay(world, member, firstOfDay)

  if (!pushToken || pushToken === sharedPushToken) return
  for (const participation of world.visitorParticipations.get(pushToken) ?? []) {
    takeOverParticipation(world, member, participation)
  }
  world.visitorParticipations.delete(pushToken)
}
