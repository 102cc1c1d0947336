interface Progress<Action> {
  inProgress: Action | false
}

/**
 * What `useBusy` is to a component, for a store with `inProgress`: runs one action at a time, by its name, and ignores what
 * is asked for meanwhile. `inProgress` ends however the action ends, unless it speaks of something else by then.
 */
export const oneAtATime =
  <Action extends string>(set: (progress: Progress<Action>) => void, get: () => Progress<Action>) =>
  async <Result>(name: Action, action: () => Promise<Result>, isStillMine = () => true) => {
    if (get().inProgress) return undefined
    set({ inProgress: name })
    try {
      return await action()
    } finally {
      if (isStillMine()) set({ inProgress: false })
    }
  }
