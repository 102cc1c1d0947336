/*
 * Puts a whole server together: it creates a world, fills it with the sample, and hands the same
 * world to each group of routes, which is how they share their state. Hono runs handlers in the
 * order they were added, so the order here decides which middleware a request passes. The app and
 * its world are returned together, so a caller can send requests and look at their effect.
 */
import { Hono } from 'hono'
import { bodyLimit } from 'hono/body-limit'
import { compress } from 'hono/compress'
import { cors } from 'hono/cors'
import { answerOnce } from './http/answerOnce'
import { answerError } from './http/errorPage'
import { sayWhereHereIs } from './http/here'
import { refuse } from './http/refuse'
import { makeTrouble } from './http/trouble'
import { advertiserRoutes } from './routes/advertisers'
import { authRoutes } from './routes/auth'
import { commerceRoutes } from './routes/commerce'
import { formRoutes } from './routes/forms'
import { framedPages } from './routes/framedPages'
import { operationRoutes } from './routes/operation'
import { operatorRoutes } from './routes/operator'
import { partnerPageRoutes } from './routes/partnerPages'
import { partnerRoutes } from './routes/partners'
import { paymentRoutes } from './routes/payments'
import { postalCodePageRoutes } from './routes/postalCodePage'
import { projectPageRoutes } from './routes/projectPages'
import { researchRoutes } from './routes/researches'
import { resourceRoutes } from './routes/resources'
import { shareRoutes } from './routes/share'
import { standInRoutes } from './routes/standIns'
import { startRoutes } from './routes/start'
import { storePageRoutes } from './routes/storePages'
import { userRoutes } from './routes/users'
import { videoRoutes } from './routes/video'
import { voteRoutes } from './routes/votes'
import { webSiteRoutes } from './routes/webSite'
import { addSampleLife } from './sample'
import { createWorld } from './world'

/**
 * 24 MiB, that is 25,165,824 bytes.
 */
const largestBody = 24 * 1024 * 1024

/** A platform of its own: what happens on one is unknown to every other. `world` is its state, to be read and steered. */
export const createPlatform = ({ now }: { now: () => Date }) => {
  const world = createWorld({ now })
  addSampleLife(world)

  // Without `strict`, an address with a slash at its end finds the same route as one without.
  const app = new Hono({ strict: false })
  // Stands before `cors()` on purpose: added after it, the operators' answers would bear headers
  // that let pages of other origins read them.
  app.route('/', operatorRoutes(world))

  app.use(compress(), cors())
  app.use(framedPages, sayWhereHereIs)
  app.use(bodyLimit({ maxSize: largestBody, onError: () => refuse('보내신 내용이 너무 커요', 413) }))
  for (const routes of [
    resourceRoutes,
    standInRoutes,
    videoRoutes,
    formRoutes,
    advertiserRoutes,
    partnerPageRoutes,
    storePageRoutes,
    postalCodePageRoutes,
    projectPageRoutes,
    webSiteRoutes,
  ]) {
    app.route('/', routes(world))
  }

  // Applies only to the routes added below; what the pages and resources above have answered
  // doesn't get here. `makeTrouble` comes first, so `answerOnce` sees only the calls that it lets
  // through.
  app.use(makeTrouble(world), answerOnce())
  const resources = [
    startRoutes,
    authRoutes,
    userRoutes,
    researchRoutes,
    voteRoutes,
    operationRoutes,
    partnerRoutes,
    paymentRoutes,
    commerceRoutes,
    shareRoutes,
  ]
  for (const routes of resources) app.route('/', routes(world))
  // Reached when no route has answered, so an unknown address gets a refusal in the usual form.
  app.notFound(() => refuse('찾을 수 없는 주소예요', 404))
  app.onError(answerError)
  return { app, world }
}

export type Platform = ReturnType<typeof createPlatform>
