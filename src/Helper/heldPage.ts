/**
 * For a list that has gone to a comment just written, which stands last: the next page would push it out of sight, and waits
 * until the member wants it. `offer` gets what lets it in, and nothing once it is in.
 */
export const createHeldPage = (offer: (showNextPage?: () => void) => void) => {
  let isHeld = false
  return {
    hold: (held: boolean) => {
      isHeld = held
    },
    /** For a page that has come: runs at once, or when the member wants it. */
    whenWanted: (letIn: () => void) => {
      if (!isHeld) return letIn()
      offer(() => {
        isHeld = false
        offer()
        letIn()
      })
    },
  }
}
