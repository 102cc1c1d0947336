import { isRecord } from '@/Helper/isRecord'
import { hideBlackToast, showBlackToast, type Toast } from '@/Helper/toast'
import { type Call, Refusal } from './client'

let currentMember = () => ''

/** The store that knows who is logged in says here how to ask for the member's id, which a visitor doesn't have. */
export const askForMember = (ask: () => string) => {
  currentMember = ask
}

const serverErrorText =
  '서버 에러입니다. 잠시 후 다시 시도해 주세요.\n문제가 지속되는 경우, 고객센터를 통해 문의해 주세요'
const generalFailureText = '요청을 처리하지 못했습니다.\n잠시 후 다시 시도해 주세요'
const openResultText = '처리 결과를 확인하지 못했습니다.\n다시 시도하기 전에 반영되었는지 확인해 주세요'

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

/** Whoever asked has left or wants something else by now: neither the answer nor its failure is for who is there. */
class Unwanted extends Error {}

/** Tells later whether the same member is still there. */
const rememberCaller = () => {
  const caller = currentMember()
  return () => currentMember() === caller
}

/** It may have been done or not, and nobody could be asked. */
class OpenResult extends Error {}

export const tellOpenResult = () => showBlackToast({ text1: openResultText, visibilityTime: 5_000 })

/** Nobody knows whether the server took the request: it broke down, gave up waiting or gave no answer. */
const isUnanswered = (error: unknown) => {
  const status = statusOf(error) ?? 500
  return !(error instanceof Unwanted) && (status >= 500 || status === 408)
}

/** The session has ended or the server is busy: neither says anything of the request itself. */
const notNow = [401, 408, 429]

/** The server has looked at the request and won't do it. */
const isTurnedDown = (error: unknown) =>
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
  if (error instanceof Unwanted) return
  const tell = (text1: string) => showBlackToast({ ...toastShowParams, text1 })
  if (error instanceof OpenResult) return tellOpenResult()
  if ((statusOf(error) ?? 0) >= 500) return tell(serverErrorText)
  tell(customMessageOf(error) || errorMessage || generalFailureText)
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

/** The same, but false when the server has turned it down: null says that nobody knows. */
export const judged = async <Body>(answer: Answer<Body>, errorMessage?: string) =>
  (await reported(answer, errorMessage)) ??
  answer.then(
    () => null,
    error => (isTurnedDown(error) ? false : null),
  )

/** A field without a value may come as null, and is left out then. An item of a list stays. */
const withoutNulls = (value: unknown): unknown => {
  if (Array.isArray(value)) return value.map(withoutNulls)
  if (!isRecord(value)) return value
  const held = Object.entries(value).filter(([, each]) => each !== null)
  return Object.fromEntries(held.map(([name, each]) => [name, withoutNulls(each)]))
}

/** What doesn't fit counts as no answer at all. */
const fitting = async <Body>(
  call: Call<Body>,
  fits: (body: unknown) => boolean,
  read = (unread: unknown) => unread,
): Answer<Body> => {
  const body = read((await call).unread)
  if (!fits(body)) throw new Error('The server answered with nonsense')
  return { data: withoutNulls(body) as Body }
}

type Inner<Held> = Held extends object ? keyof Held & string : never

/**
 * The names of a record's fields, those of lists with "[]" behind them, and "?" behind one that may be null. A record in the
 * record is asked for with one of its own fields: "userInfo.user".
 */
type FieldOf<Body> = {
  [Name in keyof Body & string]-?: NonNullable<Body[Name]> extends readonly unknown[]
    ? `${Name}[]`
    : Name | `${Name}.${Inner<Body[Name]>}` | (undefined extends Body[Name] ? `${Name}?` : never)
}[keyof Body & string]

const hasField = (body: unknown, field: string): boolean => {
  if (!isRecord(body)) return false
  const [outer, inner] = field.split('.')
  if (inner) return hasField(body[outer], inner)
  const value = body[field.replace(/(\[]|\?)$/, '')]
  if (field.endsWith('?') && value === null) return true
  return value !== undefined && value !== null && Array.isArray(value) === field.includes('[]')
}

/** An empty list may come as null. */
const withLists = (fields: string[]) => (body: unknown) => {
  if (!isRecord(body)) return body
  const isList = (name: string) => fields.includes(`${name}[]`)
  return Object.fromEntries(
    Object.entries(body).map(([name, value]) => [name, isList(name) ? (value ?? []) : value]),
  )
}

