/*
 * Keeps the state of the comments under one vote: loaded pages, pinned and newly posted comments,
 * replies, reactions and the draft in the input. Pages come through createPages, whose accept step
 * merges each answer with what was posted meanwhile, and sortComments turns the separate lists
 * into the rows on the screen. A sending runs from uploadComment through sendOnce into these
 * lists, the detail store and the vote store. The draft belongs to the member who wrote it, so
 * followMember must be running for a change of member to reset it and load again.
 */
import { createRef, type ReactNode } from 'react'
import { createStore, type StoreApi } from 'zustand'
import {
  axiosGetVoteComments,
  axiosLookAtVoteComments,
  axiosReportVoteComment,
  axiosToggleVoteCommentReaction,
  axiosUploadVoteComment,
} from '@/Api/votes'
import { keyboard } from '@/Device/keyboard'
import { createHeldPage } from '@/Helper/heldPage'
import { isAuthor } from '@/Helper/isAuthor'
import { newestOnly } from '@/Helper/newestOnly'
import { createPages, noPages } from '@/Helper/pages'
import { createScreenStore } from '@/Helper/screenStore'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { VoteComment } from '@/Model/vote'
import { useAppStore } from '@/Store/appStore'
import { createCommentSending } from '@/Store/commentSending'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { useUserStore } from '@/Store/Member/userStore'
import { refreshVote } from '@/Store/Vote/findVoteChange'
import { useVoteStore } from '@/Store/Vote/voteStore'
import { sortComments, without } from './sortComments'
import { useVoteDetailStore } from './VoteDetailProvider'
import type { VoteDetail, VoteDetailComments } from './voteDetail'

/** Milliseconds that new rows get to find their place before the list scrolls to them. */
const FIRST_PAGE_SETTLES = 500
const NEW_COMMENT_SETTLES = 200

interface Opening {
  detail: StoreApi<VoteDetail>
  /** Leads to the first comment once there are any. */
  scrollToComment?: boolean
}

/**
 * One store per opened vote. The variables beside the state are not rendered and therefore stay
 * outside it.
 */
