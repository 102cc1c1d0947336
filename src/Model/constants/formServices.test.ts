/*
 * Runs the scripts meant for form pages inside a simulated page and checks which words they post
 * to the app. A test builds the page, runs a script, changes the document or the address and then
 * reads `posted()`. The tests share one `postMessage` mock and one document, so the hooks clear
 * the mock before each test and restore timers, body and address after it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { formServices, isFormServiceOf } from './formServices'
import { engagementScript, fortuneTellingScript, studentVerificationScript } from './pageScripts'

const postMessage = vi.fn<(text: string) => void>()

beforeEach(() => {
  postMessage.mockClear()
  Object.assign(window, { ReactNativeWebView: { postMessage } })
})
// Real timers have to come back because `posted` waits for a timeout, which would not fire by
// itself under fake ones. A finish page or address left behind could make the next script post too
// early.
afterEach(() => {
  vi.useRealTimers()
  document.body.innerHTML = ''
  history.replaceState(null, '', '/')
})

/** Runs a script as a web view does: as a script of the page. */
const run = (script = '') => new Function(script)()
/**
 * An unknown name gives undefined, which `run` turns into an empty script: the test then fails for
 * want of a message, not with an exception.
 */
const scriptOf = (name: string) => formServices.find(({ formName }) => formName === name)?.injectedJS

/** What the page's changes made the script post, each word once. */
const posted = async () => {
  // Mutation observers report in microtasks, which run before this timeout, so their posts are in
  // by the time the calls are read.
  await new Promise(resolve => setTimeout(resolve))
  // The mock isn't cleared here: a later reading in the same test also holds the earlier words.
  return [...new Set(postMessage.mock.calls.map(([text]) => text))]
}

test.each([
  ['https://docs.google.com/forms/d/e/abc/viewform', '구글폼'],
  ['https://tally.so/r/abc', '탈리폼'],
  ['https://team.typeform.com/to/abc', '타입폼'],
  ['https://docs.google.com.example.com/forms', undefined],
  ['https://naver.media/abc', undefined],
  ['http://forms.gle/abc', undefined],
  ['https://tally.so/pricing', undefined],
])('%s is a form of %s', (address, name) => {
  expect(formServices.find(isFormServiceOf(address))?.formName).toBe(name)
})

