import { createContext, createRef, type ReactNode, useState } from 'react'
import { createStore, type StoreApi, useStore } from 'zustand'
import {
  axiosGetVoteComments,
  axiosReportVoteComment,
  axiosToggleVoteCommentReaction,
  axiosUploadVoteComment,
} from '@/Api/votes'
import { keyboard } from '@/Device/keyboard'
import { appendCommentPage } from '@/Helper/commentPages'
import { newestOnly } from '@/Helper/newestOnly'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { VoteComment } from '@/Model/vote'
import { useAppStore } from '@/Store/appStore'
import { useCreditHistoryStore } from '@/Store/creditHistoryStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useUserStore } from '@/Store/userStore'
import { useVoteStore } from '@/Store/voteStore'
import { sortComments } from './sortComments'
import { useProvidedStore } from './useProvidedStore'
import { useVoteDetailStore } from './VoteDetailProvider'
import type { VoteDetail, VoteDetailComments } from './voteDetail'

/** Milliseconds that new rows get to find their place before the list scrolls to them. */
const FIRST_PAGE_SETTLES = 500
const NEW_COMMENT_SETTLES = 200
/** How long the way to it takes at most. */
const NEW_COMMENT_IS_SHOWN = 2_000

const without = <Entry extends { _id: string }>(entries: Entry[], others: Entry[]) =>
  entries.filter(({ _id }) => !others.some(other => other._id === _id))

