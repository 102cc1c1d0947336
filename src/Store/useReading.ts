import { useRef, useSyncExternalStore } from 'react'
import { shallow } from 'zustand/shallow'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useDynamicServiceConstant } from '@/Store/Constants/dynamicServiceConstant'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useBenefitStore } from '@/Store/Member/benefitStore'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useOperationStore } from './operationStore'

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
