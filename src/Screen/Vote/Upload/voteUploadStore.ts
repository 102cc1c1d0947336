import { axiosUploadVoteWithImages } from '@/Api/votes'
import { countVoters } from '@/Component/Vote/voteResult'
import type { PickedImage } from '@/Device/contract'
import { gallery } from '@/Device/gallery'
import { showBlackToast } from '@/Helper/toast'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote } from '@/Model/vote'
import {
  BlankVoteUploadInput,
  getVoteUploadLogName,
  type VoteUploadInput,
  type VoteUploadLog,
  type VoteUploadOption,
} from '@/Model/voteUpload'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { makeFirebaseLogEvent, saveActionLog } from '@/Store/eventLogging'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { editTexts, findSentVote } from './sentVote'
import {
  getDraft,
  getImageSize,
  getTexts,
  getUploadCost,
  getUploadFault,
  haveSameFixedParts,
  haveSameTexts,
  isEventRunning,
  type UploadCost,
  type VoteDraft,
} from './voteDraft'

export type VoteUploadModalType =
  'CONTINUE' | 'BLOCK_EXIT' | 'CATEGORY_SELECT' | 'CONFIRM_USE_CREDIT' | 'YOUTUBE_URL'

interface VoteUploadStore {
  /** What the author did, in order. */
  voteUploadLogs: string[]
  /** The draft took an AI suggestion. */
  useAISuggestedCategory: boolean
  /** The page is to move to it: it stands below the fold, where it would be published unseen. */
  isSuggestionUnseen: boolean
  voteUploadModalVisible: boolean
  voteUploadModalType?: VoteUploadModalType

  voteUploadInput: VoteUploadInput
  contentImages: PickedImage[]
  /** The key of the next new option. */
  optionIndex: number
  options: VoteUploadOption[]

  uploadCost: UploadCost
  /** Meanwhile only what an edit can change is open: the texts and the link. */
  uploading: boolean
  /** What was written during the upload is being saved: nothing is open. */
  catchingUp: boolean
  /** A vote that was sent and never answered: it may be up, and paid for. */
  unansweredVote?: VoteDraft

  aiLoading: boolean
  imageLoading: boolean
  autoGenerating: boolean
  imageDesc: string
  aiSuggestion: unknown
  showSuggestion: boolean

  /** The upload screen has opened, for this category if it's given. */
  handleVoteUploadStart: (categoryValue?: string) => void
  appendVoteUploadLog: (name: string) => void
  wouldAskToLeave: () => boolean
  /** Whether the screen stays, since there is a draft to ask about. */
  handleBackButton: () => boolean
  setUseAISuggestedCategory: (used: boolean) => void
  setSuggestionSeen: () => void
  setVoteUploadModalVisible: (visible: boolean) => void
  showVoteUploadModal: (type: VoteUploadModalType) => void
  setVoteUploadInput: (change: Partial<VoteUploadInput>) => void

  addContentImages: () => Promise<void>
  /** By its position. */
  removeContentImage: (position: number) => void
  addOption: () => void
  // Options are told apart by their keys.
  removeOption: (index: number) => void
  updateOptionContent: (index: number, content: string) => void
  updateOptionImage: (index: number, mode?: 'DELETE') => Promise<void>
  deleteOptionImage: (index: number) => void
  /** In place of all options, with new keys. */
  setOptions: (options: Omit<VoteUploadOption, 'index'>[]) => void

  getImageSize: () => number
  /** Says what is missing, if anything is. */
  checkInputValidity: () => boolean
  /** The new vote, unless something is missing, credits are to be confirmed first, or it failed. */
  uploadVote: (options?: { skipValidationCheck: boolean }) => Promise<Vote | null>
  uploadVoteWithImages: () => Promise<Vote | null>
  clearStates: () => void

