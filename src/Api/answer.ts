import { isRecord } from '@/Helper/isRecord'
import { showBlackToast, type Toast } from '@/Helper/toast'
import { type Call, Refusal } from './client'

let currentMember = () => ''

/** The store that knows who is logged in says here how to ask for the member's id, which a visitor doesn't have. */
export const askForMember = (ask: () => string) => {
  currentMember = ask
}

const serverErrorText =
  '서버 에러입니다. 잠시 후 다시 시도해 주세요.\n문제가 지속되는 경우, 고객센터를 통해 문의해 주세요'
const generalFailureText = '요청을 처리하지 못했습니다.\n잠시 후 다시 시도해 주세요'

/** Undefined when the server gave no answer. */
const statusOf = (error: unknown) => (error instanceof Refusal ? error.status : undefined)

/** What the server wants to tell the member. */
const textIn = (body: unknown, field: string) => {
  const text = isRecord(body) && body[field]
  return typeof text === 'string' ? text : undefined
}

/** The text with which the server explains a refusal, if it does. */
export const customMessageOf = (error: unknown) =>
  textIn(error instanceof Refusal && error.body, 'customMessage')

/** The same within a success. */
export const errorMessageOf = (body: unknown) => textIn(body, 'errorMessage')

/** Somebody else is logged in by now: neither the answer nor its failure is theirs. */
class AnotherMember extends Error {}

/** Tells later whether the same member is still there. */
const rememberCaller = () => {
  const caller = currentMember()
  return () => currentMember() === caller
}

/** Nobody knows whether the server took the request: it broke down or gave no answer. */
const isUnanswered = (error: unknown) => !(error instanceof AnotherMember) && (statusOf(error) ?? 500) >= 500

/** The session has ended or the server is busy: neither says anything of the request itself. */
const notNow = [401, 408, 429]

/** The server has looked at the request and won't do it. */
export const isTurnedDown = (error: unknown) =>
  error instanceof Refusal && error.status < 500 && !notNow.includes(error.status)

/** Tells the member that a call failed, in the server's own words where it has any. */
export const handleAxiosError = ({
  error,
  errorMessage,
  toastShowParams,
}: {
  error: unknown
  errorMessage?: string
  toastShowParams?: Partial<Toast>
}) => {
  if (error instanceof AnotherMember) return
  const isServerError = (statusOf(error) ?? 0) >= 500
  const text1 = isServerError ? serverErrorText : customMessageOf(error) || errorMessage || generalFailureText
  showBlackToast({ ...toastShowParams, text1 })
}

/** What an endpoint function gives when all goes well. */
export type ReplyOf<Endpoint extends (...args: never[]) => Promise<unknown>> = Exclude<
  Awaited<ReturnType<Endpoint>>,
  null | 'DELETED'
>

/**
 * The body that a call was made for. Only the words from `having` to `accepted` make one. An endpoint function that
 * gives it as it is shows no failure: its caller catches that.
 */
export type Answer<Body> = Promise<{ data: Body }>

/** The answer's body, or null without a word. */
export const quiet = <Body>(answer: Answer<Body>): Promise<Body | null> =>
  answer.then(
    ({ data }) => data,
    () => null,
  )

/** The answer's body, or null after a toast for who asked: the server's own text, else `errorMessage`, else a general one. */
export const reported = <Body>(answer: Answer<Body>, errorMessage?: string): Promise<Body | null> => {
  const isStillThere = rememberCaller()
  return answer.then(
    ({ data }) => data,
    error => {
      if (isStillThere()) handleAxiosError({ error, errorMessage })
      return null
    },
  )
}

/** What doesn't fit counts as no answer at all. */
const fitting = async <Body>(call: Call<Body>, fits: (body: unknown) => boolean): Answer<Body> => {
  const { unread } = await call
  if (!fits(unread)) throw new Error('The server answered with nonsense')
  return { data: unread as Body }
}

/** The names of a record's fields, those of lists with "[]" behind them, and "?" behind one that may be null. */
type FieldOf<Body> = {
  [Name in keyof Body & string]-?: NonNullable<Body[Name]> extends readonly unknown[]
    ? `${Name}[]`
    : null extends Body[Name]
      ? `${Name}?`
      : Name
}[keyof Body & string]

