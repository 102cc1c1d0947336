/**
 * One way to read, write and follow any store. Following compares shallowly, so a selector may gather several fields. Nobody
 * calls most of them: the stores' own hooks do the work.
 */
import type { StoreApi, UseBoundStore } from 'zustand'
import { useShallow } from 'zustand/react/shallow'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useCommerceStore } from '@/Store/Member/commerceStore'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useAppStore } from './appStore'
import { useOperationStore } from './operationStore'

/**
 * State is the whole store, actions included, and setState takes any part of it.
 */
interface StoreRepo<State> {
  getState: () => State
  setState: (part: Partial<State>) => void
  useState: <Selected>(selector: (state: State) => Selected) => Selected
}

/**
 * Holds no state of its own: each call goes through to the store handed in, so a write made here
 * is seen by whoever else reads that store.
 */
const over = <State>(useStore: UseBoundStore<StoreApi<State>>): StoreRepo<State> => ({
  getState: () => useStore.getState(),
  // zustand merges the part at the top level only: fields left out keep their values, while a
  // nested object is replaced whole.
  setState: part => useStore.setState(part),
  // A hook, so it may run only in a component or another hook, unlike the two above. A selector
  // like state => ({ a: state.a, b: state.b }) builds a new object each time; while a and b stay
  // the same, useShallow hands back the earlier one and nothing renders again.
  useState: selector => useStore(useShallow(selector)),
})

/**
 * Importing any one of these repos loads all the stores above.
 */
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
