/*
 * Carries out what the author asks for on the open project, where each action goes through
 * `alone`, which fixes the project's id and the modal's type at the press. Once the server agrees,
 * the result either reloads the detail screen or spreads through the research store, and the modal
 * and the toast, where there are any, follow. A pull-up also runs through `spend`, which is kept
 * across presses until the screen store resets its opening and clears the states here.
 */
import {
  axiosCloseResearch,
  axiosDeleteResearch,
  axiosPullupResearch,
  axiosRefreshResearch,
  axiosRejectResearchConfirm,
  axiosRequestResearchInspection,
} from '@/Api/researches'
import { oneAtATime } from '@/Helper/oneAtATime'
import { showBlackToast } from '@/Helper/toast'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { createGlobalStore } from '@/Store/globalStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { createCreditMovement } from '@/Store/Member/creditMovement'
import { refreshResearch } from './refreshResearch'
import { rememberOpening, useResearchDetailScreenStore } from './researchDetailScreenStore'
import { useResearchStore } from './researchStore'

type AuthorAction = 'REQUEST_INSPECTION' | 'REJECT_CONFIRM' | 'DELETE' | 'CLOSE' | 'PULLUP'

/** What an author does with the open project: one thing at a time, further presses are ignored. */
interface ResearchDetailAuthorStore {
  inProgress: AuthorAction | false
  requestInspection: () => Promise<void>
  /** Takes the approval back, so that the project can be edited again. */
  rejectResearchConfirm: () => Promise<void>
  deleteResearch: () => Promise<boolean>
  closeResearch: () => Promise<void>
  pullupResearch: () => Promise<void>
  clearResearchAuthorStates: () => void
}

/**
 * Looks the store up at each call: the two modules import each other, so it may not exist yet
 * while this one loads.
 */
const detail = () => useResearchDetailScreenStore.getState()

export const useResearchDetailAuthorStore = createGlobalStore<ResearchDetailAuthorStore>((set, get) => {
  const runAlone = oneAtATime<AuthorAction>(set, get)
  const createSpend = () => createCreditMovement({ isIncome: false })
  /** Remembers a pull-up without an answer as long as its project is open. */
  let spend = createSpend()
  const alone = <Result>(
    name: AuthorAction,
    action: (project: { researchId: string; hideModal: () => void }) => Promise<Result>,
  ) => {
    // Both this and the id below are taken before any waiting, so an action keeps to the project
    // it was pressed for even if another one opens meanwhile.
    const isStillOpen = rememberOpening()
    const { researchDetail, researchDetailModalType: modalType } = detail()
    // By then the author may have closed it and opened another one.
    const hideModal = () => {
      if (isStillOpen() && detail().researchDetailModalType === modalType)
        detail().setResearchDetailModalVisible(false)
    }
    return runAlone(name, () => action({ researchId: researchDetail._id, hideModal }), isStillOpen)
  }

  return {
    inProgress: false,

    requestInspection: () =>
      alone('REQUEST_INSPECTION', async ({ researchId, hideModal }) => {
        if (!(await axiosRequestResearchInspection({ researchId }))) return
        // Not awaited, so the modal closes without waiting for the reload. The id is passed
        // because the default would be whatever project is shown by then.
        detail().silentlyUpdateResearchDetail(researchId)
        hideModal()
        showBlackToast({ text1: '재검수 요청이 완료되었습니다.', visibilityTime: 5_000 })
      }),

    rejectResearchConfirm: () =>
      alone('REJECT_CONFIRM', async ({ researchId }) => {
        if (!(await axiosRejectResearchConfirm({ researchId }))) return
        detail().silentlyUpdateResearchDetail(researchId)
        showBlackToast({
          text1: '승인이 반려되었습니다\n프로젝트를 수정하실 수 있습니다.',
          visibilityTime: 3_000,
        })
      }),

    deleteResearch: async () => {
      const deleted = await alone('DELETE', async ({ researchId }) => {
        // The callback judges by the project's present state: gone gives true, still there gives
        // null, and a refresh that brings nothing gives 'NOBODY_KNOWS', which keeps a failed
        // lookup apart from a project that still exists.
        const reply = await axiosDeleteResearch(researchId, async () => {
          const research = await refreshResearch(researchId)
          if (!research) return 'NOBODY_KNOWS'
          return research === 'DELETED' ? true : null
        })
        if (!reply) return false
        useResearchStore.getState().spreadResearchDeleted(researchId)
        return true
      })
      // A press that was ignored yields no result and counts as not deleted.
      return deleted ?? false
    },

    closeResearch: () =>
      alone('CLOSE', async ({ researchId, hideModal }) => {
        const reply = await axiosCloseResearch(researchId, async () => {
          const research = await refreshResearch(researchId)
          if (!research) return 'NOBODY_KNOWS'
          // Gives back the project itself, since the reply is spread below; a deleted one does not
          // count as closed.
          return research !== 'DELETED' && research.closed ? research : null
        })
        if (!reply) return
        useResearchStore.getState().spreadResearchClosed(reply)
        hideModal()
        showBlackToast({ text1: '프로젝트가 성공적으로 마감되었습니다' })
      }),

    pullupResearch: () =>
      alone('PULLUP', async ({ researchId, hideModal }) => {
        const cost = useDynamicResearchConstant.getState().RESEARCH_PULLUP_CREDIT
        const reply = await spend(cost, find => axiosPullupResearch({ researchId }, find))
        // No reply stays empty, a reply with `updatedResearch` brings the project along, and one
        // without it needs a fetch, which may bring nothing either.
        const research =
          reply &&
          ('updatedResearch' in reply ? reply.updatedResearch : await axiosRefreshResearch(researchId))
        if (research) await useResearchStore.getState().spreadResearchPullup({ research })
        // Also after a failure: the credit may still go.
        else refreshCredit()
        // Tests the reply and not `research`: a pull-up that went through is announced even if the
        // fetch after it brought nothing.
        if (!reply) return
        hideModal()
        showBlackToast({ text1: '이제 게시글을 게시판 상단에서 확인하실 수 있습니다' })
      }),

    clearResearchAuthorStates: () => {
      spend = createSpend()
      set({ inProgress: false })
    },
  }
})
