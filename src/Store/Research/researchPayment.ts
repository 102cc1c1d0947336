/** How a payment for a project ends, whichever screen finds out about it. */
import { axiosRefreshResearch } from '@/Api/researches'
import { showBlackToast } from '@/Helper/toast'
import type { Research } from '@/Model/research'
import { useCreditHistoryStore } from '@/Store/Member/creditHistoryStore'
import { rememberResearches } from './rememberResearches'
import { useResearchStore } from './researchStore'

/** Brings the author's balance and the project, in whichever list it stands, up to date. Nobody hears of a failure. */
export const refreshProjectAndBalance = async (researchId: string) => {
  useCreditHistoryStore.getState().getNewerCreditHistories()
  const { takeIn } = rememberResearches()
  const research = await axiosRefreshResearch(researchId)
  if (research) takeIn(research, useResearchStore.getState().spreadResearchUpdated)
  return research
}

export const tellPaid = () => showBlackToast({ text1: '결제에 성공하였습니다.' })

/** For whoever finds out that the money has arrived. `paidResearch` is the project as the platform gave it back, if it did. */
export const concludePayment = (researchId: string, paidResearch?: Research) => {
  tellPaid()
  if (paidResearch) useResearchStore.getState().spreadResearchEdited(paidResearch)
  else refreshProjectAndBalance(researchId)
}

/** The money may have moved, or may still do so: the payment has neither succeeded nor failed. */
export const tellOpenPayment = () =>
  showBlackToast({
    text1: '결제 결과가 아직 확인되지 않았습니다.\n잠시 후 다시 확인해 주세요.',
    visibilityTime: 4_000,
  })
