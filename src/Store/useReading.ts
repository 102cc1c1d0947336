import { useRef, useSyncExternalStore } from 'react'
import { shallow } from 'zustand/shallow'
import { useAdvancedPropertyStore } from './advancedPropertyStore'
import { useBenefitStore } from './benefitStore'
import { useDynamicOperationConstant } from './dynamicOperationConstant'
import { useDynamicResearchConstant } from './dynamicResearchConstant'
import { useDynamicServiceConstant } from './dynamicServiceConstant'
import { useDynamicUserConstant } from './dynamicUserConstant'
import { useDynamicVoteConstant } from './dynamicVoteConstant'
import { useOperationStore } from './operationStore'
import { useResearchStore } from './researchStore'
import { useUserStore } from './userStore'
import { useVoteStore } from './voteStore'

const followStores = (listener: () => void) => {
  const ends = [
    useUserStore,
    useAdvancedPropertyStore,
    useBenefitStore,
    useVoteStore,
    useResearchStore,
    useOperationStore,
    useDynamicVoteConstant,
    useDynamicResearchConstant,
    useDynamicUserConstant,
    useDynamicOperationConstant,
    useDynamicServiceConstant,
  ].map(store => store.subscribe(listener))
  return () => {
    for (const end of ends) end()
  }
}

/**
 * Draws what `read` finds in the stores, and draws again when it finds something else:
 * `const qualifies = useReading(() => doesUserMetBasicConditions(vote))`.
 * A component needs it for every function that asks the stores itself; the React Compiler would keep the first answer.
 * What `read` gives is compared shallowly, so it is a plain value, or a flat list or record.
 */
export function useReading<Found>(read: () => Found): Found {
  'use no memo'
  const last = useRef<{ found: Found }>(undefined)
  const look = () => {
    const found = read()
    if (!last.current || !shallow(last.current.found, found)) last.current = { found }
    return last.current.found
  }
  return useSyncExternalStore(followStores, look, look)
}
