/*
 * Gives the author of a vote the actions to delete it, close it and confirm the result of a
 * challenge. The three go through run, which lets one at a time pass and drops a press that comes
 * meanwhile. Their results flow into the detail store of the same screen, which is handed in at
 * creation, and into the app-wide vote and member stores.
 */
import type { ReactNode } from 'react'
import { createStore, type StoreApi } from 'zustand'
import { axiosClaimCreditForWinChallengeVote } from '@/Api/users'
import { axiosCheckChallengeVoteResult, axiosCloseVote } from '@/Api/votes'
import { createScreenStore } from '@/Helper/screenStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { findVoteChange } from '@/Store/Vote/findVoteChange'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { useVoteDetailStore } from './VoteDetailProvider'
import type { VoteDetail, VoteDetailAuthor } from './voteDetail'

export const createVoteDetailAuthor = (detail: StoreApi<VoteDetail>) =>
  createStore<VoteDetailAuthor>()((set, get) => ({
    inProgress: false,

    run: async action => {
      // No await stands between this check and the set below, so two presses in the same tick
      // can't both pass. A dropped call resolves without having run its action.
      if (get().inProgress) return
      set({ inProgress: true })
      await action().finally(() => set({ inProgress: false }))
    },

    deleteVote: async () => {
      // Stays false if run drops the call, so a second press doesn't report a deletion of its own.
      let deleted = false
      await get().run(async () => {
        deleted = await useVoteStore.getState().deleteVote(detail.getState().voteId)
        if (deleted) detail.getState().setModalVisible(false)
      })
      return deleted
    },

    closeVote: () =>
      get().run(async () => {
        const { voteId } = detail.getState()
        const reply = await axiosCloseVote(
          voteId,
          findVoteChange(voteId, vote => vote.closed),
        )
        if (!reply) return
        // The answer is either an object around the vote or the vote itself; both lead to the same
        // updates.
        const closedVote = 'updatedVote' in reply ? reply.updatedVote : reply
        detail.setState({ voteDetail: closedVote, modalVisible: false })
        useVoteStore.getState().spreadUpdatedVote(closedVote)
      }),

    confirmChallengeResult: ({ won }) =>
      get().run(async () => {
        // A won challenge claims its reward first. If the claim fails, the balance and the unseen
        // result stay as they are, but the credit is still read again and the modal closes. A lost
        // challenge skips the claim and is only marked as seen.
        const { voteId, voteDetail, setModalVisible } = detail.getState()
        const claim = won
          ? await axiosClaimCreditForWinChallengeVote({ voteId, voteTitle: voteDetail.title })
          : undefined
        if (claim) useUserStore.getState().setCreditBalance(claim.balance)
        // A reward that hasn't come keeps its result unseen.
        if (claim || !won) axiosCheckChallengeVoteResult(voteId)
        // The reward may have come though the answer got lost.
        if (won) refreshCredit()
        setModalVisible(false)
      }),
  }))

const [Provider, useVoteDetailAuthorContext, useVoteDetailAuthorStore] = createScreenStore({
  create: createVoteDetailAuthor,
  missing: 'VoteDetailAuthor 콘텍스트가 제공되지 않았습니다.',
})

export { useVoteDetailAuthorContext, useVoteDetailAuthorStore }

/**
 * Must be rendered below the provider of the detail store, whose store it passes on.
 */
export const VoteDetailAuthorProvider = ({ children }: { children: ReactNode }) => (
  <Provider opening={useVoteDetailStore()}>{children}</Provider>
)
