import { Hono } from 'hono'
import type { Research } from '@/Model/research'
import { memberAsking } from '../../http/asking'
import { idText, isoTime, listOf, oneOf, optional, readBody, readQuery, text } from '../../http/input'
import { pageBehind, pageLength } from '../../http/listPages'
import { refuse } from '../../http/refuse'
import { demandFirstTime } from '../../rules/participation'
import { findResearch, listOpenResearches } from '../../rules/projects'
import type { World } from '../../world'

const typeText = text({ max: 50 })

/** Lists of projects and single ones. Before the routes with an id, so that no word is taken for one. */
export const researchReadingRoutes = (world: World) => {
  const routes = new Hono()

  /** Open and finished ones in one order. */
  const pageOfType = (type: string, before?: string) => {
    const where = (research: Research) => research.type === type
    return [world.openResearches, world.finishedResearches]
      .flatMap(list => list.page({ before, length: pageLength, where }))
      .sort((one, other) => (one.pulledupAt < other.pulledupAt ? 1 : -1))
      .slice(0, pageLength)
  }

  routes.get('/researches', context => {
    const { type, pulledupAt } = readQuery(context, {
      type: optional(typeText),
      pulledupAt: optional(isoTime),
    })
    return context.json(type ? pageOfType(type, pulledupAt) : listOpenResearches(world))
  })

  routes.get('/researches/types', context => {
    const { type, pulledupAt } = readQuery(context, { type: typeText, pulledupAt: optional(isoTime) })
    return context.json(pageOfType(type, pulledupAt))
  })

  routes.get('/researches/finished', context => {
    const { pulledupAt } = readQuery(context, { pulledupAt: optional(isoTime) })
    listOpenResearches(world)
    return context.json(world.finishedResearches.page({ before: pulledupAt, length: pageLength }))
  })

  routes.get('/researches/uploaded', context => {
    const { researchDraft, uploadedResearches } = memberAsking(world, context).activities
    return context.json({ researchDraft, uploadedResearches: uploadedResearches.slice(0, pageLength) })
  })

  routes.get('/researches/uploaded/older', context => {
    const { uploadedResearches } = memberAsking(world, context).activities
    const { researchId } = readQuery(context, { researchId: idText })
    return context.json(pageBehind(researchId, uploadedResearches))
  })

  routes.post('/researches/mypage', async context => {
    const { researchIds } = await readBody(context, { researchIds: listOf(idText, { max: pageLength }) })
    const found = researchIds.flatMap(researchId => world.researches.get(researchId) ?? [])
    return context.json(found.filter(({ deleted, blocked }) => !deleted && !blocked))
  })

  routes.get('/researches/coupon', context => {
    const { code } = readQuery(context, { code: text({ max: 36 }) })
    return context.json(
      world.researchCoupons.get(code.toUpperCase()) ?? refuse('사용할 수 없는 쿠폰 코드예요'),
    )
  })

  const truth = optional(oneOf(['true', 'false']))
  routes.on('GET', ['/v1/researches/bill', '/researches/recent-bill'], context => {
    const member = memberAsking(world, context)
    const { researchId, confirmed, paid } = readQuery(context, {
      researchId: idText,
      confirmed: truth,
      paid: truth,
    })
    const isAuthor = world.researches.get(researchId)?.authorId === member.user._id
    const bill = (isAuthor ? (world.bills.get(researchId) ?? []) : []).find(
      each => (!confirmed || `${each.confirmed}` === confirmed) && (!paid || `${each.paid}` === paid),
    )
    return context.json({ bill: bill ?? null })
  })

  return routes
}

export const singleResearchRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/researches/:researchId', context =>
    context.json(findResearch(world, context.req.param('researchId'))),
  )

  routes.get('/researches/:researchId/participation-link', context => {
    const member = memberAsking(world, context)
    const research = findResearch(world, context.req.param('researchId'))
    demandFirstTime(member, research)
    const { _id: memberId, email } = member.user
    const secret = world.newId()
    world.participationLinks.set(secret, { memberId, researchId: research._id })
    const content = new URL(`/web-client/participate/${secret}`, context.req.url).href
    world.mails.unshift({ to: email, subject: `[톨바네] ${research.title}`, content, sentAt: world.stamp() })
    return context.json({ message: `${email} 주소로 참여 링크를 보냈어요. 컴퓨터에서 열어 주세요` })
  })

  return routes
}
