import { protectedStore } from '@/Device/protectedStore'
import { textStore } from '@/Device/textStore'
import type { ErroredParticipation, ResearchParticipation } from '@/Model/research'
import type { VoteParticipation } from '@/Model/vote'

/** Everything that the app keeps on the device under a name of its own. */
const appKeys = new Set([
  'JWT',
  'EMAIL',
  'RESEARCH_PARTICIPATIONS',
  'VOTE_PARTICIPATIONS',
  'ERRORED_RESEARCH_PARTICIPATIONS',
  'INSTALL_INFO',
  'COMPLETE_ONBOARDING',
  'SPLASH_TYPE',
  'VISITED',
  'SAW_ONBOARDING',
  'SAW_GUIDE',
  'RESIDENCE',
  'saw-welcome-screen',
  'saw-remind-permission-modal',
  'induce_vote_upload_modal_shown',
  'aw_ai_suggestion_tooltip',
])
/** The first is followed by a service day, the second names what the browser side of `Device` keeps. */
const appKeyPrefixes = ['saw-welcome-project-', 'device-']

/**
 * Events, notices and cautions are remembered under names that the server gives. One that is the app's own key would
 * read or overwrite it, the session token even: ignore what bears such a name.
 */
export const isServerNamedKeyFree = (name: string) =>
  !appKeys.has(name) && !appKeyPrefixes.some(prefix => name.startsWith(prefix))

const storeOf = (key: string) => (key === 'JWT' ? protectedStore : textStore)

const turns = new Map<string, Promise<unknown>>()

/** What touches one key runs one after the other, in the order in which it was started. */
const inTurn = <Result>(key: string, action: () => Promise<Result>): Promise<Result> => {
  const turn = (turns.get(key) ?? Promise.resolve()).then(action, action)
  turns.set(key, turn)
  return turn
}

const read = (key: string) => inTurn(key, () => storeOf(key).get(key))
const write = (key: string, text: string) => inTurn(key, () => storeOf(key).set(key, text))

const logFailure = (operation: string, key: string) => (error: unknown) => {
  console.log(`${operation} of key ${key} error: ${error}`)
  return null
}

/** None of these fails: a store that can't be read holds nothing, one that can't be written changes nothing. */
export const getStorage = (key: string) => read(key).catch(logFailure('getStroage', key))
export const getStringKeyStorage = (key: string) => read(key).catch(logFailure('getStringKeyStroage', key))
export const setStorage = (key: string, text: string) => write(key, text).catch(logFailure('setStroage', key))
export const setStringKeyStorage = (key: string, text: string) =>
  write(key, text).catch(logFailure('setStringKeyStroage', key))
export const removeStringKeyStorage = (key: string) =>
  inTurn(key, () => storeOf(key).remove(key)).catch(logFailure('removeStringKeyStroage', key))

const parseJson = (text: string | null) => {
  try {
    return JSON.parse(text ?? 'null')
  } catch {
    return null
  }
}

export const setJsonStorage = (key: string, value: unknown) =>
  write(key, JSON.stringify(value)).catch(() => null)
export const getJsonStorage = async <Value>(key: string): Promise<Value | null> =>
  parseJson(await read(key).catch(() => null))

interface StoredLists {
  /** What a visitor did on this device, newest first. */
  RESEARCH_PARTICIPATIONS: ResearchParticipation
  VOTE_PARTICIPATIONS: VoteParticipation
  /** The submissions of all members that wait to be sent again, oldest first. */
  ERRORED_RESEARCH_PARTICIPATIONS: ErroredParticipation
}
type ListKey = keyof StoredLists

const areTexts = (...values: unknown[]) => values.every(value => typeof value === 'string')

/** What has to be in an entry. A list can have been written by an older app, or by one that met a broken server. */
const fits: { [Key in ListKey]: (item: StoredLists[Key]) => boolean } = {
  RESEARCH_PARTICIPATIONS: ({ researchId, createdAt }) => areTexts(researchId, createdAt),
  VOTE_PARTICIPATIONS: ({ voteId, createdAt, selectedOptionIndexes }) =>
    areTexts(voteId, createdAt) && Array.isArray(selectedOptionIndexes),
  ERRORED_RESEARCH_PARTICIPATIONS: ({ userId, researchId, createdAt }) =>
    areTexts(userId, researchId, createdAt),
}

const parseList = <Key extends ListKey>(key: Key, text: string | null): StoredLists[Key][] => {
  const items = parseJson(text)
  return Array.isArray(items) ? items.filter(item => item && fits[key](item)) : []
}

/** Empty when the device keeps none. */
export const getStoredList = async <Key extends ListKey>(key: Key) =>
  parseList(key, await read(key).catch(() => null))

/** Changes a list that the device keeps, untouched by what else changes it meanwhile. */
export const changeStoredList = <Key extends ListKey>(
  key: Key,
  change: (items: StoredLists[Key][]) => StoredLists[Key][],
) =>
  inTurn(key, async () => {
    const store = storeOf(key)
    await store.set(key, JSON.stringify(change(parseList(key, await store.get(key)))))
  }).catch(() => null)
