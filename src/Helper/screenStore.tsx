// biome-ignore-all lint/correctness/noComponentHookFactories: each screen calls this once, while its module loads
import { createContext, type ReactNode, useContext, useState } from 'react'
import { type StoreApi, useStore } from 'zustand'

interface Settings<State, Opening> {
  /** Makes the store when the screen opens; it leaves with the screen. */
  create: (opening: Opening) => StoreApi<State>
  /** What a component hears that stands outside the provider. */
  missing?: string
  /** In its place: what such a component reads. */
  outside?: StoreApi<State>
}

interface UseState<State> {
  /** Draws again only when what the selector picks has changed. */
  <Selected>(select: (state: State) => Selected): Selected
  (): State
}

/**
 * A screen's own state: `[Provider, useState, useStore]`. The first stands around the screen and takes its `opening`,
 * the second draws, the third is for operations, which read what holds when they need it.
 */
export const createScreenStore = <State, Opening = undefined>({
  create,
  missing,
  outside,
}: Settings<State, Opening>) => {
  const Context = createContext<StoreApi<State> | null>(null)

  const Provider = ({ opening, children }: { opening: Opening; children?: ReactNode }) => {
    const [store] = useState(() => create(opening))
    return <Context value={store}>{children}</Context>
  }

  const useOwnStore = () => {
    const store = useContext(Context) ?? outside
    if (!store) throw new Error(missing)
    return store
  }

  const useOwnState = <Selected,>(select?: (state: State) => Selected) => {
    const store = useOwnStore()
    return useStore(store, select ?? (state => state as unknown as Selected))
  }

  return [Provider, useOwnState as UseState<State>, useOwnStore] as const
}
