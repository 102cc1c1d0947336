/** Browser only: the keyboard goes on from here, also where the place itself takes no focus. Nothing scrolls. */
export const focusPlace = (place: HTMLElement) => {
  place.focus({ preventScroll: true })
  if (document.activeElement === place) return
  const { outline } = place.style
  place.tabIndex = -1
  place.style.outline = 'none'
  place.addEventListener(
    'blur',
    () => {
      place.removeAttribute('tabindex')
      place.style.outline = outline
    },
    { once: true },
  )
  place.focus({ preventScroll: true })
}
