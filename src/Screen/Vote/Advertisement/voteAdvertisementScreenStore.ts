import { create } from 'zustand'
import { axiosParticipateAdvertisementVote } from '@/Api/votes'
import { useCreditHistoryStore } from '@/Store/creditHistoryStore'
import { getDemography } from '@/Store/demography'
import { rememberMember } from '@/Store/rememberMember'
import { useVoteStore } from '@/Store/voteStore'

interface VoteAdvertisementScreenStore {
  /** What the visit was worth; 0 from the second one on. */
  credit: number
  modalVisible: boolean
  modalType: 'SUCCESS' | ''

  setModalVisible: (visible: boolean) => void
  /** Tells the server that the member has seen the page; it pays once. */
  participateAdvertisementVote: (vote: { voteId: string }) => Promise<void>
  clearStates: () => void
}

const closed = { modalVisible: false, modalType: '', credit: 0 } as const

export const useVoteAdvertisementScreenStore = create<VoteAdvertisementScreenStore>()(set => ({
  ...closed,

  setModalVisible: modalVisible => set({ modalVisible, modalType: '' }),
  clearStates: () => set(closed),

  participateAdvertisementVote: async ({ voteId }) => {
    const isSameMember = rememberMember()
    const reply = await axiosParticipateAdvertisementVote({ voteId, ...getDemography() })
    if (!reply || reply === 'DELETED' || !isSameMember()) return
    const { updatedVote, newVoteParticipation } = reply
    set({ modalType: 'SUCCESS', modalVisible: true, credit: updatedVote.credit ?? 0 })

    const { voteParticipations, spreadVoteParticipated } = useVoteStore.getState()
    if (voteParticipations.some(({ _id }) => _id === newVoteParticipation._id)) return
    spreadVoteParticipated({ vote: updatedVote, newVoteParticipation })
    useCreditHistoryStore.getState().getNewerCreditHistories()
  },
}))
