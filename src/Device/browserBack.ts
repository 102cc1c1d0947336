import { playBackKey } from './playBackKey'

/**
 * Browser only: the browser's "back" is the back key. After a touch some entries of the app's own stand in the history,
 * and the page is on the last; each "back" from there plays the key and goes forward again. Several, since quick presses
 * outrun a single one; never anew, since browsers skip entries that come without a touch.
 */
const LAST = 3

const placeOf = (state: { place?: number } | null) => state?.place ?? 0

let place = placeOf(history.state)
let leaving: ReturnType<typeof setTimeout> | undefined

/** To be called at a touch. */
export const prepareBrowserBack = () => {
  clearTimeout(leaving)
  leaving = undefined
  while (place < LAST) history.pushState({ place: ++place }, '')
}

/** The pages of a frame are steps of this history, too. Left behind by a frame that closes, each makes one "back" dead. */
export const takeStepsAlong = (steps: number) => {
  // The closing frame would break it off.
  if (steps > 0) setTimeout(() => history.go(-steps))
}

/** The browser's "back" has moved a frame that nobody sees: its steps come back, and what is on show hears the key. */
export const undoUnseenSteps = (steps: number) => {
  if (leaving) return
  history.go(steps)
  playBackKey()
}

/** One by one: the steps of frames, which lie between, can't be counted, and tell nothing when they are taken. */
export const leaveByBrowserBack = () => {
  history.back()
  leaving = place > 0 ? setTimeout(leaveByBrowserBack, 500) : undefined
}

window.addEventListener('popstate', ({ state }) => {
  const before = place
  place = placeOf(state)
  if (leaving) {
    clearTimeout(leaving)
    return leaveByBrowserBack()
  }
  if (place < before) playBackKey()
  if (place < LAST && place !== before) history.go(LAST - place)
})
