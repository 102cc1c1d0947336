/**
 * Checks at the door: a shape says what a request may hold, `readBody` and `readQuery` give exactly that or refuse.
 * `await readBody(context, { email: text({ max: 100 }), birthYear: optional(wholeNumber()) })`
 */
import type { Context } from 'hono'
import { refuse } from './refuse'

export type Check<Value> = (value: unknown) => Value
type Shape = Record<string, Check<unknown>>
type Optional<Fields> = { [Key in keyof Fields]: undefined extends Fields[Key] ? Key : never }[keyof Fields]
type Read<Checks extends Shape, Fields = { [Key in keyof Checks]: ReturnType<Checks[Key]> }> = Omit<
  Fields,
  Optional<Fields>
> &
  Partial<Pick<Fields, Optional<Fields>>>

/** Refuses a request that doesn't hold what it should. */
export const unreadable = () => refuse('보내신 내용을 확인해 주세요')

interface TextLimits {
  min?: number
  max?: number
  asTyped?: boolean
}

/** A text of `min` to `max` characters; blanks around it don't count as content, unless it is taken `asTyped`. */
export const text =
  ({ min = 1, max = 2000, asTyped = false }: TextLimits = {}): Check<string> =>
  value => {
    if (typeof value !== 'string' || (asTyped ? value : value.trim()).length < min) return unreadable()
    return value.length > max ? refuse(`${max.toLocaleString()}자 이하로 적어 주세요`) : value
  }

export const idText = text({ max: 100 })
export const emailText = text({ max: 200 })
/** The app sets its length no limit. */
export const nicknameText = text({ min: 0, max: Number.POSITIVE_INFINITY })
export const passwordText = text({ max: 120, asTyped: true })
/** What the app asks of a new password. */
export const newPasswordText = text({ min: 8, max: 120, asTyped: true })

/** As much as the app's field takes. */
export const commentText = text({ max: 3600 })

/** An address that the app may open: a page, never a script. */
export const webAddress: Check<string> = value => {
  const address = text()(value).trim()
  return /^https?:\/\/[^\s/]/i.test(address) && URL.canParse(address)
    ? address
    : refuse('http:// 또는 https://로 시작하는 주소를 적어 주세요')
}

export const wholeNumber =
  ({ min = 0, max = Number.MAX_SAFE_INTEGER }: { min?: number; max?: number } = {}): Check<number> =>
  value =>
    typeof value === 'number' && Number.isSafeInteger(value) && value >= min && value <= max
      ? value
      : unreadable()

export const flag: Check<boolean> = value => (typeof value === 'boolean' ? value : unreadable())

export const isoTime: Check<string> = value =>
  typeof value === 'string' && !Number.isNaN(Date.parse(value)) ? new Date(value).toISOString() : unreadable()

export const oneOf =
  <const Value extends string>(values: readonly Value[]): Check<Value> =>
  value =>
    values.find(each => each === value) ?? unreadable()

export const listOf =
  <Value>(check: Check<Value>, { min = 0, max = 100 } = {}): Check<Value[]> =>
  value =>
    Array.isArray(value) && value.length >= min && value.length <= max ? value.map(check) : unreadable()

/** Absent, null and a text without content all count as left out. */
export const optional =
  <Value>(check: Check<Value>): Check<Value | undefined> =>
  value =>
    value === undefined || value === null || value === '' ? undefined : check(value)

/** Fields that the shape doesn't name are dropped; those left out stay absent. */
export const record =
  <Checks extends Shape>(shape: Checks): Check<Read<Checks>> =>
  value => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) return unreadable()
    const given = new Map(Object.entries(value))
    const read = Object.entries(shape).map(([key, check]) => [key, check(given.get(key))])
    return Object.fromEntries(read.filter(([, each]) => each !== undefined))
  }

export const readBody = async <Checks extends Shape>(context: Context, shape: Checks) => {
  const body: unknown = await context.req.json().catch(unreadable)
  return record(shape)(body)
}

/** For the forms of the platform's own pages. */
export const readForm = async <Checks extends Shape>(context: Context, shape: Checks) => {
  const form = await context.req.parseBody().catch(unreadable)
  return record(shape)(form)
}

export const isForm = (context: Context) =>
  context.req.header('Content-Type')?.startsWith('application/x-www-form-urlencoded') ?? false

/** All values of a query or a form are texts; one that is a number passes `numeral`. */
export const readQuery = <Checks extends Shape>(context: Context, shape: Checks) =>
  record(shape)(context.req.query())

export const numeral =
  (check: Check<number>): Check<number> =>
  value =>
    check(typeof value === 'string' && value.trim() ? Number(value) : value)
