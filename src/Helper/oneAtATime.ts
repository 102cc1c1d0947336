interface Progress {
  inProgress: boolean
}

/**
 * What `useBusy` is to a component, for a store with `inProgress`: runs one action at a time and ignores what is asked for
 * meanwhile. `inProgress` ends however the action ends, unless `isStillMine` says that it speaks of something else by then.
 */
export const oneAtATime =
  (set: (progress: Progress) => void, get: () => Progress) =>
  async <Result>(action: () => Promise<Result>, isStillMine = () => true) => {
    if (get().inProgress) return undefined
    set({ inProgress: true })
    try {
      return await action()
    } finally {
      if (isStillMine()) set({ inProgress: false })
    }
  }