  setAiLoading: (loading: boolean) => void
  setImageLoading: (loading: boolean) => void
  setAutoGenerating: (generating: boolean) => void
  setImageDesc: (description: string) => void
  /** Nobody calls it: what the platform suggests goes into the form at once. The same holds for the next one. */
  setAiSuggestion: (suggestion: unknown) => void
  setShowSuggestion: (shown: boolean) => void
}

const MOST_OPTIONS = 20
const MOST_PICTURES_AT_ONCE = 24

const startingOptions = (): VoteUploadOption[] => [
  { index: 0, content: '' },
  { index: 1, content: '' },
]

const emptyDraft = () => ({
  voteUploadLogs: [],
  useAISuggestedCategory: false,
  isSuggestionUnseen: false,
  voteUploadModalVisible: false,
  voteUploadModalType: undefined,
  voteUploadInput: BlankVoteUploadInput,
  contentImages: [],
  optionIndex: 2,
  options: startingOptions(),
  uploadCost: { requiredCredit: 0, reasons: [] },
  uploading: false,
  catchingUp: false,
  unansweredVote: undefined,
  aiLoading: false,
  imageLoading: false,
  autoGenerating: false,
  imageDesc: '',
  aiSuggestion: null,
  showSuggestion: false,
})

/** Another one with each new draft: an answer belongs to the draft that asked for it. */
let draft = {}
export const rememberVoteDraft = () => {
  const asking = draft
  return () => asking === draft
}

/** For what comes in from elsewhere, such as a picture: a vote that is being sent takes none any more. */
export const rememberOpenDraft = () => {
  const isSameDraft = rememberVoteDraft()
  return () => isSameDraft() && !useVoteUploadStore.getState().uploading
}

export const saveVoteUploadLog = (key: VoteUploadLog) => saveActionLog({ name: getVoteUploadLogName(key) })

const makeForm = (state: VoteUploadStore) => {
  const { voteUploadInput: input } = state
  const form = new FormData()
  const texts = {
    category: input.category.value,
    voteUploadLogs: JSON.stringify(state.voteUploadLogs),
    ...getTexts(state),
    // The server reads this one as a text in quotes.
    aiSuggested: JSON.stringify(String(state.useAISuggestedCategory)),
    challenge: JSON.stringify(input.challenge),
    allowMultiChoice: JSON.stringify(input.allowMultiChoice),
    anonymous: JSON.stringify(input.anonymous),
    revealDemoInfo: JSON.stringify(input.revealDemoInfo),
    supportCommentChoice: JSON.stringify(input.supportCommentChoice),
    applyScreeningOnComment: JSON.stringify(input.applyScreeningOnComment),
    options: JSON.stringify(
      state.options.map(({ content, image }) => ({ content: content.trim(), image: image?.fileName })),
    ),
  }
  for (const [name, text] of Object.entries(texts)) form.append(name, text)
  for (const image of state.contentImages) gallery.appendToForm(form, 'contentImages', image)
  for (const { image } of state.options) if (image) gallery.appendToForm(form, 'optionImages', image)
  return form
}

