import type { World } from '../world'
import { sampleConstants } from './constants'
import { addSampleEvents } from './events'
import { addSampleMembers } from './members'
import { addSampleNotices } from './notices'
import { addSampleNotifications } from './notifications'
import { addSampleOrganisations } from './organisations'
import { addSampleProducts } from './products'
import { addSampleResearches } from './researches'
import { addSampleVotes } from './votes'

/** A country to arrive in: members and what they did, so that every screen has something to show. */
export const addSampleLife = (world: World) => {
  world.constants = sampleConstants(world.now())
  addSampleProducts(world)
  addSampleMembers(world)
  addSampleOrganisations(world)
  addSampleNotices(world)
  addSampleResearches(world)
  addSampleVotes(world)
  addSampleEvents(world)
  addSampleNotifications(world)
}
