/*
 * Loads the open project's comments page by page, sends new comments and answers, and reports
 * those of others. Pages and uploads meet in `researchDetailComments`: a page is asked for behind
 * `lastPagedCommentId`, while a new comment joins the end of the list without moving that cursor.
 * After each wait the code asks whether its opening or its page request still counts before it
 * touches the state. Clearing, which the screen store does when an opening is reset, outdates
 * whatever is still under way.
 */
import type { Find } from '@/Api/answer'
import {
  axiosGetResearchComments,
  axiosLookAtResearchComments,
  axiosReportResearchComment,
  axiosReportResearchReply,
  axiosUploadResearchComment,
  axiosUploadResearchReply,
} from '@/Api/researches'
import { appendCommentPage } from '@/Helper/commentPages'
import { createHeldPage } from '@/Helper/heldPage'
import { newestOnly } from '@/Helper/newestOnly'
import { getReportText } from '@/Helper/reportText'
import { showBlackToast } from '@/Helper/toast'
import { ResearchCommentReportOptions } from '@/Model/enumerations'
import type { Research, ResearchCommentEntry, ResearchReplyEntry } from '@/Model/research'
import { createCommentSending } from '@/Store/commentSending'
import { createGlobalStore } from '@/Store/globalStore'
import { useUserStore } from '@/Store/Member/userStore'
import { refreshResearch } from './refreshResearch'
import {
  type ResearchDetailModalType,
  rememberOpening,
  useResearchDetailScreenStore,
} from './researchDetailScreenStore'
import { useResearchStore } from './researchStore'

/**
 * The empty object means that nothing is being reported, so a target is recognised by having an
 * `_id`.
 */
type Nothing = Record<string, never>
type Written = ResearchCommentEntry | ResearchReplyEntry

interface ResearchDetailCommentStore {
  researchDetailComments: ResearchCommentEntry[]
  /** The last comment that a page brought: the next page is asked for behind it. */
  lastPagedCommentId?: string
  /**
   * Stays true while a loaded page is held back, so no further page is asked for until that one is
   * let in.
   */
  commentLoading: boolean
  /**
   * Set once a page brings no comment that the list does not already hold.
   */
  noMoreComments: boolean
  /** Lets the next page in, which has come but would push a new comment out of sight. */
  showNextPage?: () => void

  /** What the input answers; null for a comment of its own. */
  targetCommentOrReply: Written | null
  commentInput: string
  commentUploading: boolean

  reportTargetComment: ResearchCommentEntry | Nothing
  reportTargetReply: ResearchReplyEntry | Nothing
  researchCommentReportOptions: readonly string[]
  /**
   * Holds one index at most, since a press replaces the earlier choice.
   */
  selectedCommentReportOptionIndexes: number[]
  commentReportEtcOptionInput: string
  reporting: boolean

  getResearchDetailComments: (researchId: string, options?: { scrollToBottom?: boolean }) => Promise<void>
  setTargetCommentOrReply: (target: Written | null) => void
  setCommentInput: (input: string) => void
  setReportTargetComment: (comment: ResearchCommentEntry) => void
  setReportTargetReply: (reply: ResearchReplyEntry) => void
  setCommentReportEtcOptionInput: (input: string) => void
  onPressCommentReportOption: (index: number) => void
  uploadComment: () => Promise<void>
  uploadReply: () => Promise<void>
  addComment: (comment: ResearchCommentEntry) => void
  addReply: (reply: ResearchReplyEntry) => void
  reportResearchComment: () => Promise<void>
  clearCommentInputStates: () => void
  clearCommentReportStates: () => void
  clearResearchDetailCommentStates: () => void
}

/** Milliseconds that new rows get to find their place before the list scrolls to them. */
const PAGE_SETTLES = 500
const NEW_COMMENT_SETTLES = 200

const isReply = (target: Written): target is ResearchReplyEntry => 'commentId' in target

/** Comments that were asked for before the list was emptied belong to a screen that has closed. */
const askForPage = newestOnly()