test('no prefix ends inside a host name, so that no look-alike passes', () => {
  for (const prefix of formServices.flatMap(({ baseURLs = [] }) => baseURLs)) {
    expect(prefix).toMatch(/^https:\/\/[^/]+\//)
  }
})

test.each([
  [
    '구글폼',
    '<div></div><div jscontroller="a"></div>',
    '<div></div><div jscontroller="a"><form></form></div>',
  ],
  ['모아폼', '<p class="ExitLayout"></p>', '<p></p>'],
  ['서베이몽키', '<form id="signup_form"></form>', '<form></form>'],
])(
  '%s: a page that loads as the thank-you page tells so, one with questions stays silent',
  async (name, thanks, questions) => {
    // The body is filled before the script runs, so the script has to judge the page as it finds
    // it, without waiting for a change.
    document.body.innerHTML = questions
    run(scriptOf(name))
    expect(await posted()).toEqual([])
    document.body.innerHTML = thanks
    run(scriptOf(name))
    expect(await posted()).toEqual(['formSubmitted'])
  },
)

test.each([
  ['한국사회과학데이터센터', '/survey/trainingSurveyFinish.do?id=1'],
  ['나우앤서베이', '/survey/finsh/1'],
])('%s: the address of the last page tells that the answers were sent', async (name, path) => {
  run(scriptOf(name))
  expect(await posted()).toEqual([])
  // `replaceState` changes the address without loading a page, so the script is run again as it
  // would be on a new one.
  history.replaceState(null, '', path)
  run(scriptOf(name))
  expect(await posted()).toEqual(['formSubmitted'])
})

/**
 * A form at step `value` of 3: 1 is a question on the way, 3 the end.
 */
const progress = (value: number) => `<form><progress value="${value}" max="3"></progress></form>`

test.each([
  ['네이버폼', '<div id="nsv_root">', '<p class="nsv_survey_complete_title"></p>', 'formSubmitted'],
  [
    '네이버폼',
    '<div id="nsv_root">',
    '<p class="nsv_survey_complete_description">설문이 종료되었습니다.</p>',
    'formClosed',
  ],
  ['탈리폼', '<section>', '<p>감사합니다</p>', 'formSubmitted'],
  ['탈리폼', '<section>', progress(3), 'formSubmitted'],
  [
    '피드백',
    '<div id="root">',
    '<i class="css-102b8zc"></i><i class="css-htgt86" style="height: 0px"></i>',
    'formSubmitted',
  ],
  ['피드백', '<div id="root">', '<i class="css-b5mb54"></i>', 'formClosed'],
  ['포켓서베이', '<div id="root">', '<p class="endMessage_x1"></p>', 'formSubmitted'],
  ['퀄트릭스', '<div id="SurveyEngineBody">', '<p id="EndOfSurvey"></p>', 'formSubmitted'],
  [
    '메이즈',
    '<div id="__next">',
    '<p class="ThankyouBlock__StyledSignUpForm-sc__sc-1juroyp-0"></p>',
    'formSubmitted',
  ],
  ['서베이머신', '<div id="any">', '<center></center>', 'formSubmitted'],
])('%s: in %s, the next question is silent and %s posts "%s"', async (name, tag, end, message) => {
  document.body.innerHTML = tag
  // The parser closes the open tag. The script starts while this element is empty, and only its
  // content is replaced afterwards, so whatever the script watches stays in the document.
  const page = document.body.firstElementChild!
  run(scriptOf(name))
  page.innerHTML = progress(1)
  expect(await posted()).toEqual([])
  page.innerHTML = end
  expect(await posted()).toEqual([message])
})

test('타입폼: answers count as sent once the pressed submit button is gone, not when the press was refused', async () => {
  document.body.innerHTML = '<div id="root"></div>'
  const root = document.getElementById('root')!
  const lastQuestion = '<button id="back"></button><button data-qa="submit-button deep"><i></i></button>'
  run(scriptOf('타입폼'))

  root.innerHTML = lastQuestion
  root.querySelector('i')?.click()
  // The button is still there beside the error text, so this press was refused. The button
  // disappears only after a press on "back", which must not count as sending.
  root.append('답변을 입력해주세요')
  root.querySelector<HTMLElement>('#back')?.click()
  root.innerHTML = '<p>이전 질문</p>'
  expect(await posted()).toEqual([])

  root.innerHTML = lastQuestion
  // Only the wait matters here: it gives the script a turn to notice the new button before the
  // press.
  await posted()
  root.querySelector('i')?.click()
  root.innerHTML = '<p>감사합니다</p>'
  expect(await posted()).toEqual(['formSubmitted'])
})

test.each([
  ['student', studentVerificationScript],
  ['fortune teller', fortuneTellingScript],
])('the %s form counts as sent once it has left its section', async (_, script) => {
  document.body.innerHTML = '<section><form></form></section>'
  const form = document.querySelector('form')!
  run(script)
  // A change within the form stays silent; only its removal from the section counts.
  form.innerHTML = '<input />'
  expect(await posted()).toEqual([])
  form.remove()
  expect(await posted()).toEqual(['formSubmitted'])
})

test('somebody busy in the page is reported once, 300 ms after the last touch', () => {
  // Fake timers come first, so that the script's own timer is a fake one too.
  vi.useFakeTimers()
  run(engagementScript)
  for (const action of ['click', 'keydown', 'scroll', 'touchstart']) {
    document.body.dispatchEvent(new Event(action))
    // One millisecond short of the limit: each action has to restart the wait, or a word would be
    // posted during these 4 × 299 = 1,196 ms.
    vi.advanceTimersByTime(299)
  }
  expect(postMessage).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(postMessage.mock.calls).toEqual([['engaging']])
})
