import { axiosParticipateResearch, axiosResubmitParticipation } from '@/Api/researches'
import { changeStoredList } from '@/Helper/storage'
import { showBlackToast } from '@/Helper/toast'
import type { ErroredParticipation } from '@/Model/research'
import { isScreenOpen } from '@/Navigation/navigation'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { getErroredParticipations, isSameParticipation } from '@/Store/Research/researchParticipation'
import { useResearchStore } from '@/Store/Research/researchStore'

interface MypageErroredParticipationStore {
  /** Of all members who used the device. */
  erroredParticipations: ErroredParticipation[]
  /** The project whose submission is being sent again; empty when none is. */
  submittingResearchId: string
  loadErroredParticipations: () => Promise<void>
  /** When it goes `inPassing` only a success is told, and what is refused stays, for its reason to be read. */
  resubmit: (participation: ErroredParticipation, options?: { inPassing: boolean }) => Promise<void>
  /** Everything that the present member has sent in vain, once. An open form comes first: it may be the same project's. */
  resubmitInPassing: () => Promise<void>
  removeErroredParticipation: (participation: ErroredParticipation) => void
}

export const useMypageErroredParticipationStore = createGlobalStore<MypageErroredParticipationStore>(
  (set, get) => ({
    erroredParticipations: [],
    submittingResearchId: '',

    loadErroredParticipations: async () => set({ erroredParticipations: await getErroredParticipations() }),

    resubmit: async (participation, { inPassing } = { inPassing: false }) => {
      if (get().submittingResearchId) return
      const { userId, ...submission } = participation
      const { researchId } = submission
      const isSameMember = rememberMember()
      set({ submittingResearchId: researchId })
      try {
        const send = inPassing ? axiosResubmitParticipation : axiosParticipateResearch
        const reply = await send(submission)
        // A word in place of a record says that it can be sent again.
        const staysKept = typeof reply === 'string' || (inPassing && !reply)
        if (!staysKept) get().removeErroredParticipation(participation)
        if (!reply || reply === 'NOT_NOW' || !isSameMember()) return
        if (reply === 'SERVER_ERROR')
          return showBlackToast({ text1: '서버 에러입니다. 잠시 후 다시 시도해 주세요.' })

        const { spreadResearchParticipated, spreadDeletedResearch } = useResearchStore.getState()
        if (reply.updatedResearch)
          await spreadResearchParticipated({
            research: reply.updatedResearch,
            newResearchParticipation: reply.newResearchParticipations[0],
          })
        else {
          await refreshCredit()
          spreadDeletedResearch(researchId)
        }
        showBlackToast({
          text1: '프로젝트 참여 정보가 반영되었습니다.\n서비스 이용에 불편을 끼쳐드려 죄송합니다.',
        })
      } finally {
        if (isSameMember()) set({ submittingResearchId: '' })
      }
    },

    resubmitInPassing: async () => {
      const isSameMember = rememberMember()
      const { _id } = useUserStore.getState().user
      await get().loadErroredParticipations()
      for (const participation of get().erroredParticipations.filter(({ userId }) => userId === _id)) {
        // One answer may have settled several of the same project.
        const isKept = get().erroredParticipations.some(kept => isSameParticipation(kept, participation))
        if (!isKept || !isSameMember() || isScreenOpen('ResearchParticipateScreen')) continue
        await get().resubmit(participation, { inPassing: true })
      }
    },

    removeErroredParticipation: participation => {
      const isOther = (kept: ErroredParticipation) => !isSameParticipation(kept, participation)
      set({ erroredParticipations: get().erroredParticipations.filter(isOther) })
      changeStoredList('ERRORED_RESEARCH_PARTICIPATIONS', kept => kept.filter(isOther))
    },
  }),
)

// What is still on its way keeps nobody else from sending theirs.
whenMemberLeaves(() => useMypageErroredParticipationStore.setState({ submittingResearchId: '' }))
