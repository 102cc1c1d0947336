import { axiosParticipateAdvertisementVote } from '@/Api/votes'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { createGlobalStore } from '@/Store/globalStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { getDemography } from '@/Store/Member/demography'
import { useVoteStore } from '@/Store/Vote/voteStore'

interface VoteAdvertisementScreenStore extends ModalState<'SUCCESS'> {
  /** What the visit was worth; 0 from the second one on. */
  credit: number
  /** Tells the server that the member has seen the page; it pays once. */
  participateAdvertisementVote: (vote: { voteId: string }) => Promise<void>
  clearStates: () => void
}

export const useVoteAdvertisementScreenStore = createGlobalStore<VoteAdvertisementScreenStore>(
  (set, get) => ({
    ...createModalState<'SUCCESS'>(set, get),
    credit: 0,
    clearStates: () => set({ modalVisible: false, modalType: undefined, credit: 0 }),

    participateAdvertisementVote: async ({ voteId }) => {
      const reply = await axiosParticipateAdvertisementVote({ voteId, ...getDemography() })
      if (reply === 'DELETED') return
      // Without an answer the credit may be there all the same.
      if (!reply) return refreshCredit()
      const { updatedVote, newVoteParticipation } = reply
      set({ credit: updatedVote.credit ?? 0 })
      get().showModal({ modalType: 'SUCCESS' })

      const { voteParticipations, spreadVoteParticipated } = useVoteStore.getState()
      if (voteParticipations.some(({ _id }) => _id === newVoteParticipation._id)) return
      spreadVoteParticipated({ vote: updatedVote, newVoteParticipation })
      refreshCredit()
    },
  }),
)
