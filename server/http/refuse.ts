import { HTTPException } from 'hono/http-exception'

type Refusal = 400 | 401 | 403 | 404 | 413

/** Ends a request with a text for the member. Refuse first, change afterwards: a refusal leaves everything as it was. */
export function refuse(customMessage: string, status: Refusal = 400): never {
  const res = Response.json({ customMessage }, { status })
  throw new HTTPException(status, { message: customMessage, res })
}
