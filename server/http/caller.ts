import { createPlatform } from '../platform'
import { openSession } from '../rules/session'

interface Call {
  /** The name in front of a sample member's e-mail address; left out for a visitor. */
  as?: string
  token?: string
  /** What the call has in common with those that a browser or a phone sends again. */
  number?: string
  body?: unknown
}

/** A platform of a test's own, and a way to call it as the app does. */
export const callPlatform = (now = () => new Date()) => {
  const { app, world } = createPlatform({ now })

  const member = (name: string) => {
    const found = world.membersByEmail.get(`${name}@tolvane.example`)
    if (!found) throw new Error(`There is no sample member ${name}`)
    return found
  }

  const call = async (request: string, { as, token, number, body }: Call = {}) => {
    const [method, path] = request.split(' ')
    const session = token ?? (as && openSession(world, member(as)))
    const response = await app.request(path, {
      method,
      headers: {
        'Content-Type': 'application/json',
        ...(session && { Authorization: `Bearer ${session}` }),
        ...(number && { 'Idempotency-Key': number }),
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    const text = await response.text()
    return { status: response.status, reply: text.startsWith('<') ? text : JSON.parse(text) }
  }

  return { app, world, member, call }
}
