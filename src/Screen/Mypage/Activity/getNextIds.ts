const PAGE_SIZE = 20

/**
 * The ids whose records come next in a list that is shown in the order of its ids: those after the last one on show.
 * What was taken part in twice counts once, at its first place, and a record that names nothing doesn't count.
 */
export const getNextIds = (ids: string[], shown: { _id: string }[]) => {
  const places = [...new Set(ids.filter(Boolean))]
  const last = shown.at(-1)
  const lastPlace = last ? places.indexOf(last._id) : -1
  if (last && lastPlace < 0) return []
  const known = new Set(shown.map(({ _id }) => _id))
  return places
    .slice(lastPlace + 1)
    .filter(id => !known.has(id))
    .slice(0, PAGE_SIZE)
}