const hasField = (body: Record<string, unknown>, field: string) => {
  const value = body[field.replace(/\[]$|\?$/, '')]
  if (field.endsWith('?') && value === null) return true
  return value !== undefined && value !== null && Array.isArray(value) === field.endsWith('[]')
}

/** For a record without whose fields the caller can't go on: having(call, '_id', 'options[]'). */
export const having = <Body>(call: Call<Body>, ...fields: FieldOf<Body>[]) =>
  fitting(call, body => isRecord(body) && fields.every(field => hasField(body, field)))

/** For a record of which every field may be missing. */
export const sparse = <Body>(call: Call<Body>) => fitting(call, isRecord)

export const listed = <Item>(call: Call<Item[]>) => fitting(call, Array.isArray)

export const yesOrNo = (call: Call<boolean>) => fitting(call, body => typeof body === 'boolean')

const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body)

export const wording = (call: Call<string>) =>
  fitting(call, body => typeof body === 'string' && body.trim() !== '' && !isWebPage(body))

/** For what was only to be done: true takes the place of the body, which may be anything but a web page. */
export const accepted = async (call: Call<unknown>): Answer<true> => {
  await fitting(call, body => !isWebPage(body))
  return { data: true }
}

/** True or false without a word. */
export const quietCommand = async (call: Call<unknown>) => (await quiet(accepted(call))) ?? false

/** True, or false after a toast. */
export const reportedCommand = async (call: Call<unknown>, errorMessage?: string) =>
  (await reported(accepted(call), errorMessage)) ?? false

/** Sent in passing: nobody waits for it or hears of a failure. */
export const inPassing = (call: Call<unknown>) => {
  quiet(accepted(call))
}

/** For a member's own data: null without a word when another member is logged in by the time the answer comes. */
export const forMember = <Given>(call: Promise<Given>): Promise<Given> => {
  const isStillThere = rememberCaller()
  return call.finally(() => {
    if (!isStillThere()) throw new AnotherMember()
  })
}

/** Gives "DELETED" for what the server no longer knows. */
export const orDeleted = <Body>(answer: Answer<Body>): Answer<Body | 'DELETED'> =>
  answer.catch(error => {
    if (statusOf(error) === 404) return { data: 'DELETED' }
    throw error
  })

/** Gives "SERVER_ERROR" when the server broke down or didn't answer, so that the caller can send it again later. */
export const orServerError = <Body>(answer: Answer<Body>): Answer<Body | 'SERVER_ERROR'> =>
  answer.catch(error => {
    if (isUnanswered(error)) return { data: 'SERVER_ERROR' }
    throw error
  })

/** Gives "NOT_NOW", after the toast, when the session has ended or the server is busy: it can be sent again later, too. */
export const orNotNow = <Body>(answer: Answer<Body>): Answer<Body | 'NOT_NOW'> => {
  const isStillThere = rememberCaller()
  return answer.catch(error => {
    if (!notNow.includes(statusOf(error) ?? 0)) throw error
    if (isStillThere()) handleAxiosError({ error })
    return { data: 'NOT_NOW' }
  })
}

export interface TakenOnce<Body> {
  /** The server broke down or didn't answer: nobody knows whether it took the request. */
  onNoAnswer: () => void
  /** The server refuses, perhaps since it took an earlier one: what this finds takes the refusal's place. */
  onRefusal: () => Promise<Body | null>
}

/** For what the server takes once, while its answer can get lost. */
export const takenOnce = <Body>(
  answer: Answer<Body>,
  { onNoAnswer, onRefusal }: TakenOnce<Body>,
): Answer<Body> =>
  answer.catch(async error => {
    if (isUnanswered(error)) onNoAnswer()
    const data = isTurnedDown(error) && statusOf(error) !== 404 ? await onRefusal() : null
    if (data === null) throw error
    return { data }
  })

/**
 * For what may have been done though the call failed: before anybody hears of a failure, `find` looks for it, and is told
 * whether the server has answered at all. What it gives takes the failure's place; null lets the failure stand.
 */
export const unlessFound = <Body, Found>(
  answer: Answer<Body>,
  find: (isAnswered: boolean) => Promise<Found | null>,
): Answer<Body | { found: Found }> =>
  answer.catch(async error => {
    const found = error instanceof AnotherMember ? null : await find(!isUnanswered(error))
    if (found === null) throw error
    return { data: { found } }
  })
