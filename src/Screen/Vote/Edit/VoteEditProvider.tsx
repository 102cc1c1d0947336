/*
 * Holds the state of one edit: the vote as published, the texts as they are now, and whether a
 * save is running. The screen's provider creates the store from the vote it opens with, the
 * sections read and change the input, and the bottom button calls editVote. A successful save is
 * passed on to the app's vote store as well.
 */
import { createStore } from 'zustand'
import { axiosEditVote } from '@/Api/votes'
import { createModalState, type ModalState } from '@/Helper/modalState'
import { createScreenStore } from '@/Helper/screenStore'
import { showBlackToast } from '@/Helper/toast'
import { BlankVote, type Vote } from '@/Model/vote'
import { useVoteStore } from '@/Store/Vote/voteStore'

/** What an author may still change. */
interface VoteEditInput {
  title: string
  content: string
  embeddedYoutubeUrl: string
}

export type VoteEditModalType = 'BLOCK_EXIT' | 'YOUTUBE_URL'

/**
 * voteDetail stays as it was published while input changes, because the validity check compares
 * the two.
 */
interface VoteEdit extends ModalState<VoteEditModalType> {
  voteDetail: Vote
  input: VoteEditInput
  editing: boolean
  setInitialInput: (vote: Vote) => void
  setInput: (change: Partial<VoteEditInput>) => void
  checkInputValidity: () => boolean
  editVote: () => Promise<{ updatedVote: Vote } | null>
}

const noInput: VoteEditInput = { title: '', content: '', embeddedYoutubeUrl: '' }

const createVoteEdit = () =>
  createStore<VoteEdit>()((set, get) => ({
    ...createModalState<VoteEditModalType>(set, get),
    modalType: 'BLOCK_EXIT',
    voteDetail: BlankVote,
    input: noInput,
    editing: false,

    // Texts the vote lacks become empty ones, so the fields get a string in any case.
    setInitialInput: vote => {
      const { title = '', content = '', embeddedYoutubeUrl = '' } = vote
      set({ voteDetail: vote, input: { title, content, embeddedYoutubeUrl } })
    },
    // Merges the change into the current input: { title: 'A' } leaves content and link as they
    // are.
    setInput: change => set({ input: { ...get().input, ...change } }),

    checkInputValidity: () => {
      const { input, voteDetail } = get()
      // Blanks don't count as a title. With title 'A' and no content, a vote published with
      // content 'B' is refused, while one published without any passes.
      const hasTitle = input.title.trim() !== ''
      // A vote that was published with a title alone may stay like that.
      if (hasTitle && (input.content.trim() || !voteDetail.content)) return true
      // Names one lack at a time, the title before the content.
      showBlackToast({ text1: hasTitle ? '내용을 입력해주세요' : '제목을 입력해주세요' })
      return false
    },

    editVote: async () => {
      // The running save is checked first, so a second press brings no toast. Nothing is awaited
      // before editing is set, so two quick presses can't both get through.
      if (get().editing || !get().checkInputValidity()) return null
      set({ editing: true })
      const { voteDetail, input } = get()
      const answer = await axiosEditVote({
        voteId: voteDetail._id,
        title: input.title.trim(),
        content: input.content.trim(),
        embeddedYoutubeUrl: input.embeddedYoutubeUrl.trim(),
      })
      if (answer) {
        showBlackToast({ text1: '투표가 수정되었습니다' })
        // Lets the rest of the app learn of the new texts, not just the screen that receives the
        // answer.
        useVoteStore.getState().spreadVoteEdited(answer.updatedVote)
      }
      // Reached with an empty answer too, which unlocks the fields for another try.
      set({ editing: false })
      return answer
    },
  }))

/** For pieces that stand outside any edit screen: they show nothing and change nothing. */
const nothingToEdit = createStore<VoteEdit>()(() => ({
  modalType: 'BLOCK_EXIT',
  modalVisible: false,
  modalCount: 0,
  voteDetail: BlankVote,
  input: noInput,
  editing: false,
  showModal: () => {},
  setModalVisible: () => {},
  setInitialInput: () => {},
  setInput: () => {},
  checkInputValidity: () => false,
  editVote: async () => null,
}))

export const [VoteEditProvider, useVoteEditContext, useVoteEditStore] = createScreenStore({
  // The input is filled before the store is handed over, so the first drawing already has the
  // vote's texts and not the blank ones.
  create: (vote: Vote) => {
    const store = createVoteEdit()
    store.getState().setInitialInput(vote)
    return store
  },
  outside: nothingToEdit,
})
