/** How a payment for a project ends, whichever screen finds out about it. */
import { showBlackToast } from '@/Helper/toast'
import type { Research } from '@/Model/research'
import { refreshResearch } from './refreshResearch'
import { useResearchStore } from './researchStore'

/** Gives the project as it is by then; null when it is gone or nobody answers. */
export const refreshProjectAndBalance = async (researchId: string) => {
  const research = await refreshResearch(researchId)
  return research === 'DELETED' ? null : research
}

/** For whoever finds out that the money has arrived. `paidResearch` is the project as the platform gave it back, if it did. */
export const concludePayment = (researchId: string, paidResearch?: Research) => {
  showBlackToast({ text1: '결제에 성공하였습니다.' })
  const { spreadResearchEdited, ensureListed } = useResearchStore.getState()
  if (paidResearch) spreadResearchEdited(paidResearch)
  else refreshProjectAndBalance(researchId)
  ensureListed(researchId)
}

/** The money may have moved, or may still do so: the payment has neither succeeded nor failed. */
export const tellOpenPayment = () =>
  showBlackToast({
    text1: '결제 결과가 아직 확인되지 않았습니다.\n잠시 후 다시 확인해 주세요.',
    visibilityTime: 4_000,
  })
