import { Hono } from 'hono'
import type { InitialData } from '@/Model/operation'
import { isoTime, readQuery } from '../http/input'
import { pageLength } from '../http/listPages'
import { listOpenResearches } from '../rules/projects'
import { isListed } from '../rules/votes'
import type { World } from '../world'

/** A page of the home feed: the next votes, and the projects that were pulled up in the same stretch of time. */
const homeFeedOf = (world: World, before?: string) => {
  const votes = world.votesByPullup.page({ before, length: pageLength, where: isListed })
  const last = votes.at(-1)?.pulledupAt
  if (!last) return { votes, researches: [] }
  const isEnd = world.votesByPullup.page({ before: last, length: 1, where: isListed }).length === 0
  const researches = listOpenResearches(world).filter(
    ({ pulledupAt }) => (!before || pulledupAt < before) && (isEnd || pulledupAt >= last),
  )
  return { votes, researches }
}

export const startRoutes = (world: World) => {
  const routes = new Hono()

  routes.get('/constants', context => context.json(world.constants))

  routes.get('/v1/bootstrap', context => {
    const { WELCOME_RESEARCH_IDS = [], SPECIAL_WELCOME_RESEARCH_ID = '' } = world.constants.research ?? {}
    const homeFeed = homeFeedOf(world)
    const researches = listOpenResearches(world)
    const initialData: InitialData = {
      banners: world.banners,
      events: world.events,
      notices: world.notices,
      products: [...world.products.values()],
      pincruxAdvertisements: [...world.pincruxAdvertisements.values()],
      homeResearches: homeFeed.researches,
      researches,
      fixedResearches: world.fixedResearches.filter(research => researches.includes(research)),
      welcomeResearches: WELCOME_RESEARCH_IDS.flatMap(id => world.researches.get(id) ?? []),
      specialWelcomeResearch: world.researches.get(SPECIAL_WELCOME_RESEARCH_ID),
      homeVotes: homeFeed.votes,
      votes: world.votesByCreation.page({ length: pageLength, where: isListed }),
      trendingVote: world.trendingVote,
      hotVotes: world.hotVotes.page({ length: pageLength, where: isListed }),
      fixedVotes: world.fixedVotes.filter(isListed),
    }
    return context.json(initialData)
  })

  routes.get('/v1/home/older', context => {
    const { votePulledupAt } = readQuery(context, { votePulledupAt: isoTime })
    return context.json(homeFeedOf(world, votePulledupAt))
  })

  routes.get('/distribution', context => context.json({}))

  return routes
}
