import { createContext, type ReactNode, useContext, useState } from 'react'
import { type StoreApi, useStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'

interface ProviderProps<State> {
  /** Called once, when the screen opens. */
  create: () => StoreApi<State>
  children: ReactNode
}

/** A store that lives and leaves with one screen. Where no provider stands around them, its accessors fail or use `fallback`. */
export const createScreenContext = <State,>(name: string, fallback?: StoreApi<State>) => {
  const Context = createContext(fallback)

  const Provider = ({ create, children }: ProviderProps<State>) => {
    const [store] = useState(create)
    return <Context value={store}>{children}</Context>
  }

  const useScreenStore = () => {
    const store = useContext(Context)
    if (!store) throw new Error(`${name} 콘텍스트가 제공되지 않았습니다.`)
    return store
  }

  /** Everything, or what `select` gathers: then only a change of that draws again. */
  function useScreenContext(): State
  function useScreenContext<Selected>(select: (state: State) => Selected): Selected
  function useScreenContext(select: (state: State) => unknown = state => state) {
    return useStore(useScreenStore(), useShallow(select))
  }

  return { Provider, useScreenStore, useScreenContext }
}