export const createVoteDetailComments = ({ detail, scrollToComment = false }: Opening) =>
  createStore<VoteDetailComments>()((set, get) => {
    /** The switch for anonymity has been pressed. */
    let isSwitched = false
    const nextPage = createHeldPage(showNextPage => set({ showNextPage }))
    let leadsToComments = scrollToComment
    /** Each member begins a draft of their own. */
    const beginDraft = newestOnly()
    const sendOnce = createCommentSending<VoteComment>()
    // The check for the draft at hand. uploadComment keeps the one it started with and asks it
    // after the answer, when another member may have begun a new draft.
    let isSameDraft = beginDraft()

    /** Puts a row below the list's upper edge, by as much as given. */
    const scrollToRow = (index: number, distance = 0) => {
      // A row that isn't found gives -1, and so does the last row of an empty list; neither leads
      // to a scroll.
      if (index < 0) return
      get().commentListRef.current?.scrollToIndex({ index, animated: true, viewOffset: -distance })
    }
    // Uses the order in which the list shows its rows, so the index fits what is on the screen.
    const rowOf = (comment: VoteComment) => sortComments(get()).findIndex(({ _id }) => _id === comment._id)

    // A newly posted comment stands behind all others, which makes the last row the right one.
    const scrollToNewComment = () => scrollToRow(sortComments(get()).length - 1)

    const isOwnAnonymous = ({ anonymous, authorId }: VoteComment) =>
      anonymous && isAuthor(useUserStore.getState().user._id, authorId)

    const pages = createPages<VoteComment>({
      read: () => get().comments,
      write: changed => {
        set({ comments: { ...get().comments, ...changed } })
        // New rows may contain an anonymous comment of the member's own, so the switch is worked
        // out again after each write.
        get().setCommentState(detail.getState().voteDetail)
      },
      load: async last => {
        // The state at the moment of asking. Comparing it with the state at the answer shows what
        // was added in between.
        const before = get()
        const page = await axiosGetVoteComments(detail.getState().voteId, last && { commentId: last._id })
        if (!page) {
          // Whoever asks for it again wants it.
          nextPage.hold(false)
          return null
        }
        // Rows that are already shown as posted don't count, so a page with nothing else in it is
        // not held back.
        const isMore = without(page.comments, get().postedComments).length > 0
        // Waits here if the page is held, until somebody asks for it. The first page never waits.
        if (last && isMore) await new Promise<void>(nextPage.whenWanted)
        // Returned and not run at once, so that a page overtaken by a fresh first page can be
        // dropped without having touched the lists. The state is read again inside, as the wait
        // above may have been long.
        const accept = () => {
          const { postedComments, replies, commentReactions } = get()
          if (last)
            set({
              replies: [...without(replies, page.replies), ...page.replies],
              commentReactions: [
                ...without(commentReactions, page.commentReactions),
                ...page.commentReactions,
              ],
            })
          else {
            // Of what was posted, only what came after the question can be missing in the answer.
            const posted = without(postedComments, before.postedComments)
            // With a comment of one's own at the end, the following page must wait, or it would
            // push that comment away. Otherwise an earlier hold is lifted. Replies follow the same
            // rule: with r1 before, r2 added meanwhile and a page bringing r1 and r3, the result
            // is r1 and r3 from the page, then r2.
            nextPage.hold(posted.length > 0)
            set({
              fixedComments: page.fixedComments ?? [],
              postedComments: posted,
              replies: [...page.replies, ...without(replies, [...before.replies, ...page.replies])],
              commentReactions: page.commentReactions,
              showNextPage: undefined,
            })
            // It stands behind the page that has come.
            if (posted.length > 0) setTimeout(scrollToNewComment, FIRST_PAGE_SETTLES)
          }
        }
        return { items: page.comments, accept }
      },
    })

    // Visitors may write only if the vote allows it explicitly; a missing flag means no.
    const isUploadable = () =>
      useUserStore.getState().isLoggedIn() || detail.getState().voteDetail.allowNonMemberComment === true
    const checkLogin = useAppStore.getState().checkLoginAndShowModal

    return {
      comments: noPages,
      postedComments: [],
      fixedComments: [],
      replies: [],
      commentReactions: [],
      commentUploading: false,
      commentInput: '',
      commentAnonymous: detail.getState().voteDetail.anonymous,
      commentListRef: createRef(),
      commentInputRef: createRef(),

      getComments: async () => {
        await pages.getFirst({ anew: true })
        // The lead to the comments is used up by the first page that arrives. A failed or still
        // running load leaves it for the next call.
        const { loading, failed } = get().comments
        if (!leadsToComments || loading || failed) return
        leadsToComments = false
        if (sortComments(get()).length > 0) setTimeout(() => scrollToRow(0), FIRST_PAGE_SETTLES)
      },
      getNewerComments: pages.getOlder,

      // Returns the function that ends the subscription; whoever starts following has to call it.
      followMember: () =>
        useUserStore.subscribe(({ user }, { user: before }) => {
          // Other changes of the user, such as a new balance, must not reset a draft.
          if (user._id === before._id) return
          // A visitor's words stay: the login was for them.
          if (before._id) {
            // From here on the check kept by a running sending no longer holds, so its answer
            // won't touch the new member's draft.
            isSameDraft = beginDraft()
            isSwitched = false
            set({
              commentInput: '',
              targetComment: undefined,
              reportTargetComment: undefined,
              multiAccount: undefined,
              commentReactions: [],
            })
            detail.getState().setSelectedOptionIndexes([])
          }
          get().getComments()
        }),

      setCommentState: vote => {
        // Until the switch is pressed, it is on if the vote is anonymous or a loaded comment is
        // the member's own and anonymous. Pressing it ends this, even if it returns to the same
        // position.
        if (!isSwitched) set({ commentAnonymous: vote.anonymous || sortComments(get()).some(isOwnAnonymous) })
      },
      setCommentInput: commentInput => set({ commentInput }),
      toggleCommentAnonymous: () => {
        isSwitched = true
        set({ commentAnonymous: !get().commentAnonymous })
      },
      setTargetComment: targetComment => {
        set({ targetComment })
        // Clearing the target with undefined leaves the list where it is.
        if (targetComment) scrollToRow(rowOf(targetComment), 80)
      },
      setReportTargetComment: reportTargetComment => set({ reportTargetComment }),
      setMultiAccount: multiAccount => set({ multiAccount }),

      uploadComment: async () => {
        // The flag is set without an await in between, so a double press sends once.
        if (get().commentUploading) return
        set({ commentUploading: true })
        const isPresent = isSameDraft
        const { voteId } = detail.getState()
        // What is sent is fixed here, and later compared with the state to see what changed on the
        // way.
        const sent = get()
        const { targetComment, commentInput: content } = sent
        // Threads are one level deep: an answer to reply r1 below comment c1 gets c1 as its
        // parent, while pushTargetCommentId still names r1.
        const parentId = targetComment?.parentCommentId ?? targetComment?._id
        const { user, userProperty } = useUserStore.getState()
        const participation = useVoteStore.getState().voteParticipations.find(each => each.voteId === voteId)
        const comment = {
          voteId,
          content,
          anonymous: sent.commentAnonymous,
          parentCommentId: parentId,
          pushTargetCommentId: targetComment?._id,
          selectedOptionIndexes: participation?.selectedOptionIndexes,
          gender: userProperty.gender,
          birthday: userProperty.birthday,
        }
        // The first argument describes the comment well enough to look for it if the answer is
        // lost: its words, its author, the rows already held and where to read on. An answer gets
        // no starting point, because the last loaded comment doesn't tell where its parent stands.
        const reply = await sendOnce(
          {
            content,
            parentId,
            authorId: user._id,
            held: sortComments(sent),
            behind: parentId ? undefined : sent.comments.items.at(-1)?._id,
            getPage: commentId => axiosLookAtVoteComments(voteId, { commentId }),
          },
          find => axiosUploadVoteComment(comment, find),
        )
        set({ commentUploading: false })
        // Without a result the input, target and switch stay untouched for another try.
        if (!reply) return

        // The comment comes either inside an answer or by itself. Only the former can carry the
        // updated vote, so otherwise the vote is fetched again.
        const newComment = 'newComment' in reply ? reply.newComment : reply
        if ('updatedVote' in reply) {
          detail.getState().setVoteDetail(reply.updatedVote)
          useVoteStore.getState().spreadUpdatedVote(reply.updatedVote)
        } else refreshVote(voteId)
        if (targetComment) set({ replies: [...without(get().replies, [newComment]), newComment] })
        else set({ postedComments: [...get().postedComments, newComment] })
        // The comment is in the lists by now, whoever is logged in. The rest concerns the draft
        // and the screen of its writer, so it is skipped after a change of member.
        if (!isPresent()) return

        keyboard.dismiss(get().commentInputRef.current)
        makeFirebaseLogEvent(targetComment ? VOTE_LOGS.detail.upload_reply : VOTE_LOGS.detail.upload_comment)
        if (newComment.creditReceived) {
          detail.getState().showModal({ modalType: 'CREDIT_EVENT' })
          refreshCredit()
        }
        // An answer stands near its target and not at the end, so it doesn't hold back the next
        // page.
        if (!targetComment) nextPage.hold(true)
        setTimeout(
          () => (targetComment ? scrollToRow(rowOf(targetComment)) : scrollToNewComment()),
          NEW_COMMENT_SETTLES,
        )

        // What was written or chosen meanwhile belongs to the next comment, and words keep all that was set for them.
        const present = get()
        // Having sent 'a', finding 'b' counts as new words, while 'a' or an emptied input doesn't.
        // New words keep target and account; otherwise each of these is cleared unless it was
        // changed during the sending.
        const hasNewWords = present.commentInput !== '' && present.commentInput !== sent.commentInput
        set({
          commentInput: hasNewWords ? present.commentInput : '',
          targetComment:
            hasNewWords || present.targetComment !== targetComment ? present.targetComment : undefined,
          multiAccount:
            hasNewWords || present.multiAccount !== sent.multiAccount ? present.multiAccount : undefined,
        })
      },

      onPressCommentInput: () => {
        if (isUploadable()) get().commentInputRef.current?.focus()
        else checkLogin('VOTE_COMMENT')
      },
      onPressAddComment: comment => {
        // The login is asked for only if the vote doesn't let visitors write, so an open vote
        // shows them no login modal.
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
        // Kept for reportComment, which gets only the reason from its caller.
        set({ reportTargetComment: comment })
        detail.getState().showModal({ modalType: 'REPORT_COMMENT' })
      },

      reportComment: async ({ reason }) => {
        const { reportTargetComment } = get()
        // Without a chosen comment nothing is sent, and the result reads as a failure.
        return reportTargetComment
          ? axiosReportVoteComment({ commentId: reportTargetComment._id, reason })
          : false
      },

      toggleVoteCommentReaction: async ({ comment, type, commentReactionId }) => {
        if (!checkLogin('VOTE_COMMENT_REACTION')) return
        // As long as the member's likes aren't known, a press could take one back.
        if (get().comments.failed) get().getComments()
        // A press during a load is dropped, since the first page replaces the reactions as a
        // whole.
        if (get().comments.loading) return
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
        // Read after the answer, so that rows which arrived during the request are not
        // overwritten.
        const { comments, postedComments, replies, commentReactions } = get()
        // The pressed reaction is taken out first. If the answer brings a new one it is added,
        // otherwise the press has taken the reaction back.
        const others = commentReactions.filter(({ _id }) => _id !== commentReactionId)
        set({
          comments: { ...comments, items: update(comments.items) },
          postedComments: update(postedComments),
          replies: update(replies),
          commentReactions: newVoteCommentReaction ? [...others, newVoteCommentReaction] : others,
        })
      },
    }
  })

const [Provider, useVoteDetailCommentContext, useVoteDetailCommentStore] = createScreenStore({
  create: createVoteDetailComments,
  missing: 'VoteDetailComment 콘텍스트가 제공되지 않았습니다.',
})

export { useVoteDetailCommentContext, useVoteDetailCommentStore }

interface Props {
  scrollToComment?: boolean
  children: ReactNode
}

/**
 * Needs the detail provider above it, as the store is created with that provider's store.
 */
export const VoteDetailCommentProvider = ({ scrollToComment, children }: Props) => (
  <Provider opening={{ detail: useVoteDetailStore(), scrollToComment }}>{children}</Provider>
)
