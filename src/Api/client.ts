import { makeCallNumber } from '@/Device/callNumber'
import { API_ENDPOINT } from '@/Model/settings'

let currentToken = () => ''

/** The store that keeps the session token says here how to ask for it. Every request asks anew. */
export const askForToken = (ask: () => string) => {
  currentToken = ask
}

/** For a call that brings a token of its own. */
export const bearer = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } })

/** The server has answered that it won't or can't. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`The server answered with ${status}`)
  }
}

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return text
  }
}

const readReply = ({ status, responseText }: XMLHttpRequest) => {
  const body = parse(responseText)
  if (status < 200 || status > 299) throw new Refusal(status, body)
  return body
}

export interface RequestSettings {
  headers?: Record<string, string>
  /** In milliseconds, until the whole answer is there. */
  timeout?: number
}

/** What came back, which may be anything. The words of `answer` look at it, and make the expected body of it. */
export interface Reply<Body> {
  unread: unknown
  expected?: Body
}

export type Call<Body> = Promise<Reply<Body>>

const defaults = { baseURL: API_ENDPOINT, timeout: 20_000 }

/** Phones have several kinds of `fetch`, and not each sends a picture by its address. */
const send = async <Body>(
  method: string,
  address: string,
  content?: object,
  settings: RequestSettings = {},
): Call<Body> => {
  const request = new XMLHttpRequest()
  const url = `${defaults.baseURL}/${address.replace(/^\//, '')}`
  request.open(method, url)
  request.timeout = settings.timeout ?? defaults.timeout
  const isJson = content && !(content instanceof FormData)
  const token = currentToken()
  // By it the platform knows a call that the browser or the phone sends again by itself.
  const number = method !== 'GET' && makeCallNumber(url)
  const headers = {
    ...(isJson && { 'Content-Type': 'application/json' }),
    ...(token && bearer(token).headers),
    ...(number && { 'Idempotency-Key': number }),
    ...settings.headers,
  }
  for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
  await new Promise((resolve, reject) => {
    request.onload = resolve
    request.onerror = request.ontimeout = request.onabort = () => reject(new Error('No answer'))
    request.send(isJson ? JSON.stringify(content) : content)
  })
  return { unread: readReply(request) }
}

/** Every request to the platform's server goes through here. */
export const client = {
  defaults,
  get: <Body>(address: string, settings?: RequestSettings) => send<Body>('GET', address, undefined, settings),
  post: <Body>(address: string, content?: object, settings?: RequestSettings) =>
    send<Body>('POST', address, content, settings),
  patch: <Body>(address: string, content?: object, settings?: RequestSettings) =>
    send<Body>('PATCH', address, content, settings),
  delete: <Body>(address: string, content?: object) => send<Body>('DELETE', address, content),
}

type Value = string | number | boolean | null

/** The query behind a path, "?" included; fields without a value are left out, and so is a query without fields. */
export const getUrlQueryString = (query: Record<string, Value | readonly Value[] | undefined> = {}) => {
  const pairs = Object.entries(query)
    .filter(([, value]) => value !== undefined)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`)
  return pairs.length > 0 ? `?${pairs.join('&')}` : ''
}

/** An address would climb over "." and "..", however they are encoded, so these arrive as the text "%2E". */
const toSegment = (value: string) =>
  encodeURIComponent(/^\.\.?$/.test(value) ? value.replaceAll('.', '%2E') : value)

/** Encodes the values that go into a path: path`researches/${researchId}`. */
export const path = (fixed: TemplateStringsArray, ...values: string[]) =>
  String.raw({ raw: fixed }, ...values.map(toSegment))
