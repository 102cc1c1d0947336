/*
 * Runs the injected script in the test's own window to see who gets the token, then feeds messages
 * to `followMessage` to see what each sets off. The script tests go through `runInPage`, which
 * puts a fake bridge on `window`, evaluates the script bound to one origin, and returns what was
 * posted and announced.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { onlyAt } from '@/Device/webAddress'
import { shownText } from '@/Store/testPlatform'
import { announceToken, givePage } from './pageScripts'
import { followMessage, formMessages, type ResearchPageMessages } from './researchPageMessages'

/**
 * Holds what could end a script or a string early: a closing tag, both quotes, a backslash, the
 * line separator U+2028 and a backtick.
 */
const token = `</script>"'\\\u2028\``
/**
 * The values go first, because the announcement reads them from `window`, at once if the document
 * has already loaded.
 */
const script = `${givePage({ JWT_TOKEN: token, IS_APP: true })}\n${announceToken}`

/** What a document knows and says once the script has run in it. */
const runInPage = (origin: string) => {
  const posted: string[] = []
  const announced = vi.fn()
  // Has to listen before the script runs, as the event may be fired during the `eval` itself.
  document.addEventListener('jwtReceived', event => announced((event as CustomEvent).detail), { once: true })
  Object.assign(window, { ReactNativeWebView: { postMessage: (text: string) => posted.push(text) } })
  // biome-ignore lint/security/noGlobalEval: as the web view does it
  window.eval(onlyAt(origin, script))
  return { posted, announced, page: window as { JWT_TOKEN?: string; IS_APP?: boolean } }
}

// All tests share one `window`: a token left there would spoil the check that a foreign page has
// none.
beforeEach(() => {
  for (const name of ['JWT_TOKEN', 'IS_APP', 'ReactNativeWebView']) Reflect.deleteProperty(window, name)
})

test('a page of another origin gets no token, and says nothing', () => {
  const { posted, announced, page } = runInPage('https://elsewhere.example')
  expect([posted, announced.mock.calls, page.JWT_TOKEN]).toEqual([[], [], undefined])
})

test('its own page gets the token unchanged, whatever it is made of', () => {
  const { posted, announced, page } = runInPage(window.location.origin)
  expect(page).toMatchObject({ JWT_TOKEN: token, IS_APP: true })
  expect(announced).toHaveBeenCalledWith({ jwt: token, isApp: true, platform: undefined })
  // `platform` is undefined here, and `JSON.stringify` drops such keys, so the message lacks what
  // the event still carries.
  expect(posted.map(text => JSON.parse(text))).toEqual([{ type: 'INIT_COMPLETE', jwt: token, isApp: true }])
  expect(script).not.toContain('</script>')
})

test.each([
  ['focus_keyboard_url', 'https://own.example', ['keyboard url']],
  ['focus_keyboard_', 'https://own.example', ['keyboard ']],
  ['draft_saved', 'https://own.example', ['draft']],
  ['draft_saved!', 'https://own.example', []],
  ['{"type":"INIT_COMPLETE"}', 'https://own.example', []],
  ['draft_saved', 'https://own.example:8080', []],
  ['draft_saved', 'http://own.example', []],
  ['draft_saved', '', []],
])('%s from %s leads to %o', (text, origin, done) => {
  const heard: string[] = []
  // `draft_saved` doesn't end in "_", so only the whole text matches it and `draft_saved!` does
  // nothing.
  const messages: ResearchPageMessages = { ...formMessages, draft_saved: () => heard.push('draft') }
  const servant = { raiseKeyboard: (kind: string) => heard.push(`keyboard ${kind}`) }
  followMessage({ text, origin }, { origin: 'https://own.example', messages, servant })
  expect(heard).toEqual(done)
})

// Only the first `toast_` is cut off; the second one and the spaces around it belong to the value.
test('a notice is shown exactly as the page wrote it', () => {
  const servant = { raiseKeyboard: () => {} }
  const screen = { origin: 'https://own.example', messages: formMessages, servant }
  followMessage({ text: 'toast_ toast_저장 ', origin: 'https://own.example' }, screen)
  expect(shownText()).toBe(' toast_저장 ')
})
