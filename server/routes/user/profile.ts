/*
 * Keeps what a member has answered about themselves and which vote categories they like or would
 * rather not see. Answers pile up as a dated list, while the two category lists hold a value once.
 * The handlers change the member's own objects and send back what was added or the whole property.
 */
import { Hono } from 'hono'
import { memberAsking } from '../../http/asking'
import { idText, listOf, optional, readBody, record, text } from '../../http/input'
import type { World } from '../../world'

/** What the platform learns about a member's life and taste. */
export const profileRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/users/advanced-properties', context =>
    context.json({ advancedProperties: memberAsking(world, context).activities.advancedProperties }),
  )

  routes.post('/users/advanced-properties', async context => {
    const { activities } = memberAsking(world, context)
    const { properties } = await readBody(context, {
      researchId: optional(idText),
      // The key may be a question with a project's condition in its author's words.
      properties: listOf(record({ key: text({ max: 550 }), values: listOf(text({ max: 200 })) }), { min: 1 }),
    })
    // The time is set here, so the client has no say in it.
    const newAdvancedProperties = properties.map(each => ({ ...each, updatedAt: world.stamp() }))
    // New answers go in front in the order they were sent: a and b before an older c give a, b, c.
    // An earlier answer to the same key stays in the list, further back.
    activities.advancedProperties.unshift(...newAdvancedProperties)
    return context.json({ newAdvancedProperties })
  })

  routes.patch('/users/vote-category-preference', async context => {
    const { property } = memberAsking(world, context)
    const { category } = await readBody(context, { category: idText })
    // Taken out and added at the end, so the latest choice is last: choosing x from x, y, z gives
    // y, z, x. A member without a list yet starts with an empty one.
    const others = (property.voteCategoryPreference ?? []).filter(each => each !== category)
    property.voteCategoryPreference = [...others, category]
    return context.json({ updatedUserProperty: property })
  })

  routes.patch('/users/vote-deprioritized-category', async context => {
    const { property } = memberAsking(world, context)
    const { voteDeprioritizedCategory } = await readBody(context, {
      voteDeprioritizedCategory: text({ max: 200 }),
    })
    // The same move to the end, in a list of its own: a category put here isn't removed from the
    // preferred ones.
    const others = (property.voteDeprioritizedCategories ?? []).filter(
      each => each !== voteDeprioritizedCategory,
    )
    property.voteDeprioritizedCategories = [...others, voteDeprioritizedCategory]
    return context.json({ updatedUserProperty: property })
  })

  return routes
}
