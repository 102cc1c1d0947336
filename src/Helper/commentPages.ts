interface Comment {
  _id: string
}

/**
 * Puts a page of comments behind the pages before it, whose last comment is `cursor`. What was posted here meanwhile
 * stays last until a page brings it, and no comment stands twice.
 */
export const appendCommentPage = <Entry extends Comment>(
  comments: Entry[],
  page: Entry[],
  cursor: string | undefined,
): Entry[] => {
  const pagedLength = comments.findIndex(({ _id }) => _id === cursor) + 1
  const arrived = new Set(page.map(({ _id }) => _id))
  const posted = comments.slice(pagedLength).filter(({ _id }) => !arrived.has(_id))
  return [...comments.slice(0, pagedLength), ...page, ...posted]
}
