import { getUppermostWindow } from '@/Device/uppermostWindow'

/** What lies on the screen and takes every press: a window of the phone, a modal window, or a menu. */
export const getUppermost = () =>
  document.querySelector('dialog[open]') ??
  getUppermostWindow() ??
  document.querySelector('#root [aria-modal=true]')

/** Where a press can reach. */
export const getSurface = () => getUppermost() ?? document.querySelector('#root')

const isHigher = ({ scrollHeight, clientHeight }: Element) => scrollHeight > clientHeight + 1

/** Whether an element itself can be moved up and down. */
export const scrolls = (element: Element) =>
  isHigher(element) && /auto|scroll/.test(getComputedStyle(element).overflowY)

const isInSight = (element: Element) => {
  const { left, top, width, height } = element.getBoundingClientRect()
  return element.ownerDocument.elementsFromPoint(left + width / 2, top + height / 2).includes(element)
}

/** Of a frame the page in it moves, or what lies there. A foreign page can't be looked into. */
const findInFrame = ({ contentDocument: page }: HTMLIFrameElement) => {
  const whole = page?.scrollingElement
  return whole && (isHigher(whole) ? whole : findIn(page))
}

const findIn = (place: ParentNode): Element | undefined => {
  for (const element of place.querySelectorAll('*')) {
    // A wheel would set another time.
    const isScroller = scrolls(element) && !element.closest('[role=spinbutton]')
    const found = element.matches('iframe')
      ? findInFrame(element as HTMLIFrameElement)
      : isScroller && element
    if (found && isInSight(element)) return found
  }
}

/** What is in sight and moves up and down. */
export const findScroller = () => findIn(getSurface() ?? document)
