import { type Context, useContext } from 'react'
import type { StoreApi } from 'zustand'

/** The store that a screen's provider holds; fails where none stands around. */
export const useProvidedStore = <State>(context: Context<StoreApi<State> | null>, name: string) => {
  const store = useContext(context)
  if (!store) throw new Error(`${name} 콘텍스트가 제공되지 않았습니다.`)
  return store
}
