import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import {
  type Check,
  flag,
  idText,
  listOf,
  optional,
  readBody,
  text,
  unreadable,
  wholeNumber,
} from '../../http/input'
import type { World } from '../../world'

const mostFields = 100

/** The page's own fields as they stand, finished or not. */
const unfinishedForm: Check<Record<string, unknown>> = value => {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return unreadable()
  const fields = Object.entries(value).filter(([, field]) => field !== null)
  if (fields.length > mostFields) return unreadable()
  return Object.fromEntries(
    fields.map(([name, field]) => {
      if (typeof field === 'number') return [name, wholeNumber()(field)]
      if (typeof field === 'boolean') return [name, flag(field)]
      if (Array.isArray(field)) return [name, listOf(text({ min: 0, max: 100 }))(field)]
      return [name, text({ min: 0, max: 5000 })(field)]
    }),
  )
}

/** What an author does before there is a project: an unfinished registration, and a question about its price. */
export const researchPreparingRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/researches/drafts', context =>
    context.json({ researchDraft: memberAsking(world, context).activities.researchDraft }),
  )

  /**
   * The new draft takes the place of the old one. What is registered already, though its author never heard of it, is
   * no draft any more. The draft doesn't keep its `registrationId`: whoever goes on with it registers another project.
   */
  routes.post('/researches/drafts', async context => {
    const { user, activities } = memberAsking(world, context)
    const { registrationId } = await readBody(context, { registrationId: optional(idText) })
    if (registrationId && world.registrations.has(`${user._id}/${registrationId}`)) {
      return context.json({ registered: true })
    }
    const researchDraft = await readBody(context, {
      title: optional(text({ max: 120 })),
      form: unfinishedForm,
    })
    activities.researchDraft = researchDraft
    return context.json({ researchDraft })
  })

  routes.delete('/researches/drafts', context => {
    delete memberAsking(world, context).activities.researchDraft
    return context.json(true)
  })

  routes.post('/researches/inquiries', async context => {
    const { user } = memberAsking(world, context)
    const inquiry = await readBody(context, {
      /** Of one that comes again, since its answer was lost. */
      inquiryId: optional(idText),
      /** Where the answer goes. */
      contact: text({ max: 200 }),
      organization: optional(text({ max: 100 })),
      goalParticipants: optional(wholeNumber({ max: 100_000 })),
      content: text({ max: 5000 }),
    })
    const { inquiryId } = inquiry
    const earlier =
      inquiryId && world.inquiries.find(each => each.inquiryId === inquiryId && each.by === user.email)
    if (earlier) Object.assign(earlier, inquiry)
    else world.inquiries.unshift({ ...inquiry, by: user.email, createdAt: world.stamp() })
    return context.json({})
  })

  return routes
}
