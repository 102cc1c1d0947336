/**
 * Browser only: the modal window that lies on all others, from the moment at which it begins to slide in. Windows stand
 * beside the app's root, where menus lie within. One that slides out is still there, but takes no pointer any more.
 */
export const getUppermostWindow = () =>
  [...document.querySelectorAll('body > :not(#root) [aria-modal="true"]')].findLast(
    shown => getComputedStyle(shown).pointerEvents !== 'none',
  )