/** Outlives its screen: whoever leaves finds the draft again. */
export const useVoteUploadStore = createGlobalStore<VoteUploadStore>((set, get) => {
  const hasDraft = () => {
    const { voteUploadInput: input, options, showSuggestion, aiSuggestion } = get()
    return Boolean(
      input.title ||
        input.content ||
        input.category.value ||
        options.some(({ content }) => content) ||
        showSuggestion ||
        aiSuggestion,
    )
  }

  const note = (key: VoteUploadLog) => get().appendVoteUploadLog(getVoteUploadLogName(key))

  /** One entry for each stretch of typing. */
  const noteTyping = (key: VoteUploadLog) => {
    if (get().voteUploadLogs.at(-1) !== getVoteUploadLogName(key)) note(key)
  }

  /** The form offers no challenge once the event is over, so nobody could take it back there. */
  const giveUpEndedChallenge = () => {
    const isOver = !isEventRunning(useDynamicVoteConstant.getState().onGoingEvent)
    if (!get().voteUploadInput.challenge || !isOver) return
    get().setVoteUploadInput({ challenge: false })
    // It names a price for it.
    get().setVoteUploadModalVisible(false)
  }

  const changeOption = (index: number, change: Partial<VoteUploadOption>) =>
    set({
      options: get().options.map(option => (option.index === index ? { ...option, ...change } : option)),
    })

  return {
    ...emptyDraft(),

    handleVoteUploadStart: categoryValue => {
      // The screen from which a pressed message led here may still lie below, with its modal open.
      get().setVoteUploadModalVisible(false)
      // What is being sent is no draft: it becomes one again if it fails.
      if (get().uploading) return
      if (hasDraft()) return get().showVoteUploadModal('CONTINUE')
      const category = useDynamicVoteConstant
        .getState()
        .VOTE_CATEGORIES_V2.find(({ value, uploadable }) => value === categoryValue && uploadable)
      if (category) get().setVoteUploadInput({ category })
    },

    appendVoteUploadLog: name => set({ voteUploadLogs: [...get().voteUploadLogs, name] }),

    // What is being sent can't be cancelled any more, and stays as a draft if it fails.
    wouldAskToLeave: () => !get().uploading && hasDraft(),
    handleBackButton: () => {
      if (!get().wouldAskToLeave()) return false
      get().showVoteUploadModal('BLOCK_EXIT')
      return true
    },

    setUseAISuggestedCategory: used => set({ useAISuggestedCategory: used, isSuggestionUnseen: used }),
    setSuggestionSeen: () => set({ isSuggestionUnseen: false }),
    setVoteUploadModalVisible: voteUploadModalVisible => set({ voteUploadModalVisible }),
    showVoteUploadModal: voteUploadModalType => set({ voteUploadModalType, voteUploadModalVisible: true }),

    setVoteUploadInput: change => {
      if ('title' in change) noteTyping('EDIT_TITLE')
      if ('content' in change) noteTyping('EDIT_CONTENT')
      const anonymous = change.category?.anonymous && { anonymous: true }
      set({ voteUploadInput: { ...get().voteUploadInput, ...change, ...anonymous } })
    },

    addContentImages: async () => {
      const isOpen = rememberOpenDraft()
      const picked = await gallery.getGalleryImages({ sectionLimit: MOST_PICTURES_AT_ONCE })
      if (picked.length === 0 || !isOpen()) return
      note('ADD_CONTENT_IMAGE')
      set({ contentImages: [...get().contentImages, ...picked] })
    },
    removeContentImage: position => {
      note('REMOVE_CONTENT_IMAGE')
      set({ contentImages: get().contentImages.filter((_, place) => place !== position) })
    },

    addOption: () => {
      const { options, optionIndex } = get()
      if (options.length >= MOST_OPTIONS)
        return showBlackToast({ text1: `선택지는 ${MOST_OPTIONS}개까지 가능합니다` })
      set({ options: [...options, { index: optionIndex, content: '' }], optionIndex: optionIndex + 1 })
    },
    removeOption: index => set({ options: get().options.filter(option => option.index !== index) }),
    updateOptionContent: (index, content) => {
      noteTyping('EDIT_OPTION')
      changeOption(index, { content })
    },
    updateOptionImage: async (index, mode) => {
      if (mode === 'DELETE') return get().deleteOptionImage(index)
      const isOpen = rememberOpenDraft()
      const [image] = await gallery.getGalleryImages()
      if (image && isOpen()) changeOption(index, { image })
    },
    deleteOptionImage: index => changeOption(index, { image: undefined }),
    setOptions: options =>
      set({ options: options.map((option, index) => ({ ...option, index })), optionIndex: options.length }),

    getImageSize: () => getImageSize(get()),

    checkInputValidity: () => {
      const fault = getUploadFault(get(), useDynamicVoteConstant.getState().maxVoteImageSize)
      if (fault) showBlackToast({ text1: fault })
      return !fault
    },

    uploadVote: async ({ skipValidationCheck } = { skipValidationCheck: false }) => {
      if (get().uploading) return null
      if (!skipValidationCheck) {
        if (!get().checkInputValidity()) return null
        const uploadCost = getUploadCost(get().voteUploadInput, useDynamicVoteConstant.getState())
        set({ uploadCost })
        if (uploadCost.requiredCredit > 0) {
          get().showVoteUploadModal('CONFIRM_USE_CREDIT')
          return null
        }
      }
      const isSameDraft = rememberVoteDraft()
      set({ uploading: true })
      const vote = await get().uploadVoteWithImages()
      if (isSameDraft()) set({ uploading: false })
      return vote
    },

    uploadVoteWithImages: async () => {
      const isSameDraft = rememberVoteDraft()
      const isSameMember = rememberMember()

      /** Edits the vote until it has all that was written since it was sent. Null: an edit can't bring it there. */
      const catchUp = async (vote: Vote, sent: VoteDraft): Promise<Vote | null> => {
        const present = getDraft(get())
        if (!isSameDraft()) return vote
        if (!haveSameFixedParts(sent, present)) return null
        if (haveSameTexts(sent, present)) return vote
        const texts = getTexts(present)
        if (!texts.title || countVoters(vote) > 0) return null
        set({ catchingUp: true })
        const edited = await editTexts(vote._id, texts)
        if (isSameDraft()) set({ catchingUp: false })
        return edited && catchUp(edited, present)
      }

      const publish = async (sentVote: Vote, sent: VoteDraft) => {
        if (!isSameMember()) return null
        makeFirebaseLogEvent(VOTE_LOGS.upload.complete)
        const vote = await catchUp(sentVote, sent)
        if (!isSameMember()) return null
        useVoteStore.getState().spreadVoteUploaded({ vote: vote ?? sentVote })
        refreshCredit()
        if (!isSameDraft()) return vote
        if (vote) get().clearStates()
        else {
          set({ unansweredVote: undefined, voteUploadModalVisible: false })
          showBlackToast({
            text1: '처음 보낸 투표가 이미 올라갔습니다.\n다시 올리면 지금 내용이 새 투표로 올라갑니다',
            visibilityTime: 5_000,
          })
        }
        return vote
      }
      const fail = () => {
        if (isSameMember()) showBlackToast({ text1: '투표 업로드에 실패했습니다' })
        return null
      }

      const { unansweredVote } = get()
      if (unansweredVote) {
        const found = await findSentVote(unansweredVote)
        if (found) return publish(found, unansweredVote)
        if (found === null) return fail()
      }

      const sent = getDraft(get())
      const reply = await axiosUploadVoteWithImages(makeForm(get()))
      if (reply === null) {
        if (isSameDraft()) giveUpEndedChallenge()
        return null
      }
      if (reply !== 'SERVER_ERROR' && reply.newVote) return publish(reply.newVote, sent)

      if (isSameDraft()) set({ unansweredVote: sent })
      const found = await findSentVote(sent)
      return found ? publish(found, sent) : fail()
    },

    clearStates: () => {
      draft = {}
      set(emptyDraft())
    },

    setAiLoading: aiLoading => set({ aiLoading }),
    setImageLoading: imageLoading => set({ imageLoading }),
    setAutoGenerating: autoGenerating => set({ autoGenerating }),
    setImageDesc: imageDesc => set({ imageDesc }),
    setAiSuggestion: aiSuggestion => set({ aiSuggestion }),
    setShowSuggestion: showSuggestion => set({ showSuggestion }),
  }
})

// A visitor's draft stays through the login.
whenMemberLeaves(() => useVoteUploadStore.getState().clearStates())
