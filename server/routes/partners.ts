/*
 * Moves credits between members' own accounts and the shared accounts of their organisations, and
 * answers the lookups around them. Both movements find the organisation through `ownOrganisation`,
 * book the member's side with `book` and then the shared side with `bookShared`, with opposite
 * signs. The shared balance lives on `organisation.partner.credit` and its entries in
 * `creditHistories`, newest first; both are changed in place.
 */
import { Hono } from 'hono'
import { memberAsking } from '../http/asking'
import { idText, optional, readBody, readQuery, text, wholeNumber } from '../http/input'
import { pageBehind } from '../http/listPages'
import { refuse } from '../http/refuse'
import { book } from '../rules/ledger'
import { findProduct } from '../rules/purchases'
import type { Member, Organisation, World } from '../world'

/** Organisations with their shared credit accounts, and the store's products. */
export const partnerRoutes = (world: World) => {
  const routes = new Hono()

  // Looks only through the member's own organisations, so an unknown id and that of a foreign
  // organisation end in the same 403.
  const ownOrganisation = (member: Member, partnerId: string) =>
    member.organisations.find(({ partner }) => partner._id === partnerId) ??
    refuse('이 파트너의 회원만 볼 수 있어요', 403)

  routes.get('/partners', context => {
    const { code } = readQuery(context, { code: text({ max: 20 }) })
    // Only the query is put in capitals, so "ab12" finds "AB12", and stored codes have to be in
    // capitals to be found.
    const found = [...world.organisations.values()].filter(each => each.code === code.toUpperCase())
    return context.json(found.map(({ partner: { credit: _, ...shown } }) => shown))
  })

  routes.get('/partners/products', context => context.json([...world.products.values()]))
  routes.get('/partners/products/:productId', context =>
    context.json(findProduct(world, context.req.param('productId'))),
  )

  routes.get('/partners/creditHistories', context => {
    const member = memberAsking(world, context)
    const { partnerId, creditHistoryId } = readQuery(context, {
      partnerId: idText,
      creditHistoryId: optional(idText),
    })
    const { creditHistories } = ownOrganisation(member, partnerId)
    return context.json(pageBehind(creditHistoryId, creditHistories))
  })

  const movement = {
    partnerId: idText,
    credit: wholeNumber({ min: 1 }),
    // The app sets its length no limit.
    reason: optional(text({ min: 0, max: Number.POSITIVE_INFINITY })),
  }

  // `amount` is signed from the shared account's side: taking 30 from 100 passes -30 and records
  // `scale` 30, `isIncome` false and `balance` 70. Nothing is checked here, so callers must make
  // sure that the balance suffices.
  const bookShared = (organisation: Organisation, member: Member, amount: number, reason = '') => {
    const balance = (organisation.partner.credit ?? 0) + amount
    organisation.partner.credit = balance
    organisation.creditHistories.unshift({
      _id: world.newId(),
      createdAt: world.stamp(),
      reason,
      userEmail: member.user.email,
      isIncome: amount > 0,
      scale: Math.abs(amount),
      balance,
    })
  }

  routes.patch('/partners/deposit-credit', async context => {
    const member = memberAsking(world, context)
    const { partnerId, credit, reason } = await readBody(context, movement)
    const organisation = ownOrganisation(member, partnerId)
    const { name } = organisation.partner
    // The member's side comes first: if `book` throws, the shared balance is still untouched.
    book(world, member, { type: 'PARTNER_CREDIT_DEPOSIT', reason: name, subReason: reason, amount: -credit })
    bookShared(organisation, member, credit, reason)
    return context.json({})
  })

  routes.patch('/partners/withdraw-credit', async context => {
    const member = memberAsking(world, context)
    const { partnerId, credit, reason } = await readBody(context, movement)
    const organisation = ownOrganisation(member, partnerId)
    const { name, credit: shared = 0 } = organisation.partner
    // Taking out everything is allowed: 50 of 50 leaves 0. Nothing is awaited between this check
    // and the bookings, so no other request can change the balance in between.
    if (credit > shared) refuse('공용 통장의 크레딧이 부족해요')
    book(world, member, { type: 'PARTNER_CREDIT_WITHDRAW', reason: name, subReason: reason, amount: credit })
    bookShared(organisation, member, -credit, reason)
    return context.json({})
  })

  // Nothing in the app calls these yet; they only have to answer.
  const unused = [
    '/partners/follow/:partnerId',
    '/partners/unfollow/:partnerId',
    '/partners/post',
    '/partners/product',
  ]
  routes.on('PATCH', unused, context => {
    memberAsking(world, context)
    return context.json({})
  })

  // Has to stay behind `/partners/products` and `/partners/creditHistories`, or Hono would take
  // those words for a partner's id.
  routes.get('/partners/:partnerId', context => {
    const member = memberAsking(world, context)
    return context.json(ownOrganisation(member, context.req.param('partnerId')).partner)
  })

  return routes
}
