import { isRecord } from '@/Helper/isRecord'
import { showBlackToast, type Toast } from '@/Helper/toast'
import { type Call, Nonsense, Refusal } from './client'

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

/** Nobody knows whether the server took the request: it broke down or gave no answer. */
const isUnanswered = (error: unknown) => !(error instanceof AnotherMember) && (statusOf(error) ?? 500) >= 500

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

/** The reply's body, or null without a word. */
export const quiet = <Body>(call: Call<Body>): Promise<Body | null> =>
  call.then(
    reply => reply.data,
    () => null,
  )

/** The reply's body, or null after a toast: the server's own text, else `errorMessage`, else a general one. */
export const reported = <Body>(call: Call<Body>, errorMessage?: string): Promise<Body | null> =>
  call.then(
    reply => reply.data,
    error => {
      handleAxiosError({ error, errorMessage })
      return null
    },
  )

/** A record or a list is an answer by itself. The words below tell what else passes, or what has to be in it. */
const fitting = async <Body>(call: Call<Body>, fits: (body: unknown) => boolean) => {
  const data = await call.then(
    reply => reply.data,
    error => {
      if (error instanceof Nonsense) return error.body as Body
      throw error
    },
  )
  if (fits(data)) return { data }
  throw new Nonsense(data)
}

/** For a reply that nobody reads: true takes the place of its body, which may be anything. */
export const accepted = async (call: Call<unknown>) => {
  await fitting(call, () => true)
  return { data: true as const }
}

export const listed = <Item>(call: Call<Item[]>) => fitting(call, Array.isArray)

/** For a record without whose fields the caller can't go on. */
export const having = <Body>(call: Call<Body>, ...fields: (keyof Body & string)[]) =>
  fitting(call, body => isRecord(body) && fields.every(field => (body[field] ?? null) !== null))

/** For a record of which every field may be missing. */
export const sparse = <Body>(call: Call<Body>) => fitting(call, isRecord)

export const yesOrNo = (call: Call<boolean>) => fitting(call, body => typeof body === 'boolean')

/** Any text but an empty one or a web page. */
export const wording = (call: Call<string>) =>
  fitting(call, body => typeof body === 'string' && /^\s*[^<\s]/.test(body))

/** For a member's own data: null without a word when another member is logged in by the time the answer comes. */
export const forMember = <Body>(call: Call<Body>): Call<Body> => {
  const member = currentMember()
  return call.finally(() => {
    if (currentMember() !== member) throw new AnotherMember()
  })
}

/** True or false without a word. */
export const quietCommand = async (call: Call<unknown>) => (await quiet(accepted(call))) ?? false

/** True, or false after a toast. */
export const reportedCommand = async (call: Call<unknown>, errorMessage?: string) =>
  (await reported(accepted(call), errorMessage)) ?? false

/** Sent in passing: nobody waits for it or hears of a failure. */
export const inPassing = (call: Call<unknown>) => {
  quiet(call)
}

/** Marks the few calls whose failure reaches the caller, unshown: catch it, or show what follows from it. */
export type MayFail<Result> = Promise<Result>

/** Gives "DELETED" for what the server no longer knows. */
export const orDeleted = <Body>(call: Call<Body>): Call<Body | 'DELETED'> =>
  call.catch(error => {
    if (statusOf(error) === 404) return { data: 'DELETED' }
    throw error
  })

/** Gives "SERVER_ERROR" when the server broke down or didn't answer, so that the caller can send it again later. */
export const orServerError = <Body>(call: Call<Body>): Call<Body | 'SERVER_ERROR'> =>
  call.catch(error => {
    if (isUnanswered(error)) return { data: 'SERVER_ERROR' }
    throw error
  })

export interface TakenOnce<Body> {
  /** The server broke down or didn't answer: nobody knows whether it took the request. */
  onNoAnswer: () => void
  /** The server refuses, perhaps since it took an earlier one: what this finds takes the refusal's place. */
  onRefusal: () => Promise<Body | null>
}

/** For what the server takes once, while its answer can get lost. */
export const takenOnce = <Body>(call: Call<Body>, { onNoAnswer, onRefusal }: TakenOnce<Body>): Call<Body> =>
  call.catch(async error => {
    const status = statusOf(error) ?? 500
    if (isUnanswered(error)) onNoAnswer()
    const data = status >= 400 && status < 500 && status !== 404 ? await onRefusal() : null
    if (data === null) throw error
    return { data }
  })

/**
 * For what may have been done though the call failed: before anybody hears of a failure, `find` looks for it. What it
 * gives takes the failure's place; null lets the failure stand.
 */
export const unlessFound = <Body, Found>(
  call: Call<Body>,
  find: () => Promise<Found | null>,
): Call<Body | { found: Found }> =>
  call.catch(async error => {
    const found = error instanceof AnotherMember ? null : await find()
    if (found === null) throw error
    return { data: { found } }
  })