/** Unless another one has taken its place meanwhile. */
const hideModal = (type: ResearchDetailModalType) => {
  const { researchDetailModalType, setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  // The type outlasts the hiding, so this may hide a modal that is already hidden, which changes
  // nothing.
  if (researchDetailModalType === type) setResearchDetailModalVisible(false)
}

const scrollToEnd = () => {
  // An open modal keeps the list where it is, with 'BEFORE_CONFIRM' as the exception. Visibility
  // has to be asked too, because the type of the last modal remains after it closes.
  const { researchDetailModalVisible, researchDetailModalType, flatListRef } =
    useResearchDetailScreenStore.getState()
  if (!researchDetailModalVisible || researchDetailModalType === 'BEFORE_CONFIRM')
    flatListRef.current?.scrollToEnd()
}

/** What was found in place of an answer may have come with a page by then. */
const add = <Entry extends Written>(entry: Entry, entries: Entry[] = []) =>
  entries.some(({ _id }) => _id === entry._id) ? entries : [...entries, entry]

const createSending = () => createCommentSending<Written>()
/** Remembers words without an answer as long as their project is open. */
let sendOnce = createSending()

/**
 * A direct answer brings the updated project along; an entry that `find` came upon stands alone.
 */
type Uploaded =
  | { updatedResearch: Research; newComment: ResearchCommentEntry }
  | { updatedResearch: Research; newReply: ResearchReplyEntry }
  | Written

const entryOf = (reply: Uploaded) => {
  if ('newComment' in reply) return reply.newComment
  return 'newReply' in reply ? reply.newReply : reply
}

export const useResearchDetailCommentStore = createGlobalStore<ResearchDetailCommentStore>((set, get) => {
  // Puts the function that lets a held page in into the state, where the screen can call it.
  const nextPage = createHeldPage(showNextPage => set({ showNextPage }))

  /** For the open project; with `parentId` it is an answer to that comment. */
  const upload = async (
    { researchId, content, parentId }: { researchId: string; content: string; parentId?: string },
    post: (find: Find<Written>) => Promise<Uploaded | null>,
  ) => {
    const isStillOpen = rememberOpening()
    set({ commentUploading: true })
    // Read before the request, so `held` is what was known before these words were sent, answers
    // included. An answer hangs under its comment and not behind the last page, hence no `behind`
    // for it.
    const { researchDetailComments, lastPagedCommentId } = get()
    const sending = {
      content,
      parentId,
      authorId: useUserStore.getState().user._id,
      held: researchDetailComments.flatMap(comment => [comment, ...(comment.replies ?? [])]),
      behind: parentId ? undefined : lastPagedCommentId,
      // Only looks: pages read here go to the sending and leave the list and its cursor alone.
      getPage: (commentId?: string) => axiosLookAtResearchComments({ researchId, commentId }),
    }
    const reply = await sendOnce(sending, post)
    // Done even if the screen has closed, since the change concerns the project elsewhere too. An
    // entry found alone brings no project, so that is fetched without waiting for it.
    if (reply && 'updatedResearch' in reply)
      useResearchStore.getState().spreadResearchUpdated(reply.updatedResearch)
    else if (reply) refreshResearch(researchId)
    // Clearing has already reset `commentUploading`, and by now it may belong to an upload for
    // another opening.
    if (!isStillOpen()) return
    set({ commentUploading: false })
    // The input and its modal stay as they are, so the author can send the same words again.
    if (!reply) return
    const entry = entryOf(reply)
    if (isReply(entry)) get().addReply(entry)
    else {
      get().addComment(entry)
      // Only for a comment, which stands at the end where a page would move it; an answer stays
      // under its comment.
      nextPage.hold(true)
      setTimeout(() => {
        if (isStillOpen()) scrollToEnd()
      }, NEW_COMMENT_SETTLES)
    }
    get().clearCommentInputStates()
  }

  return {
    researchDetailComments: [],
    commentLoading: false,
    noMoreComments: false,
    targetCommentOrReply: null,
    commentInput: '',
    commentUploading: false,
    reportTargetComment: {},
    reportTargetReply: {},
    researchCommentReportOptions: ResearchCommentReportOptions,
    selectedCommentReportOptionIndexes: [],
    commentReportEtcOptionInput: '',
    reporting: false,

    getResearchDetailComments: async (researchId, { scrollToBottom } = {}) => {
      // Both flags are read before anything is awaited, so two calls in a row lead to one request.
      if (get().noMoreComments || get().commentLoading) return
      const isNewest = askForPage()
      const commentId = get().lastPagedCommentId
      set({ commentLoading: true })
      const page = await axiosGetResearchComments({ researchId, commentId })
      // Leaves `commentLoading` alone as well: it was reset by the clearing and may since have
      // been set by a newer request.
      if (!isNewest()) return
      if (!page) {
        // Whoever asks for it again wants it.
        nextPage.hold(false)
        return set({ commentLoading: false })
      }
      // With a and b held, a page of b and c counts as more because of c; a page of b alone, or an
      // empty one, ends the paging.
      const isMore = page.some(({ _id }) => get().researchDetailComments.every(held => held._id !== _id))
      // May run long after the page came, so it reads the list anew and keeps comments that were
      // added in between.
      const letIn = () => {
        // What was written before the first page came stands behind it.
        const leadsToEnd = scrollToBottom || (!commentId && get().researchDetailComments.length > 0)
        // The cursor follows the page and not the list: after a page ending in c5 it is c5, even
        // if the viewer's own c9 stands below. An empty page keeps the old cursor.
        set({
          commentLoading: false,
          researchDetailComments: appendCommentPage(get().researchDetailComments, page, commentId),
          lastPagedCommentId: page.at(-1)?._id ?? commentId,
          noMoreComments: !isMore,
        })
        if (leadsToEnd)
          setTimeout(() => {
            if (isNewest()) scrollToEnd()
          }, PAGE_SETTLES)
      }
      // The first page is never held, nor is one without news, which must get in to set
      // `noMoreComments` and end the loading.
      if (commentId && isMore) nextPage.whenWanted(letIn)
      else letIn()
    },

    setTargetCommentOrReply: targetCommentOrReply => set({ targetCommentOrReply }),
    setCommentInput: commentInput => set({ commentInput }),
    setReportTargetComment: reportTargetComment => set({ reportTargetComment }),
    setReportTargetReply: reportTargetReply => set({ reportTargetReply }),
    setCommentReportEtcOptionInput: commentReportEtcOptionInput => set({ commentReportEtcOptionInput }),
    onPressCommentReportOption: index => set({ selectedCommentReportOptionIndexes: [index] }),

    uploadComment: async () => {
      const { commentUploading, commentInput: content } = get()
      if (commentUploading) return
      const comment = { researchId: useResearchDetailScreenStore.getState().researchDetail._id, content }
      await upload(comment, find => axiosUploadResearchComment(comment, find))
    },

    uploadReply: async () => {
      const { targetCommentOrReply: target, commentUploading, commentInput: content } = get()
      if (commentUploading || !target) return
      const { researchId, authorId: targetUserId } = target
      // Answers are one level deep: answering r1 under c1 posts to c1, while `targetUserId` still
      // names the author of r1.
      const commentId = isReply(target) ? target.commentId : target._id
      await upload({ researchId, content, parentId: commentId }, find =>
        axiosUploadResearchReply({ researchId, commentId, targetUserId, content }, find),
      )
    },

    addComment: comment => set({ researchDetailComments: add(comment, get().researchDetailComments) }),
    // An answer whose comment is not in the list changes nothing visible.
    addReply: reply =>
      set({
        researchDetailComments: get().researchDetailComments.map(comment =>
          comment._id === reply.commentId ? { ...comment, replies: add(reply, comment.replies) } : comment,
        ),
      }),

    reportResearchComment: async () => {
      const {
        reporting,
        researchCommentReportOptions: options,
        reportTargetComment,
        reportTargetReply,
      } = get()
      if (reporting) return
      const [chosen] = get().selectedCommentReportOptionIndexes
      // Compares with undefined because index 0 is a valid choice.
      if (chosen === undefined) return showBlackToast({ text1: '신고 항목을 선택해주세요' })
      const isStillOpen = rememberOpening()
      set({ reporting: true })
      const content = getReportText(options, chosen, get().commentReportEtcOptionInput)
      let taken = false
      // A comment goes before an answer if both are set; with neither, `taken` stays false and
      // nothing is sent.
      if ('_id' in reportTargetComment)
        taken = await axiosReportResearchComment({
          comment: reportTargetComment as ResearchCommentEntry,
          content,
        })
      else if ('_id' in reportTargetReply)
        taken = await axiosReportResearchReply({ reply: reportTargetReply as ResearchReplyEntry, content })
      // Shown even after the screen has closed, whereas the state below is touched only for the
      // same opening.
      if (taken) showBlackToast({ text1: '댓글 신고가 성공적으로 처리되었습니다.' })
      if (!isStillOpen()) return
      set({ reporting: false })
      if (taken) get().clearCommentReportStates()
    },

    clearCommentInputStates: () => {
      hideModal('COMMENT')
      set({ targetCommentOrReply: null, commentInput: '' })
    },

    clearCommentReportStates: () => {
      hideModal('REPORT_COMMENT')
      set({
        selectedCommentReportOptionIndexes: [],
        commentReportEtcOptionInput: '',
        reportTargetComment: {},
        reportTargetReply: {},
      })
    },

    clearResearchDetailCommentStates: () => {
      // Called only for its effect: requests and scroll timers from before are no longer the
      // newest.
      askForPage()
      sendOnce = createSending()
      // Has to come before the `set`, which then wipes whatever releasing a held page may still
      // write.
      nextPage.hold(false)
      set({
        researchDetailComments: [],
        lastPagedCommentId: undefined,
        noMoreComments: false,
        showNextPage: undefined,
        commentLoading: false,
        commentUploading: false,
        reporting: false,
      })
      get().clearCommentInputStates()
      get().clearCommentReportStates()
    },
  }
})
