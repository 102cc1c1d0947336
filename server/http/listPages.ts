/** How many entries a page of a long list holds. */
export const pageLength = 20

/** The page behind the entry that was last on the page before, or the first page. Behind an entry that is gone it is empty. */
export const pageBehind = <Row extends { _id: string }>(lastId: string | undefined, rows: Row[]) => {
  const last = rows.findIndex(({ _id }) => _id === lastId)
  return lastId && last < 0 ? [] : rows.slice(last + 1, last + 1 + pageLength)
}
