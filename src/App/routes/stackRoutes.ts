import type { StackRoute } from '@/Navigation/routes'
import type { ScreenEntries } from '../screenEntry'
import { accountRoutes } from './account'
import { communityRoutes } from './community'
import { feedbackRoutes } from './feedback'
import { homeRoutes } from './home'
import { mypageRoutes } from './mypage'
import { operationRoutes } from './operation'
import { partnerRoutes } from './partner'
import { paymentRoutes } from './payment'
import { researchRoutes } from './research'
import { startRoutes } from './start'
import { storeRoutes } from './store'
import { tabsRoute } from './tabs'
import { termsRoutes } from './terms'
import { voteRoutes } from './vote'

/** Every screen of the stack, the first one first. */
export const stackRoutes: ScreenEntries<StackRoute> = {
  ...startRoutes,
  ...tabsRoute,
  ...homeRoutes,
  ...accountRoutes,
  ...researchRoutes,
  ...paymentRoutes,
  ...voteRoutes,
  ...communityRoutes,
  ...operationRoutes,
  ...storeRoutes,
  ...partnerRoutes,
  ...mypageRoutes,
  ...feedbackRoutes,
  ...termsRoutes,
}
