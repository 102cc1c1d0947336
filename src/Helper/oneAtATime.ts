interface Progress<Action> {
  inProgress: Action | false
}

interface Options<Action> {
  /** The action's name, where the store has several. */
  name?: Action
  /** False once `inProgress` speaks of something else. */
  isStillMine?: () => boolean
}

/**
 * What `useBusy` is to a component, for a store with `inProgress`: runs one action at a time and ignores what is asked for
 * meanwhile. `inProgress` ends however the action ends.
 */
export const oneAtATime =
  <Action extends string | boolean = boolean>(
    set: (progress: Progress<Action>) => void,
    get: () => Progress<Action>,
  ) =>
  async <Result>(
    action: () => Promise<Result>,
    { name = true as Action, isStillMine = () => true }: Options<Action> = {},
  ) => {
    if (get().inProgress) return undefined
    set({ inProgress: name })
    try {
      return await action()
    } finally {
      if (isStillMine()) set({ inProgress: false })
    }
  }
