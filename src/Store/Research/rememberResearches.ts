import { createRecordMemory, keepingNewest, type RememberRecords } from '@/Helper/memory'
import type { Research } from '@/Model/research'
import { useResearchStore } from './researchStore'

/** As `rememberVotes`: an older copy of a project would put back its former counts. */
export const rememberResearches: RememberRecords<Research> = createRecordMemory(
  () => useResearchStore,
  state => state.changedResearches,
)

export const withChangedResearches = keepingNewest(rememberResearches)
