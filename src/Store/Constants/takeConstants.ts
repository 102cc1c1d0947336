import type { StoreApi } from 'zustand'

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value)

/** Each constant that the server sends replaces the built-in one whole, if it is the same kind of thing. */
export const takeConstants = <Constants extends object>(
  store: StoreApi<Constants>,
  sent?: Partial<Constants>,
) => {
  const builtIn = store.getInitialState() as Record<string, unknown>
  const good = Object.entries(sent ?? {}).filter(
    ([name, value]) => value !== null && (!(name in builtIn) || kindOf(value) === kindOf(builtIn[name])),
  )
  store.setState(Object.fromEntries(good) as Partial<Constants>)
}
