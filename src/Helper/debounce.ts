/**
 * Waits for a pause: of a quick series of actions only the last one runs, `delay` milliseconds after it was asked for.
 * `cancel` calls off one that still waits.
 */
export const createDebounce = (delay: number) => {
  let waiting: ReturnType<typeof setTimeout> | undefined
  const cancel = () => clearTimeout(waiting)
  return {
    run: (action: () => void) => {
      cancel()
      waiting = setTimeout(action, delay)
    },
    cancel,
  }
}
