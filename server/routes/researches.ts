import { Hono } from 'hono'
import type { World } from '../world'
import { researchAuthoringRoutes } from './research/authoring'
import { researchBillingRoutes } from './research/billing'
import { researchCommunityRoutes } from './research/community'
import { researchOnComputerRoutes } from './research/onComputer'
import { researchParticipatingRoutes } from './research/participating'
import { researchPreparingRoutes } from './research/preparing'
import { researchReadingRoutes, singleResearchRoutes } from './research/reading'

/** The routes that take an id as a word of their path come last: `/researches/finished` is no project. */
export const researchRoutes = (world: World) => {
  const routes = new Hono()
  const parts = [
    researchReadingRoutes,
    researchPreparingRoutes,
    researchParticipatingRoutes,
    researchOnComputerRoutes,
    researchCommunityRoutes,
    researchBillingRoutes,
    researchAuthoringRoutes,
    singleResearchRoutes,
  ]
  for (const part of parts) routes.route('/', part(world))
  return routes
}
