/** One way to read, write and follow any store. Following compares shallowly, so a selector may gather several fields. */
import type { StoreApi, UseBoundStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useAppStore } from './appStore'
import { useCommerceStore } from './commerceStore'
import { useCreditHistoryStore } from './creditHistoryStore'
import { useDynamicOperationConstant } from './dynamicOperationConstant'
import { useDynamicResearchConstant } from './dynamicResearchConstant'
import { useDynamicServiceConstant } from './dynamicServiceConstant'
import { useDynamicUserConstant } from './dynamicUserConstant'
import { useDynamicVoteConstant } from './dynamicVoteConstant'
import { useOperationStore } from './operationStore'
import { useResearchStore } from './researchStore'
import { useUserStore } from './userStore'
import { useVoteStore } from './voteStore'

export interface StoreRepo<State> {
  getState: () => State
  setState: (part: Partial<State>) => void
  useState: <Selected>(selector: (state: State) => Selected) => Selected
}

const over = <State>(useStore: UseBoundStore<StoreApi<State>>): StoreRepo<State> => ({
  getState: () => useStore.getState(),
  setState: part => useStore.setState(part),
  useState: selector => useStore(useShallow(selector)),
})

export const appRepo = over(useAppStore)
export const userRepo = over(useUserStore)
export const advancedPropertyRepo = over(useAdvancedPropertyStore)
export const creditHistoryRepo = over(useCreditHistoryStore)
export const commerceRepo = over(useCommerceStore)
export const researchRepo = over(useResearchStore)
export const voteRepo = over(useVoteStore)
export const operationRepo = over(useOperationStore)
export const dynamicServiceConstantRepo = over(useDynamicServiceConstant)
export const dynamicResearchConstantRepo = over(useDynamicResearchConstant)
export const dynamicUserConstantRepo = over(useDynamicUserConstant)
export const dynamicOperationConstantRepo = over(useDynamicOperationConstant)
export const dynamicVoteConstantRepo = over(useDynamicVoteConstant)
