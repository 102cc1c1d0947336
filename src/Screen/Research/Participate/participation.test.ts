/*
 * Tests the participation store without rendering a screen. Time and timers move by hand, and
 * messages are spoken as the form's page would send them. `startParticipation` sets up a store on
 * a sample project and returns its actions along with helpers to wait, to speak and to see which
 * modal is up. The test platform counts the requests, after `calm()` has been awaited.
 */
import { afterEach, expect, test } from 'vitest'
import { setClock } from '@/Helper/clock'
import { useToastStore } from '@/Helper/toast'
import { BlankResearch, type Research } from '@/Model/research'
import { useResearchStore } from '@/Store/Research/researchStore'
import { startPlatform } from '@/Store/testPlatform'
import { getPageScript } from './pageScript'
import { createParticipation } from './participation'

const platform = startPlatform()

const MINUTE = 60_000

/** A participation whose time moves only when the test says so. */
const startParticipation = (change: Partial<Research> = {}) => {
  let time = new Date('2030-03-04T21:00:00').getTime()
  let timers: { at: number; action: () => void }[] = []
  // Clock and timers share `time`, so an action that reads the clock sees the very moment at which
  // it was due.
  setClock(() => time)
  const steps: string[] = []
  // Any sample project with a leave limit will do: the limit is set to one minute below, and
  // `change` is spread last, so a test can override both.
  const sample = [...platform.world.researches.values()].find(({ maxLeaveTime }) => maxLeaveTime)
  const store = createParticipation({
    params: { researchDetail: { ...BlankResearch, ...sample, maxLeaveTime: MINUTE, ...change } as Research },
    navigation: {
      goBack: () => {
        steps.push('back')
      },
      replace: (...[name]) => {
        steps.push(name)
      },
    },
    // Notes the action with its due time and returns the function that takes it off the list
    // again.
    later: (wait, action) => {
      // As on the device, no timer ends at once.
      const timer = { at: time + Math.max(wait, 1), action }
      timers.push(timer)
      return () => {
        timers = timers.filter(each => each !== timer)
      }
    },
  })
  // Runs due timers one by one, earliest first, and looks at the list anew each round, as an
  // action may set or cancel others. With timers at 300 and 800, waiting 1000 moves the clock to
  // 300, then 800, and finally to 1000.
  const wait = (milliseconds: number) => {
    const end = time + milliseconds
    for (;;) {
      const next = timers.filter(({ at }) => at <= end).sort((one, other) => one.at - other.at)[0]
      if (!next) break
      // Taken off before it runs, so that it fires once.
      timers = timers.filter(each => each !== next)
      time = next.at
      next.action()
    }
    time = end
  }
  const say = (text: string) => store.getState().onWebViewMessage({ text })
  // A hidden modal counts as none, whatever type the store still holds.
  const modal = () => (store.getState().modalVisible ? store.getState().modalType : undefined)
  store.getState().setParticipatingResearchInfo()
  // The spread copies the state of this moment. The actions keep working, but values that change
  // later must be read through `modal()` or `steps`.
  return { ...store.getState(), say, wait, modal, steps }
}

// Otherwise the hand-moved clock would reach into the next test.
afterEach(() => setClock())

test('somebody who works on is left alone, and somebody who has gone is asked once, then sent back', async () => {
  const { onWebViewLoadEnd, wait, say, modal } = startParticipation()
  // A page that didn't load starts no limit: ten minutes pass and nobody is asked.
  onWebViewLoadEnd({ good: false })
  wait(10 * MINUTE)
  expect(modal()).toBeUndefined()
  onWebViewLoadEnd({ good: true })
  wait(1000)
  expect(modal()).toBeUndefined()

  // The word comes half a minute in and starts the minute afresh. A full minute later there is
  // still no question; 2 ms more bring it up.
  wait(MINUTE / 2)
  say('engaging')
  wait(MINUTE)
  expect(modal()).toBeUndefined()
  wait(2)
  expect(modal()).toBe('EXTEND_PARTICIPATE_TIME')
  // No card is mounted here to cancel the store's own timer, so the store ends the participation
  // by itself after ten seconds.
  wait(10_000)
  expect(modal()).toBe('EXCEED_MAX_TIME')
  await platform.calm()
  expect(platform.countRequests('POST researches/exceed-max-time')).toBe(1)
})

test.each(['formSubmitted', 'responseUpdated'])(
  'after "%s" in the first second nobody is asked for more',
  async word => {
    const { onWebViewLoadEnd, wait, say, modal } = startParticipation()
    onWebViewLoadEnd({ good: true })
    wait(500)
    say(word)
    // The modal is compared only with itself: whatever the word brought up must still be there
    // after five times the limit.
    const shown = modal()
    wait(5 * MINUTE)
    expect(modal()).toBe(shown)
    await platform.calm()
    expect(platform.countRequests('POST researches/exceed-max-time')).toBe(0)
  },
)

test('a form that says again and again that it was sent is sent once, also while the screen leaves', async () => {
  const { onWebViewLoadEnd, wait, say, close, steps, modal } = startParticipation()
  onWebViewLoadEnd({ good: true })
  wait(1000)
  for (const word of ['formClosed', 'formClosed', 'formSubmitted', 'formSubmitted']) say(word)
  // Closes while the sending is still under way, as when the screen unmounts. The participation
  // must still be recorded once, with one step back and no modal left.
  close()
  await platform.calm()
  expect(steps).toEqual(['back'])
  expect(modal()).toBeUndefined()
  expect(useResearchStore.getState().researchParticipations).toHaveLength(1)
})

test('a form that nobody can look into sends the member back before they answer, and not after', () => {
  const sealed = { good: true, sealed: true } as const
  const thanks = startParticipation()
  thanks.onWebViewLoadEnd({ good: true })
  thanks.say('formSubmitted')
  // Once the answers are sent, a sealed page is no reason to send anybody away: no step back and
  // no toast.
  thanks.onWebViewLoadEnd(sealed)
  expect([thanks.steps, useToastStore.getState().toast]).toEqual([[], null])

  const outside = startParticipation()
  outside.onWebViewLoadEnd(sealed)
  // The second load of a sealed page must not go back another step.
  outside.onWebViewLoadEnd(sealed)
  expect(outside.steps).toEqual(['back'])
  expect(useToastStore.getState().toast?.text1).toContain('휴대폰 앱에서 참여해 주세요')
})

test('a member without an e-mail address, as Kakao allows, gets the same form as a visitor', async () => {
  const forVisitor = getPageScript(BlankResearch)
  // Removes the key altogether, where setting undefined would leave it in place. The script must
  // then equal the visitor's, which was made before the login.
  Reflect.deleteProperty(platform.member('member').user, 'email')
  await platform.logIn('member')
  expect(getPageScript(BlankResearch)).toBe(forVisitor)
})
