/** For tests only: the app's stores on a platform of their own, over HTTP. */
import { Hono } from 'hono'
import { afterAll, afterEach, beforeAll, beforeEach } from 'vitest'
import { axiosLoginWithJWT } from '@/Api/auth'
import { client } from '@/Api/client'
import { now, setClock } from '@/Helper/clock'
import { cancelDailySleepNotifications } from '@/Helper/sleepReminders'
import { useToastStore } from '@/Helper/toast'
import { useUserStore } from '@/Store/Member/userStore'
import { listen } from '../../server/http/listen'
import { actions } from '../../server/operator/actions'
import { createPlatform, type Platform } from '../../server/platform'
import { openSession } from '../../server/rules/session'
import { resetGlobalStores } from './globalStore'

/** An app that has just been started: the device keeps what it kept. */
export const restartApp = () => {
  resetGlobalStores()
  useToastStore.setState({ toast: null })
}

/** The text of the toast that the member sees now. */
export const shownText = () => useToastStore.getState().toast?.text1

/** Time stands still in every test, on this evening, until the test moves it. */
const evening = new Date('2030-03-04T21:00:00').getTime()

const createGate = () => {
  let open = () => {}
  const opened = new Promise<void>(resolve => {
    open = resolve
  })
  return { open, opened }
}

const createSlowAnswer = (request: string) => ({
  request,
  isTaken: false,
  arrival: createGate(),
  delivery: createGate(),
})

const webPageInPlaceOf = ({ headers }: Response) => {
  const others = [...headers].filter(([name]) => !name.startsWith('content-'))
  return new Response('<html></html>', { headers: Object.fromEntries(others) })
}

/**
 * Gives every test of a file a new device and a new platform, both on the app's clock, and steers them:
 * `const platform = startPlatform()`.
 */
export const startPlatform = () => {
  let current: Platform
  let server: Awaited<ReturnType<typeof listen>>
  let requests: string[] = []
  let slowAnswers: ReturnType<typeof createSlowAnswer>[] = []
  const lostAnswers = new Set<string>()
  let openCalls = 0

  /** Stands in front of whichever platform the present test has. */
  const front = new Hono()
  front.options('*', context => current.app.fetch(context.req.raw, context.env))
  front.all('*', async context => {
    const request = `${context.req.method} ${context.req.path.slice(1)}`
    requests.push(request)
    const answer = await current.app.fetch(context.req.raw, context.env)
    if (lostAnswers.delete(request)) return webPageInPlaceOf(answer)
    const slow = slowAnswers.find(each => each.request === request && !each.isTaken)
    if (!slow) return answer
    slow.isTaken = true
    slow.arrival.open()
    await slow.delivery.opened
    return answer
  })

  const { send } = XMLHttpRequest.prototype
  XMLHttpRequest.prototype.send = function (content) {
    openCalls += 1
    this.addEventListener('loadend', () => {
      openCalls -= 1
    })
    send.call(this, content)
  }

  /** Until what the app started in passing has come to its end. */
  const calm = async () => {
    do await new Promise(resolve => setTimeout(resolve))
    while (openCalls > 0)
  }

  const startAnew = async () => {
    current = createPlatform({ now })
    requests = []
    await cancelDailySleepNotifications()
    localStorage.clear()
    window.tolvane = { feed: window.tolvane?.feed }
    restartApp()
  }

  beforeAll(async () => {
    server = await listen({ ...createPlatform({ now }), app: front })
    client.defaults.baseURL = server.url
  })
  beforeEach(async () => {
    setClock(() => evening)
    await startAnew()
  })
  afterEach(async () => {
    for (const { delivery } of slowAnswers) delivery.open()
    await calm()
    slowAnswers = []
    setClock()
  })
  afterAll(() => server.stop())

  const member = (name: string) => {
    const found = current.world.membersByEmail.get(`${name}@tolvane.example`)
    if (!found) throw new Error(`There is no sample member ${name}`)
    return found
  }

  return {
    /** The platform's state, to be read and steered. */
    get world() {
      return current.world
    },
    /** Takes another device to another platform in the middle of a test. */
    startAnew,
    calm,
    /** A sample member, by the name in front of the e-mail address. */
    member,

    /** Logs a sample member in, as the start does with the token that the device kept. */
    logIn: async (name: string) => {
      const result = await axiosLoginWithJWT(openSession(current.world, member(name)))
      if (!result) throw new Error(`${name} can't log in`)
      await useUserStore.getState().setLoggedInUserInfo(result)
    },

    /** Does what an operator does on the platform's own page. */
    operate: (action: string, fields: object = {}) => actions[action](current.world, fields),

    /** How often the app has sent a request such as "POST votes/participate". */
    countRequests: (request: string) => requests.filter(each => each === request).length,

    /** The next such request is answered at once, but its answer stays on the way until `deliver` lets it in. */
    slowDown: (request: string) => {
      const slow = createSlowAnswer(request)
      slowAnswers.push(slow)
      return { asked: slow.arrival.opened, deliver: slow.delivery.open }
    },

    /** The platform does what the next such request asks for, but its answer never arrives. */
    loseAnswer: (request: string) => lostAnswers.add(request),
  }
}
