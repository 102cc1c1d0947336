/** A visitor has no id, and neither has the author of a blank record: those two are not the same person. */
export const isAuthor = (viewerId: string | undefined, authorId: string | undefined) =>
  Boolean(viewerId) && viewerId === authorId
