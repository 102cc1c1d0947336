/*
 * Keeps the state of one opened vote and the actions on it. An answer from the server goes through
 * `take`, which shows it here and spreads it to the shared vote store. Changes made elsewhere come
 * back through followVote, which works only while somebody holds its subscription. A deleted or
 * blocked vote takes another path: it opens the ALREADY_DELETED modal and is spread as deleted.
 */
import { createStore } from 'zustand'
import { axiosGetVoteById } from '@/Api/votes'
import { pickOffset } from '@/Component/Icon/owlColors'
import { getVoteStanding } from '@/Component/Vote/voteStanding'
import { createModalState } from '@/Helper/modalState'
import { createScreenStore } from '@/Helper/screenStore'
import { BlankVote, type Vote } from '@/Model/vote'
import type { ScreenProps } from '@/Navigation/routes'
import { useAppStore } from '@/Store/appStore'
import { rememberVotes } from '@/Store/Vote/rememberVotes'
import { useVoteStore } from '@/Store/Vote/voteStore'
import type { VoteDetail, VoteDetailModalProps, VoteDetailModalType } from './voteDetail'

/** Whether its author has yet to see how a challenge ended. */
const isChallengeResultNew = (vote: Vote) => {
  const { author, closed } = getVoteStanding(vote)
  return author && closed && vote.challenge && !vote.challengeResultChecked
}

const isGone = ({ deleted, blocked }: Vote) => deleted || blocked

type Opening = Pick<ScreenProps<'VoteDetailScreen'>['route']['params'], 'vote' | 'voteId'>

/**
 * An opening with a vote shows it at once and takes the id from it if no voteId is given. One with
 * only a voteId, such as 'vote-brunch', shows BlankVote until a load succeeds.
 */
export const createVoteDetail = ({ vote, voteId = vote?._id ?? '' }: Opening) =>
  createStore<VoteDetail>()((set, get, { subscribe }) => {
    /** Shows what the server sent, here and on every card; a vote that nobody may see any more leaves them all. */
    const take = (answer: Vote | 'DELETED') => {
      if (answer === 'DELETED' || isGone(answer)) {
        get().showModal({ modalType: 'ALREADY_DELETED' })
        // The id comes from the opening, because the answer 'DELETED' carries none.
        useVoteStore.getState().spreadVoteDeleted(voteId)
        // Returning nothing tells getRecentVote that there is no vote to go on with, so no
        // challenge result follows.
        return
      }
      get().setVoteDetail(answer)
      useVoteStore.getState().spreadUpdatedVote(answer)
      return answer
    }

    /** A member who is busy with another modal meanwhile closes that one first. */
    const showChallengeResult = () => {
      const show = () => get().showModal({ modalType: 'CHALLENGE_RESULT' })
      if (!get().modalVisible) return show()
      // The listener hears every change of this store, hence the check for a modal that is still
      // open.
      const stopWaiting = subscribe(({ modalVisible }) => {
        if (modalVisible) return
        // Without this, closing the challenge result would count as another close and bring it up
        // again.
        stopWaiting()
        show()
      })
    }

    return {
      ...createModalState<VoteDetailModalType, VoteDetailModalProps>(set, get),
      voteId,
      randomizeOffset: pickOffset(),
      loading: false,
      failed: false,
      scrapping: false,
      participating: false,
      voteDetail: vote ?? BlankVote,
      selectedOptionIndexes: [],
      showResultByRatio: true,

      getRecentVote: async () => {
        set({ loading: true, failed: false })
        // Has to come before the request: a ballot cast while the answer is on its way must not be
        // undone when takeIn passes that answer on.
        const { takeIn } = rememberVotes()
        const answer = await axiosGetVoteById(voteId)
        // Only null counts as a failure. 'DELETED' is an answer like any other and leaves `failed`
        // false.
        set({ loading: false, failed: answer === null })
        if (!answer) return
        const loaded = answer === 'DELETED' ? take(answer) : takeIn(answer, take)
        if (loaded && isChallengeResultNew(loaded)) showChallengeResult()
        return loaded
      },

      followVote: () =>
        useVoteStore.subscribe(({ changedVotes }, before) => {
          const changed = changedVotes[voteId]
          // Entries are compared by identity, so a change to some other vote doesn't set this one
          // again.
          if (changed && changed !== before.changedVotes[voteId]) get().setVoteDetail(changed)
        }),

      setVoteDetail: voteDetail => set({ voteDetail }),
      setParticipating: participating => set({ participating }),
      setSelectedOptionIndexes: selectedOptionIndexes => set({ selectedOptionIndexes }),
      toggleShowResultOnRatio: () => set({ showResultByRatio: !get().showResultByRatio }),

      viewVote: () => {
        if (voteId) useVoteStore.getState().viewVote(voteId)
      },

      toggleVoteScrap: async () => {
        // The login check runs first, so a visitor gets the login modal. A second tap during a
        // running request returns false and sends nothing.
        if (!useAppStore.getState().checkLoginAndShowModal('VOTE_SCRAP') || get().scrapping) return false
        set({ scrapping: true })
        const { updatedVote } = await useVoteStore.getState().toggleVoteScrap(voteId)
        set({ scrapping: false })
        if (updatedVote) set({ voteDetail: updatedVote })
        // False when no updated vote came back; voteDetail then stays as it was.
        return updatedVote !== null
      },

      onParticipateVoteEnd: result => {
        // The store has spread any other answer already, and more may have changed since.
        if (result === 'DELETED' || (result && isGone(result.updatedVote))) take('DELETED')
      },
    }
  })

export const [VoteDetailProvider, useVoteDetailContext, useVoteDetailStore] = createScreenStore({
  create: createVoteDetail,
  missing: 'VoteDetail 콘텍스트가 제공되지 않았습니다.',
})
