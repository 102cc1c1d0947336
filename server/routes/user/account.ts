/*
 * Answers requests about the member's own account: reading it, leaving, changing the nickname,
 * choosing the product to save for and merging several accounts of one person. The handlers find
 * the member through memberAsking and change the objects in the world directly. Where lookups by
 * nickname or person exist, they are changed along with the member. Checks come before changes,
 * because nothing here undoes a half-made one.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import { idText, nicknameText, optional, readBody, text } from '../../http/input'
import { refuse } from '../../http/refuse'
import { book } from '../../rules/ledger'
import { demandFreeNickname } from '../../rules/members'
import { notify } from '../../rules/notify'
import { findProduct } from '../../rules/purchases'
import { tellOperators } from '../../rules/reports'
import { belongedPartnerInfosOf, endSessions } from '../../rules/session'
import type { Member, World } from '../../world'

export const accountRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/users', context => {
    const member = memberAsking(world, context)
    return context.json({
      user: member.user,
      userProperty: member.property,
      belongedPartnerInfos: belongedPartnerInfosOf(member),
      benefits: member.activities.benefits,
    })
  })

  routes.delete('/users', async context => {
    const member = memberAsking(world, context)
    const { resignReason, appleAuthCode } = await readBody(context, {
      resignReason: text({ min: 0 }),
      appleAuthCode: optional(text()),
    })
    // The code is looked up among the Apple sign-ins and has to lead to this member's Apple id.
    // This stands before the removal, so a refused request leaves the account whole.
    if (appleAuthCode && world.outside.appleSignIns.get(appleAuthCode) !== member.appleUserId) {
      refuse('Apple 로그인을 다시 해 주세요')
    }
    world.removeMember(member)
    endSessions(world, member)
    tellOperators(world, member, '회원 탈퇴', resignReason)
    return context.json({})
  })

  routes.patch('/users/nickname', async context => {
    const member = memberAsking(world, context)
    const { nickname } = await readBody(context, { nickname: nicknameText })
    if (!member.user.nicknameChangable) refuse('닉네임을 더 바꿀 수 없어요')
    demandFreeNickname(world, nickname)
    // The lookup by nickname has to follow the member. The old entry is deleted while
    // user.nickname still holds the old name; after the assignment below its key would be lost.
    world.membersByNickname.delete(member.user.nickname)
    world.membersByNickname.set(nickname, member)
    member.user.nickname = nickname
    member.user.nicknameChangable = false
    return context.json({ updatedUser: member.user })
  })

  routes.patch('/users/motivation-product', async context => {
    const member = memberAsking(world, context)
    const { productId } = await readBody(context, { productId: idText })
    const product = findProduct(world, productId)
    // The member keeps a copy of these fields, so a later change of the product's name or credit
    // doesn't reach it. The defaults fill in an icon or a price list the product lacks.
    const { name, displayName, credit, imageUrls, iconImageUrl = '', prices = [], price } = product
    member.user.motivationProduct = {
      productId,
      name,
      displayName,
      credit,
      imageUrls,
      iconImageUrl,
      prices,
      price,
    }
    return context.json({ updatedUser: member.user })
  })

  routes.get('/users/product-user-property', context =>
    context.json({ phoneNumber: memberAsking(world, context).phoneNumber }),
  )

  routes.get('/users/multi-accounts', context => {
    const member = memberAsking(world, context)
    return context.json(accountsOf(member).map(account => account.user))
  })

  // A member who isn't listed under a person counts as their own single account, so callers get at
  // least one.
  const accountsOf = (member: Member) => world.membersByPerson.get(member.user.unique_key ?? '') ?? [member]

  /** One account goes on for the person: it takes over the credits and stays certified. */
  routes.patch('/users/choose-account/:accountId', context => {
    const accounts = accountsOf(memberAsking(world, context))
    const chosen =
      accounts.find(account => account.user._id === context.req.param('accountId')) ??
      refuse('연결된 계정이 아니에요', 403)
    // The filter makes a list of its own, so unlinking an account in the loop can't disturb the
    // walk through it.
    for (const account of accounts.filter(each => each !== chosen)) {
      // Read before the bookings, so both sides move the same number even when the first one
      // changes the balance. An account with 700 credits gets -700 and the chosen one +700.
      const { credit, email } = account.user
      if (credit > 0) {
        const movement = { type: 'ETC', reason: '계정 통합' }
        book(world, account, { ...movement, subReason: chosen.user.email, amount: -credit })
        book(world, chosen, { ...movement, subReason: email, amount: credit })
      }
      // Also done for accounts without credits: the chosen one alone stays linked to the person.
      world.setPerson(account, undefined)
    }
    notify(world, chosen, {
      category: 'ETC',
      title: '계정 통합이 완료되었어요',
      content: '다른 계정의 크레딧을 이 계정으로 옮겼어요',
      destination: { inAppLink: 'CREDIT' },
    })
    return context.json({})
  })

  return routes
}
