import { onMousePull } from '@/Device/mousePull'

/** How much of a page turns it. */
const TURNING_SHARE = 0.1

/** What scrolls sideways around a place. */
const findRow = (place: EventTarget | null) => {
  let element = place instanceof Element ? place.closest<HTMLElement>('div') : null
  while (element) {
    const isWider = element.scrollWidth > element.clientWidth + 1
    if (isWider && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element
    element = element.parentElement
  }
}

/** A row of pages comes to rest on one of them. It stands there at once, and what the pages hold glides after it. */
const restOnPage = (row: HTMLElement, start: number) => {
  const { scrollLeft, clientWidth } = row
  row.style.scrollSnapType = ''
  if (getComputedStyle(row).scrollSnapType === 'none' || scrollLeft === start) return
  const further = Math.sign(scrollLeft - start) * (0.5 - TURNING_SHARE)
  row.scrollLeft = Math.round(scrollLeft / clientWidth + further) * clientWidth
  const glide = { transform: [`translateX(${row.scrollLeft - scrollLeft}px)`, 'none'] }
  for (const page of row.firstElementChild?.children ?? [])
    page.firstElementChild?.animate(glide, { duration: 250, easing: 'ease-out' })
}

/** Rows follow the mouse as they follow a finger. */
export const pullRowsByMouse = () => {
  let row: HTMLElement | undefined
  let start = 0
  return onMousePull(document, {
    direction: 'sideways',
    begin: ({ target }) => {
      row = findRow(target)
      start = row?.scrollLeft ?? 0
      return row !== undefined
    },
    move: way => {
      if (!row) return
      // The browser would put a row of pages on one of them at every step.
      row.style.scrollSnapType = 'none'
      row.scrollLeft = start - way
    },
    end: () => row && restOnPage(row, start),
  })
}
