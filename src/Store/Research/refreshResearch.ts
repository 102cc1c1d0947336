import { axiosFindResearch } from '@/Api/researches'
import type { Research } from '@/Model/research'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberResearches } from './rememberResearches'
import { useResearchStore } from './researchStore'

/** Brings the project, in whichever list it stands, and the member's credit up to date. Null: nobody answers. */
export const refreshResearch = async (researchId: string): Promise<Research | 'DELETED' | null> => {
  refreshCredit()
  const { takeIn } = rememberResearches()
  const research = await axiosFindResearch(researchId)
  if (!research) return null
  if (research === 'DELETED' || research.deleted || research.blocked) return 'DELETED'
  return takeIn(research, newest => {
    useResearchStore.getState().spreadResearchUpdated(newest)
    return newest
  })
}
