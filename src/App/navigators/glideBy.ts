let gliding: { scroller: Element; left: number } | undefined

/** Step by step from wherever it stands: a list corrects its place meanwhile, and a hand may turn the wheel. */
const glide = () => {
  if (!gliding) return
  const { scroller, left } = gliding
  const before = scroller.scrollTop
  const isLastStep = Math.abs(left) < 4 || matchMedia('(prefers-reduced-motion: reduce)').matches
  scroller.scrollTop += isLastStep ? left : left / 4
  gliding.left -= scroller.scrollTop - before
  if (scroller.scrollTop === before) gliding = undefined
  else requestAnimationFrame(glide)
}

/** Scrolls smoothly, on top of what is still on its way, and no further than the end that is there now. */
export const glideBy = (scroller: Element, way: number) => {
  if (!gliding) requestAnimationFrame(glide)
  const left = gliding?.scroller === scroller ? gliding.left + way : way
  const { scrollTop, scrollHeight, clientHeight } = scroller
  const room = scrollHeight - clientHeight - scrollTop
  gliding = { scroller, left: Math.min(Math.max(left, -scrollTop), room) }
}
