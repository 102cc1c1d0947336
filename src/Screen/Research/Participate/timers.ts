/** Runs an action after so many milliseconds; gives what calls it off. */
export type Later = (time: number, action: () => void) => () => void

const onTheDevice: Later = (time, action) => {
  const timer = setTimeout(action, time)
  return () => clearTimeout(timer)
}

/** Timers by name: setting one again takes the place of the last. */
export const createTimers = <Name extends string>(later: Later = onTheDevice) => {
  const ends = new Map<Name, () => void>()
  const cancel = (name: Name) => {
    ends.get(name)?.()
    ends.delete(name)
  }
  return {
    set: (name: Name, time: number, action: () => void) => {
      cancel(name)
      ends.set(name, later(time, action))
    },
    cancel,
    cancelAll: () => {
      for (const name of [...ends.keys()]) cancel(name)
    },
  }
}
