import type { ReactNode } from 'react'
import { createStore, type StoreApi } from 'zustand'
import { axiosCloseVote } from '@/Api/votes'
import { useVoteStore } from '@/Store/voteStore'
import { createScreenContext } from './createScreenContext'
import { useVoteDetailStore } from './VoteDetailProvider'
import type { VoteDetail, VoteDetailAuthor } from './voteDetail'

const createVoteDetailAuthor = (detail: StoreApi<VoteDetail>) =>
  createStore<VoteDetailAuthor>()((set, get) => ({
    inProgress: false,

    deleteVote: async () => {
      if (get().inProgress) return false
      set({ inProgress: true })
      const deleted = await useVoteStore.getState().deleteVote(detail.getState().voteId)
      if (deleted) detail.getState().setModalVisible(false)
      set({ inProgress: false })
      return deleted
    },

    closeVote: async () => {
      if (get().inProgress) return
      set({ inProgress: true })
      const closedVote = await axiosCloseVote(detail.getState().voteId)
      if (closedVote) {
        detail.setState({ voteDetail: closedVote, modalVisible: false })
        useVoteStore.getState().spreadUpdatedVote(closedVote)
      }
      set({ inProgress: false })
    },
  }))

const context = createScreenContext<VoteDetailAuthor>('VoteDetailAuthor')
export const useVoteDetailAuthorContext = context.useScreenContext

export const VoteDetailAuthorProvider = ({ children }: { children: ReactNode }) => {
  const detail = useVoteDetailStore()
  return <context.Provider create={() => createVoteDetailAuthor(detail)}>{children}</context.Provider>
}
