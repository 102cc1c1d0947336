import { stackRoutes } from './routes/stackRoutes'
import { toStackComponent } from './screenEntry'

/** What the stack's navigator needs of each screen. */
export const stackScreens = Object.entries(stackRoutes).map(([name, entry]) => ({
  name,
  component: toStackComponent(entry),
  options: entry.options,
}))
