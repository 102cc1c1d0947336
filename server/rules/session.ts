/*
 * Opens and ends sessions and puts together the reply to a login. A session is just an entry in
 * the world's token map that points to the member, so one member can hold several. The reply
 * shares the member's live objects, apart from the long lists, which are cut into copies.
 */
import { randomBytes } from 'node:crypto'
import type { CreditHistory, LoginResult } from '@/Model/user'
import { pageLength } from '../http/listPages'
import type { Member, World } from '../world'
import { timesBefore } from './ago'

/** A new token; the member's other sessions go on. */
export const openSession = (world: World, member: Member) => {
  const token = randomBytes(32).toString('hex')
  world.tokens.set(token, member)
  return token
}

export const endSessions = (world: World, member: Member) => {
  // A Map may lose entries while it is being walked through, so no copy is needed.
  for (const [token, holder] of world.tokens) if (holder === member) world.tokens.delete(token)
}

export const belongedPartnerInfosOf = (member: Member) =>
  member.organisations.map(organisation => organisation.partner)

/** What every login answers. Long lists come with their first page. */
export const loginResultOf = (world: World, member: Member, jwt: string): LoginResult => {
  // Set before the reply is built, which therefore already carries the new time.
  member.property.lastLoggedInAt = world.now().toISOString()
  const { creditHistories, notifications, uploadedResearches, uploadedVotes } = member.activities
  return {
    jwt,
    userInfo: {
      user: member.user,
      userNotice: member.notice,
      userNotificationSetting: member.notificationSetting,
      userProperty: member.property,
      userRelation: member.relation,
    },
    userActivities: {
      ...member.activities,
      creditHistories: newestCreditHistoriesOf(world, creditHistories),
      notifications: firstNotificationsOf(notifications),
      uploadedResearches: uploadedResearches.slice(0, pageLength),
      uploadedVotes: uploadedVotes.slice(0, pageLength),
    },
    belongedPartnerInfos: belongedPartnerInfosOf(member),
  }
}

const daysOfCredit = 38

/** Reaches back as far as the grid of a month does, so that the month's sum is whole. */
export const newestCreditHistoriesOf = (world: World, creditHistories: CreditHistory[]) => {
  const oldest = timesBefore(world.now())(daysOfCredit)
  // Counts on the newest entry being first, as book leaves them: everything from the first older
  // one on is cut off.
  const older = creditHistories.findIndex(({ createdAt }) => createdAt < oldest)
  // With no older entry, the whole list goes out. Otherwise at least a page does, even if only
  // three entries are recent, and more when the recent ones outnumber a page.
  return creditHistories.slice(0, older < 0 ? undefined : Math.max(older, pageLength))
}

export const firstNotificationsOf = ({ RESEARCH, VOTE, ETC }: Member['activities']['notifications']) => ({
  RESEARCH: RESEARCH.slice(0, pageLength),
  VOTE: VOTE.slice(0, pageLength),
  ETC: ETC.slice(0, pageLength),
})
