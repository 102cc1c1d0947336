const weights = { 400: 'Regular', 500: 'Medium', 600: 'SemiBold', 700: 'Bold' }

const faces = () =>
  Object.entries(weights).map(([weight, name]) => {
    const file = `/typeface/whole/Pretendard-${name}.subset.woff2`
    return new FontFace('Pretendard Whole', `url(${file})`, { weight })
  })

let hasBegun = false

/**
 * The start takes the typeface in small parts, and the browser needs two to three times as long to lay out a text that
 * is put together from them. One file for each weight takes their place where long lists scroll; rare letters stay theirs.
 */
export const bringWholeTypeface = async () => {
  if (hasBegun) return
  hasBegun = true
  try {
    // All at once, so that the page is laid out anew a single time.
    for (const face of await Promise.all(faces().map(face => face.load()))) document.fonts.add(face)
  } catch {
    // The parts go on until the next try.
    hasBegun = false
  }
}

/** Ends when the letters on the page look as they will: the browser fetches them when a text needs them. */
export const untilTypefaceIsThere = async () => {
  // A busy start hasn't had its moment for them yet: see `public/index.html`.
  const letters = document.querySelector<HTMLLinkElement>('#typeface')
  if (letters) letters.media = 'all'
  await document.fonts?.ready
}
