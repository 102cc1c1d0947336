/*
 * Lets a member apply as a student, join a partner organisation or join an association. The latter
 * two compare a typed code in capitals with the stored ones and refuse when none fits. What comes
 * of it is kept on the member, as benefits or as the current partner, and the credit gifts read it
 * from there.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import { oneOf, readBody, text } from '../../http/input'
import { refuse } from '../../http/refuse'
import { openSession } from '../../rules/session'
import type { World } from '../../world'

/** Students, partner organisations and associations. */
export const membershipRoutes = (world: World) => {
  const routes = new Hono()

  routes.patch('/users/student', context => {
    const { benefits } = memberAsking(world, context).activities
    // A second application changes nothing, whether the first is still in progress or done.
    if (!benefits.some(benefit => benefit.type === 'STUDENT-VERIFICATION')) {
      benefits.push({ type: 'STUDENT-VERIFICATION', onProgress: true })
    }
    return context.json({})
  })

  routes.patch('/users/partner', async context => {
    const member = memberAsking(world, context)
    const { code } = await readBody(context, { code: text({ max: 6 }), roll: oneOf(['NORMAL']) })
    const organisation =
      [...world.organisations.values()].find(each => each.code === code.toUpperCase()) ??
      refuse('파트너 코드를 확인해 주세요')
    // The link is held on both sides, and both are written together: gifts to colleagues go from
    // the member to the organisation and on to its members. Entering the code again adds no second
    // entry.
    if (!member.organisations.includes(organisation)) {
      member.organisations.push(organisation)
      organisation.members.push(member)
    }
    // The newest code decides the current partner. Earlier organisations stay in the member's
    // list.
    member.user.partnerId = organisation.partner._id
    member.user.partnerName = organisation.partner.name
    return context.json({ jwt: openSession(world, member), updatedUser: member.user })
  })

  routes.patch('/users/association', async context => {
    const member = memberAsking(world, context)
    const { code } = await readBody(context, { code: text({ min: 10, max: 40 }) })
    const association =
      [...world.associations.values()].find(each => each.code === code.toUpperCase()) ??
      refuse('가입 코드를 확인해 주세요')
    // Joining the same association again replaces its benefit, so the discount rate is the present
    // one and not doubled. Benefits of other kinds stay.
    member.activities.benefits = [
      ...member.activities.benefits.filter(benefit => benefit.associationId !== association._id),
      {
        type: 'ASSOCIATION',
        associationId: association._id,
        paymentResearchDiscountRate: association.researchDiscountRate,
      },
    ]
    return context.json({ association, updatedUser: member.user })
  })

  return routes
}
