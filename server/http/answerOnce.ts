import type { MiddlewareHandler } from 'hono'
import { tokenOf } from './asking'
import { unreadable } from './input'

/** In milliseconds: the longest that the app waits for an answer, for a vote with pictures. */
const memory = 180_000

/**
 * When a connection breaks, browsers and phones send a call again by themselves, and the app never hears of it. The
 * number that both bear brings the second the answer of the first, so that nothing is done twice.
 */
export const answerOnce = (): MiddlewareHandler => {
  const answers = new Map<string, Promise<Response>>()

  return async (context, next) => {
    const number = context.req.header('Idempotency-Key')
    if (!number) return next()
    // A call that broke half-way was none. This reads a copy, since the routes read the call itself.
    await context.req.raw.clone().arrayBuffer().catch(unreadable)
    const call = `${tokenOf(context) ?? ''} ${number}`
    const earlier = answers.get(call)
    if (earlier) return (await earlier).clone()
    const answer = next().then(() => context.res.clone())
    answers.set(call, answer)
    // Where no route is, the answer is an error, which can't be given twice.
    answer.catch(() => answers.delete(call))
    await answer
    setTimeout(() => answers.delete(call), memory).unref()
  }
}
