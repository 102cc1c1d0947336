let read = () => Date.now()

/** The app's one clock. */
export const now = () => new Date(read())

/** Tests tell the time; without an argument the real one is back. */
export const setClock = (time?: () => number) => {
  read = time ?? (() => Date.now())
}