/** For a record without whose fields the caller can't go on: having(call, '_id', 'options[]'). */
export const having = <Body>(call: Call<Body>, ...fields: FieldOf<Body>[]) =>
  fitting(call, body => fields.every(field => hasField(body, field)), withLists(fields))

/** For a record of which any one of these fields is enough. */
export const havingAny = <Body>(call: Call<Body>, ...fields: FieldOf<Body>[]) =>
  fitting(call, body => fields.some(field => hasField(body, field)), withLists(fields))

/** For a record, or the reason that stands in its place. */
export const havingOrError = <Body>(call: Call<Body>, ...fields: FieldOf<Body>[]) =>
  fitting(call, body => fields.every(field => hasField(body, field)) || Boolean(textIn(body, 'error')))

/** For a record of which every field may be missing. */
export const sparse = <Body>(call: Call<Body>) => fitting(call, isRecord)

const fillIn = (held: Record<string, unknown>, blanks: object): object => {
  const missing = Object.entries(blanks).flatMap(([name, blank]) => {
    const value = held[name]
    if (Array.isArray(blank)) return Array.isArray(value) ? [] : [[name, blank]]
    if (!isRecord(blank)) return []
    return [[name, isRecord(value) ? fillIn(value, blank) : blank]]
  })
  return { ...held, ...Object.fromEntries(missing) }
}

/** A list or record that the answer lacks, also further in, is taken from the blanks. Other fields stay missing. */
export const filled = async <Body extends object>(
  answer: Answer<Body>,
  getBlanks: (body: Body) => Partial<Body>,
): Answer<Body> => {
  const { data } = await answer
  return { data: fillIn(data as Record<string, unknown>, getBlanks(data)) as Body }
}

export const listed = <Item>(call: Call<Item[]>) => fitting(call, Array.isArray, body => body ?? [])

export const yesOrNo = (call: Call<boolean>) => fitting(call, body => typeof body === 'boolean')

const isWebPage = (body: unknown) => typeof body === 'string' && /^\s*</.test(body)

export const wording = (call: Call<string>) =>
  fitting(call, body => typeof body === 'string' && body.trim() !== '' && !isWebPage(body))

/** For what gives something back, whatever it is: an empty reply says that it wasn't done. */
export const notEmpty = (call: Call<unknown>) => fitting(call, body => Boolean(body) && !isWebPage(body))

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

/** Null without a word when nobody wants the answer any more by the time it comes. */
export const whileWanted = <Given>(call: Promise<Given>, isWanted: () => boolean): Promise<Given> =>
  call.finally(() => {
    if (!isWanted()) throw new Unwanted()
  })

/** For a member's own data: null without a word when another member is logged in by the time the answer comes. */
export const forMember = <Given>(call: Promise<Given>) => whileWanted(call, rememberCaller())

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

/**
 * Looks for what may have been done though the call failed. `wasRefused` tells whether the server has turned it down,
 * perhaps since it took an earlier try; else it gave no answer. Null: it isn't there.
 */
export type Find<Found> = (wasRefused: boolean) => Promise<Found | null | 'NOBODY_KNOWS'>

/**
 * For what may have been done though its answer got lost: before anybody hears of a failure, `find` looks for it. What it
 * gives takes the answer's place, null lets the failure stand, and "NOBODY_KNOWS" tells the member that the result is open.
 * When the session has ended or the server is busy nothing was done, and nobody looks. The last try's toast goes at once,
 * so that an old failure doesn't stand beside what comes of this one.
 */
export const unlessFound = <Body, Found>(answer: Answer<Body>, find: Find<Found>): Answer<Body | Found> => {
  hideBlackToast()
  return answer.catch(async error => {
    const wasRefused = isTurnedDown(error)
    if (!wasRefused && !isUnanswered(error)) throw error
    const found = await forMember(find(wasRefused))
    if (found === null) throw error
    if (found === 'NOBODY_KNOWS') throw new OpenResult()
    return { data: found }
  })
}

/** For `unlessFound`, where nothing can be looked up. */
export const nobodyKnows: Find<never> = async wasRefused => (wasRefused ? null : 'NOBODY_KNOWS')
