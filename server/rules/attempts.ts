/**
 * Who is in a project's form. Each of them holds a place until they have taken part or left, so that the last ones
 * don't go twice, and nobody answers for nothing.
 */
import { HOUR } from '@/Model/durations'
import type { Research } from '@/Model/research'
import type { Member, World } from '../world'
import { participantsOf } from './projects'

/** Who gives no sign of life for so long has left. */
const patience = HOUR / 6

/** A member's own, newest first. */
export const attemptsOf = (world: World, member: Member, researchId: string) =>
  world.researchTrials.get(researchId)?.get(member.user._id) ?? []

/** Milliseconds since the last one began. */
export const timeOfAttempt = (world: World, member: Member, researchId: string) => {
  const [attempt] = attemptsOf(world, member, researchId)
  return attempt ? Math.max(world.now().getTime() - Date.parse(attempt.createdAt), 0) : 0
}

/** Whether there is a place that nobody has taken and nobody else holds. Without a member: for a visitor. */
export const hasRoom = (world: World, research: Research, member?: Member) => {
  const { goalParticipants = Number.POSITIVE_INFINITY } = research
  const since = world.now().getTime() - patience
  const others = [...(world.researchTrials.get(research._id) ?? [])].filter(
    ([memberId, attempts]) =>
      memberId !== member?.user._id && attempts.some(({ heardAt = 0 }) => heardAt > since),
  )
  return participantsOf(research) + others.length < goalParticipants
}

/** For a member who may take part. Gives the earlier ones. */
export const beginAttempt = (world: World, member: Member, research: Research) => {
  const { _id: researchId, credit: reward } = research
  const earlier = attemptsOf(world, member, researchId)
  const heardAt = world.now().getTime()
  const attempt = { _id: world.newId(), researchId, createdAt: world.stamp(), reward, heardAt }
  const ofProject = world.researchTrials.get(researchId) ?? new Map()
  world.researchTrials.set(researchId, ofProject.set(member.user._id, [attempt, ...earlier].slice(0, 50)))
  return earlier
}

/** Newest first. A member with two phones may have several. */
const openAttemptsOf = (world: World, member: Member, researchId: string) =>
  attemptsOf(world, member, researchId).filter(({ heardAt }) => heardAt)

/** A sign of life. Who was away for too long gets a place again if one is free. */
export const goOnWithAttempt = (world: World, member: Member, researchId: string) => {
  const research = world.researches.get(researchId)
  if (!research || !hasRoom(world, research, member)) return
  for (const attempt of openAttemptsOf(world, member, researchId)) attempt.heardAt = world.now().getTime()
}

/** Nobody says which one: on another phone the member may still be in the form. */
export const endAttempt = (world: World, member: Member, researchId: string) => {
  const [attempt] = openAttemptsOf(world, member, researchId)
  if (attempt) attempt.heardAt = undefined
}

export const endAllAttempts = (world: World, member: Member, researchId: string) => {
  for (const attempt of openAttemptsOf(world, member, researchId)) attempt.heardAt = undefined
}
