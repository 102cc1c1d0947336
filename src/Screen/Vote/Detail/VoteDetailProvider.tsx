import { createContext, type ReactNode, useState } from 'react'
import { createStore, type StoreApi, useStore } from 'zustand'
import { axiosGetVoteById } from '@/Api/votes'
import { BlankVote, type Vote } from '@/Model/vote'
import type { ScreenProps } from '@/Navigation/routes'
import { useVoteStore } from '@/Store/voteStore'
import { useProvidedStore } from './useProvidedStore'
import type { VoteDetail } from './voteDetail'

type Opening = ScreenProps<'VoteDetailScreen'>['route']['params']

export const createVoteDetail = ({ vote, voteId = vote?._id ?? '' }: Pick<Opening, 'vote' | 'voteId'>) =>
  createStore<VoteDetail>()((set, get) => {
    /** Shows what the server sent, here and on every card; a vote that nobody may see any more leaves them all. */
    const take = (answer: Vote | 'DELETED') => {
      if (answer === 'DELETED' || answer.deleted || answer.blocked) {
        get().showModal({ modalType: 'ALREADY_DELETED' })
        useVoteStore.getState().spreadVoteDeleted(voteId)
        return
      }
      get().setVoteDetail(answer)
      useVoteStore.getState().spreadUpdatedVote(answer)
      return answer
    }

    return {
      voteId,
      randomizeOffset: Math.floor(Math.random() * 100) + 1,
      loading: false,
      failed: false,
      scrapping: false,
      participating: false,
      voteDetail: vote ?? BlankVote,
      selectedOptionIndexes: [],
      showResultByRatio: true,
      modalVisible: false,
      modalProps: {},
      modalCount: 0,

      getRecentVote: async () => {
        set({ loading: true, failed: false })
        const answer = await axiosGetVoteById(voteId)
        set({ loading: false, failed: answer === null })
        return answer ? take(answer) : undefined
      },

      setVoteDetail: voteDetail => set({ voteDetail }),
      showModal: ({ modalType, modalProps }) =>
        set({ modalType, modalProps, modalVisible: true, modalCount: get().modalCount + 1 }),
      setModalVisible: modalVisible => set({ modalVisible }),
      setParticipating: participating => set({ participating }),
      setSelectedOptionIndexes: selectedOptionIndexes => set({ selectedOptionIndexes }),
      toggleShowResultOnRatio: () => set({ showResultByRatio: !get().showResultByRatio }),

      viewVote: () => {
        if (voteId) useVoteStore.getState().viewVote(voteId)
      },

      toggleVoteScrap: async () => {
        if (get().scrapping) return false
        set({ scrapping: true })
        const { updatedVote } = await useVoteStore.getState().toggleVoteScrap(voteId)
        set({ scrapping: false })
        if (updatedVote) set({ voteDetail: updatedVote })
        return updatedVote !== null
      },

      onParticipateVoteEnd: result => {
        if (result) take(result === 'DELETED' ? result : result.updatedVote)
      },
    }
  })

const VoteDetailContext = createContext<StoreApi<VoteDetail> | null>(null)

/** For operations, which read what holds when they need it. */
export const useVoteDetailStore = () => useProvidedStore(VoteDetailContext, 'VoteDetail')
export const useVoteDetailContext = () => useStore(useVoteDetailStore())

export const VoteDetailProvider = ({ opening, children }: { opening: Opening; children: ReactNode }) => {
  const [store] = useState(() => createVoteDetail(opening))
  return <VoteDetailContext value={store}>{children}</VoteDetailContext>
}
