/*
 * Serves what operators publish, such as notices, the lucky draw and the offerwall, and takes in
 * feedback. Paid actions check first and then write to the ledger through book, with nothing
 * awaited in between, so a doubled request finds the first one's result. An offerwall mission is
 * started here as BEGUN, turned into DONE by the advertiser's page and set to PAID here, in that
 * order. The ticket made at the start is what links the two sides.
 */
import { randomInt, randomUUID } from 'node:crypto'
import { Hono } from 'hono'
import type { PincruxAdvertisement } from '@/Model/operation'
import { memberAsking, whoAsks } from '../http/asking'
import { here } from '../http/here'
import { idText, optional, readBody, text } from '../http/input'
import { refuse } from '../http/refuse'
import { book } from '../rules/ledger'
import { tellOperators } from '../rules/reports'
import { serviceDayOf } from '../rules/serviceDay'
import type { PincruxMission, World } from '../world'
import { routineRoutes } from './routine'

/** What the operators publish, and how members take part in it. */
export const operationRoutes = (world: World) => {
  const routes = new Hono()
  // The routine routes are mounted at the root, so their paths share one space with those below.
  routes.route('/', routineRoutes(world))

  // These have no screen yet.
  for (const path of ['/operation/bootstrap', '/daily-emotions'])
    routes.get(path, context => context.json({}))

  routes.get('/operation/weekly-idol', context => context.json({ weeklyIdol: world.weeklyIdol ?? null }))

  routes.get('/notices/:noticeId', context => {
    const noticeId = context.req.param('noticeId')
    return context.json(
      world.notices.find(notice => notice._id === noticeId) ?? refuse('삭제된 공지예요', 404),
    )
  })

  routes.on('PATCH', ['/notices/view', '/banners/view'], async context => {
    await readBody(context, {})
    return context.json({})
  })
  routes.post('/events/conversion', async context => {
    await readBody(context, {})
    return context.json({})
  })

  // The lucky draw: once a day

  routes.get('/lucky-draws', context => {
    if (!world.luckyDraw) return refuse('진행 중인 뽑기가 없어요', 404)
    const { code, name, prizes } = world.luckyDraw
    // The credit is taken out of each prize, so the page shows what can be won without its amount.
    return context.json({ luckyDraw: { code, name, prizes: prizes.map(({ credit: _, ...prize }) => prize) } })
  })

  routes.post('/lucky-draws/participate', async context => {
    const member = memberAsking(world, context)
    const { code } = await readBody(context, { code: idText })
    const draw = world.luckyDraw
    if (draw?.code !== code) return refuse('진행 중인 뽑기가 아니에요')
    // There is no separate record of draws: the credit history is searched for an entry with this
    // draw's name on the current service day. The booking below must therefore keep writing
    // draw.name as its subReason, or the limit stops working.
    const hasDrawn = member.activities.creditHistories.some(
      each => each.subReason === draw.name && serviceDayOf(new Date(each.createdAt)) === world.today(),
    )
    if (hasDrawn) refuse('오늘은 이미 뽑았어요. 내일 다시 만나요')
    // The upper bound of randomInt is left out, so four prizes give an index from 0 to 3, each
    // equally likely. An empty list would make randomInt throw.
    const { credit, ...prize } = draw.prizes[randomInt(draw.prizes.length)]
    book(world, member, {
      type: 'PARTICIPATE_EVENT',
      reason: prize.name,
      subReason: draw.name,
      amount: credit,
    })
    return context.json({ prize })
  })

  // The offerwall

  const findAdvertisement = (appkey: string) =>
    [...world.pincruxAdvertisements.values()].find(each => each.appkey === appkey) ??
    refuse('종료된 프로젝트예요')

  // The list goes out without each advertisement's context; the route for a single one sends it
  // whole.
  const withoutContent = ({ context: _, ...shown }: PincruxAdvertisement) => shown

  routes.get('/pincrux', context =>
    context.json([...world.pincruxAdvertisements.values()].map(withoutContent)),
  )
  routes.get('/pincrux/:pincruxId', context =>
    context.json(
      world.pincruxAdvertisements.get(context.req.param('pincruxId')) ?? refuse('종료된 프로젝트예요', 404),
    ),
  )

  /** What keeps a member from being paid. */
  const obstacleTo = (appkey: string, mission?: PincruxMission) => {
    const code = world.pincruxObstacles.get(appkey)
    // Code '21' stops a member at any stage, even before a mission exists. Any other code waits
    // until the mission is DONE, so the member can still start and do the task and meets the
    // obstacle only when payment is due.
    return code === '21' || mission?.state === 'DONE' ? code : undefined
  }

  const device = { appkey: idText, adv_id: optional(text({ max: 200 })) }

  /** Leads to the advertiser's page, which knows by the ticket who has done what it asks. */
  routes.post('/pincrux/participate/check', async context => {
    const { user } = memberAsking(world, context)
    const { appkey } = await readBody(context, { ...device, pincruxId: idText })
    // Called only for its refusal when the advertisement has ended.
    findAdvertisement(appkey)
    const key = `${user._id}/${appkey}`
    // A mission already begun keeps its ticket, so an address handed out earlier goes on working.
    // A new one is stored only after the check below, so a member who is stopped leaves no mission
    // behind.
    const mission = world.pincruxMissions.get(key) ?? { ticket: randomUUID(), state: 'BEGUN' as const }
    // PAID is looked at first, so a paid member gets '11' here even where an obstacle is set.
    const code = mission.state === 'PAID' ? '11' : obstacleTo(appkey, mission)
    if (code) return context.json({ code })
    world.pincruxMissions.set(key, mission)
    const query = new URLSearchParams({ member: user._id, ticket: mission.ticket })
    return context.json({
      code: '00',
      custom_url: here(`/advertisers/missions/${encodeURIComponent(appkey)}?${query}`),
    })
  })

  routes.patch('/pincrux/participation/complete/check', async context => {
    const member = memberAsking(world, context)
    const { appkey } = await readBody(context, device)
    const { app_nm, credit } = findAdvertisement(appkey)
    const mission = world.pincruxMissions.get(`${member.user._id}/${appkey}`)
    const code = obstacleTo(appkey, mission)
    // An obstacle is reported before anything is paid, and the mission stays as it is. Once the
    // obstacle is lifted, a DONE mission can still be paid.
    if (code) return context.json({ code })
    // Not started or not finished: '00' with no payment, and the app may ask again later.
    if (!mission || mission.state === 'BEGUN') return context.json({ code: '00' })
    // The first call after DONE books the credit and sets PAID; later calls skip this and give the
    // same '11'. Booking comes first, so if it throws, the mission is still DONE and can be tried
    // again.
    if (mission.state === 'DONE') {
      book(world, member, { type: 'PARTICIPATE_RESEARCH', reason: app_nm, amount: credit })
      mission.state = 'PAID'
    }
    return context.json({ code: '11' })
  })

  // The event product: none is offered

  routes.get('/products/eventproduct', context => context.json({}))
  routes.post('/products/exchange/eventproduct', context => {
    memberAsking(world, context)
    return refuse('지금은 교환할 수 있는 이벤트 상품이 없어요')
  })

  // Feedback

  routes.get('/feedbacks', context => {
    const { user } = memberAsking(world, context)
    return context.json(world.feedbacks.filter(({ userId }) => userId === user._id))
  })

  routes.post('/feedbacks', async context => {
    // Feedback is taken without a member too, hence the optional access to the user below.
    const member = whoAsks(world, context)
    const {
      title,
      content,
      type = '',
      appVersion,
    } = await readBody(context, {
      title: text({ max: 200, asTyped: true }),
      content: text({ max: 5000, asTyped: true }),
      type: optional(text({ max: 50 })),
      appVersion: text({ max: 20 }),
    })
    const newFeedback = {
      _id: world.newId(),
      userId: member?.user._id ?? '',
      title,
      content,
      status: 'REVIEW' as const,
      createdAt: world.stamp(),
      createdAppVersion: appVersion,
      adminComment: '',
    }
    world.feedbacks.unshift(newFeedback)
    // The type is not kept with the feedback; it appears only in this message to the operators.
    tellOperators(world, member, `의견 ${type} ${title}`, content)
    return context.json({ newFeedback })
  })

  return routes
}
