import { createMemory, type RememberFields } from '@/Helper/memory'
import { type ResearchStore, useResearchStore } from './researchStore'

/** An unfinished registration that was deleted or saved since the question stays so. */
export const rememberDraft: RememberFields<Pick<ResearchStore, 'researchDraft'>> = createMemory(
  () => useResearchStore,
  ({ researchDraft }) => ({ researchDraft }),
)
