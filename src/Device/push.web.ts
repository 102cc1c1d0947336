/*
 * Plays the push service in a browser: the token, the messages and the opening one are asked of
 * `fromOutside`, and the topics are told to it after each change. Without a token from there, one
 * is drawn and kept in `textStore`.
 */
import type { Push } from './contract'
import { drawNumber } from './drawNumber'
import { answerFromOutside, onOutsideEvent, rememberForOutside } from './fromOutside'
import { textStore } from './textStore'

const TOKEN_KEY = 'device-push-token'
/**
 * Lives as long as the page, unlike the token, which is stored.
 */
const topics = new Set<string>()

/** Made once and kept: without a token nobody can log in, vote as a visitor or comment. */
const keptToken = async () => {
  const kept = await textStore.get(TOKEN_KEY)
  if (kept) return kept
  const made = `browser-${drawNumber()}`
  await textStore.set(TOKEN_KEY, made)
  return made
}

export const push: Push = {
  getToken: async () => {
    const told = answerFromOutside('pushToken')
    if (told === 'failure') throw new Error('This browser was told to have no push service')
    // Only null and undefined lead to the kept token.
    return told ?? keptToken()
  },
  setBackgroundHandler: () => {},
  onForeground: listener => onOutsideEvent('foregroundMessage', listener),
  onOpenedFromBackground: listener => onOutsideEvent('openedMessage', listener),
  getInitialMessage: async () => answerFromOutside('initialMessage') ?? null,
  subscribe: async topic => {
    topics.add(topic)
    rememberForOutside('topics', [...topics])
  },
  unsubscribe: async topic => {
    topics.delete(topic)
    rememberForOutside('topics', [...topics])
  },
}
