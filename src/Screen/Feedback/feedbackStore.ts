import { axiosGetFeedback, axiosUploadFeedback } from '@/Api/operation'
import { newestOnly } from '@/Helper/newestOnly'
import { showBlackToast } from '@/Helper/toast'
import type { Feedback } from '@/Model/feedback'
import { createGlobalStore, whenMemberLeaves } from '@/Store/globalStore'

interface FeedbackInput {
  title: string
  /** A value of the feedback types; empty until one is chosen. */
  type: string
  content: string
}

interface FeedbackStore {
  /** Kept while the member is elsewhere. */
  feedbackUploadInput: FeedbackInput
  setFeedbackUploadInput: (input: Partial<FeedbackInput>) => void
  uploading: boolean
  /** True when the feedback was taken. */
  uploadFeedback: () => Promise<boolean>
  feedbacks: Feedback[]
  getFeedbacks: () => Promise<void>
}

const noInput: FeedbackInput = { title: '', type: '', content: '' }

/** Whoever writes next doesn't want the answer to what a former member wrote. */
const send = newestOnly()

export const useFeedbackStore = createGlobalStore<FeedbackStore>((set, get) => ({
  feedbackUploadInput: noInput,
  setFeedbackUploadInput: input => set({ feedbackUploadInput: { ...get().feedbackUploadInput, ...input } }),

  uploading: false,
  uploadFeedback: async () => {
    if (get().uploading) return false
    const isNewest = send()
    set({ uploading: true })
    const reply = await axiosUploadFeedback(get().feedbackUploadInput)
    if (!isNewest()) return false
    set({ uploading: false })
    if (!reply) return false
    set({ feedbackUploadInput: noInput })
    showBlackToast({
      text1: '톨바너님의 소중한 의견이 정상적으로 접수되었습니다\n🙇🏻대단히 감사합니다🙇🏻',
      visibilityTime: 4000,
    })
    return true
  },

  feedbacks: [],
  getFeedbacks: async () => {
    const feedbacks = await axiosGetFeedback()
    if (feedbacks) set({ feedbacks })
  },
}))

whenMemberLeaves(() => {
  send()
  useFeedbackStore.setState({ feedbackUploadInput: noInput, uploading: false, feedbacks: [] })
})
