import type { Member, World } from '../world'

/** Tells the operators what somebody complains about. */
export const tellOperators = (world: World, member: Member | undefined, about: string, reason: string) => {
  world.reports.unshift({ about, by: member?.user.email ?? '방문자', reason, createdAt: world.stamp() })
}