export const createVoteDetailComments = (detail: StoreApi<VoteDetail>, scrollToComment = false) =>
  createStore<VoteDetailComments>()((set, get) => {
    const startList = newestOnly()
    /** Whether the comments are still those of the last first page. */
    let isSameList = startList()
    /** The last comment that a page brought: the next page begins behind it. */
    let cursor: string | undefined
    let noMoreComments = false
    /** The list scrolls to the end for a comment just written, not for the next page. */
    let showsNewComment = false

    /** Puts a row below the list's upper edge, by as much as given. */
    const scrollToRow = (index: number, distance = 0) => {
      if (index < 0) return
      get().commentListRef.current?.scrollToIndex({ index, animated: true, viewOffset: -distance })
    }
    const rowOf = (comment: VoteComment) => sortComments(get()).findIndex(({ _id }) => _id === comment._id)

    const isUploadable = () =>
      useUserStore.getState().isLoggedIn() || detail.getState().voteDetail.allowNonMemberComment === true
    const checkLogin = useAppStore.getState().checkLoginAndShowModal

    return {
      commentLoading: false,
      gettingNewer: false,
      pageOnDemand: false,
      commentUploading: false,
      fixedComments: [],
      comments: [],
      replies: [],
      commentReactions: [],
      commentInput: '',
      commentAnonymous: false,
      commentListRef: createRef(),
      commentInputRef: createRef(),

      getComments: async () => {
        isSameList = startList()
        const isNewest = isSameList
        const before = get()
        set({ commentLoading: true, gettingNewer: false, pageOnDemand: false })
        const page = await axiosGetVoteComments(detail.getState().voteId)
        if (!isNewest()) return
        set({ commentLoading: false, pageOnDemand: !page })
        if (!page) return
        cursor = page.comments.at(-1)?._id
        noMoreComments = page.comments.length === 0
        // What was posted while the page was on its way stays.
        set({
          ...page,
          comments: appendCommentPage(without(get().comments, before.comments), page.comments, undefined),
          replies: appendCommentPage(without(get().replies, before.replies), page.replies, undefined),
        })
        if (scrollToComment && sortComments(get()).length > 0) {
          setTimeout(() => scrollToRow(0), FIRST_PAGE_SETTLES)
        }
      },

      getNewerComments: async () => {
        const { commentLoading, gettingNewer } = get()
        if (commentLoading || gettingNewer || noMoreComments || get().comments.length === 0) return
        showsNewComment = false
        const isWanted = isSameList
        set({ gettingNewer: true, pageOnDemand: false })
        const page = await axiosGetVoteComments(detail.getState().voteId, { commentId: cursor })
        if (!isWanted()) return
        set({ gettingNewer: false, pageOnDemand: !page })
        if (!page) return
        if (page.comments.length === 0) {
          noMoreComments = true
          return
        }
        const { comments, replies, commentReactions } = get()
        set({
          comments: appendCommentPage(comments, page.comments, cursor),
          replies: [...without(replies, page.replies), ...page.replies],
          commentReactions: [...without(commentReactions, page.commentReactions), ...page.commentReactions],
        })
        cursor = page.comments.at(-1)?._id
      },

      onReachEnd: () => {
        if (showsNewComment) set({ pageOnDemand: get().comments.length > 0 && !noMoreComments })
        else get().getNewerComments()
      },

      setCommentState: vote => set({ commentAnonymous: vote.anonymous }),
      setCommentInput: commentInput => set({ commentInput }),
      toggleCommentAnonymous: () => set({ commentAnonymous: !get().commentAnonymous }),
      setTargetComment: targetComment => {
        set({ targetComment })
        if (targetComment) scrollToRow(rowOf(targetComment), 80)
      },
      setReportTargetComment: reportTargetComment => set({ reportTargetComment }),
      setMultiAccount: multiAccount => set({ multiAccount }),

      uploadComment: async () => {
        if (get().commentUploading) return
        set({ commentUploading: true })
        const { voteId } = detail.getState()
        const { commentInput, commentAnonymous, targetComment } = get()
        const { gender, birthday } = useUserStore.getState().userProperty
        const participation = useVoteStore.getState().voteParticipations.find(each => each.voteId === voteId)
        const reply = await axiosUploadVoteComment({
          voteId,
          content: commentInput,
          anonymous: commentAnonymous,
          parentCommentId: targetComment?.parentCommentId ?? targetComment?._id,
          pushTargetCommentId: targetComment?._id,
          selectedOptionIndexes: participation?.selectedOptionIndexes,
          gender,
          birthday,
        })
        set({ commentUploading: false })
        if (!reply) return

        const { updatedVote, newComment } = reply
        keyboard.dismiss()
        makeFirebaseLogEvent(targetComment ? VOTE_LOGS.detail.upload_reply : VOTE_LOGS.detail.upload_comment)
        detail.getState().setVoteDetail(updatedVote)
        useVoteStore.getState().spreadUpdatedVote(updatedVote)
        if (newComment.creditReceived) {
          detail.getState().showModal({ modalType: 'CREDIT_EVENT' })
          useCreditHistoryStore.getState().getNewerCreditHistories()
        }

        if (targetComment) set({ replies: [...without(get().replies, [newComment]), newComment] })
        else {
          showsNewComment = true
          setTimeout(() => {
            showsNewComment = false
          }, NEW_COMMENT_IS_SHOWN)
          set({ comments: [...without(get().comments, [newComment]), newComment] })
        }
        setTimeout(
          () => scrollToRow(targetComment ? rowOf(targetComment) : sortComments(get()).length - 1),
          NEW_COMMENT_SETTLES,
        )
        // Words that were written meanwhile belong to the next comment, and so does another target.
        const present = get()
        set({
          commentInput: present.commentInput === commentInput ? '' : present.commentInput,
          targetComment: present.targetComment === targetComment ? undefined : present.targetComment,
          commentAnonymous: false,
          multiAccount: undefined,
        })
      },

      onPressCommentInput: () => {
        if (isUploadable()) get().commentInputRef.current?.focus()
        else checkLogin('VOTE_COMMENT')
      },
      onPressAddComment: comment => {
        if (!isUploadable() && !checkLogin('VOTE_COMMENT')) return
        set({ targetComment: comment })
        scrollToRow(rowOf(comment), 10)
        get().commentInputRef.current?.focus()
      },
      onPressChooseComment: comment => {
        get().setTargetComment(comment)
        detail.getState().showModal({ modalType: 'CHOOSE_COMMENT' })
      },
      onPressReportComment: comment => {
        if (!checkLogin('VOTE_REPORT')) return
        set({ reportTargetComment: comment })
        detail.getState().showModal({ modalType: 'REPORT_COMMENT' })
      },

      reportComment: async ({ reason }) => {
        const { reportTargetComment } = get()
        return reportTargetComment
          ? axiosReportVoteComment({ commentId: reportTargetComment._id, reason })
          : false
      },

      toggleVoteCommentReaction: async ({ comment, type, commentReactionId }) => {
        if (!checkLogin('VOTE_COMMENT_REACTION')) return
        const reply = await axiosToggleVoteCommentReaction({
          voteId: detail.getState().voteId,
          commentId: comment._id,
          commentAuthorId: comment.authorId,
          type,
        })
        if (!reply) return
        const { updatedVoteComment, newVoteCommentReaction } = reply
        const update = (entries: VoteComment[]) =>
          entries.map(entry =>
            entry._id === comment._id ? { ...entry, likeNum: updatedVoteComment.likeNum } : entry,
          )
        const { comments, replies, commentReactions } = get()
        const others = commentReactions.filter(({ _id }) => _id !== commentReactionId)
        set({
          comments: update(comments),
          replies: update(replies),
          commentReactions: newVoteCommentReaction ? [...others, newVoteCommentReaction] : others,
        })
      },
    }
  })

const VoteDetailCommentContext = createContext<StoreApi<VoteDetailComments> | null>(null)

/** For what doesn't draw everything: this context changes with each letter that is typed. */
export const useVoteDetailCommentStore = () => useProvidedStore(VoteDetailCommentContext, 'VoteDetailComment')
export const useVoteDetailCommentContext = () => useStore(useVoteDetailCommentStore())

interface Props {
  /** Leads to the first comment once there are any. */
  scrollToComment?: boolean
  children: ReactNode
}

export const VoteDetailCommentProvider = ({ scrollToComment, children }: Props) => {
  const detail = useVoteDetailStore()
  const [store] = useState(() => createVoteDetailComments(detail, scrollToComment))
  return <VoteDetailCommentContext value={store}>{children}</VoteDetailCommentContext>
}
