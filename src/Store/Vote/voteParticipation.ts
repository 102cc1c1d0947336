/*
 * Casts ballots for members and visitors, and spends credit to reveal a vote's result or to get a
 * statistics ticket. A ballot enters through `participateVote`, which guards against doubles and
 * screening and then hands over to the member's or the visitor's way. What succeeds is spread
 * through the vote store that `set` and `get` belong to. A ballot or reveal that got no answer is
 * remembered there by vote id, so that a later refusal can be read as a success. The member is
 * remembered before each such request, because somebody else may be signed in when the reply
 * comes.
 */
import type { Find, ReplyOf } from '@/Api/answer'
import {
  axiosGetVoteById,
  axiosGetVoteParticipations,
  axiosIssueVoteStatTicket,
  axiosNonMemberParticipateVote,
  axiosParticipateVote,
  axiosShowVoteResult,
} from '@/Api/votes'
import { now } from '@/Helper/clock'
import { getPushToken } from '@/Helper/pushToken'
import { didDatePassedDeadline, isOfToday } from '@/Helper/serviceDay'
import { changeStoredList } from '@/Helper/storage'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote, VoteParticipation, VoteParticipationRequest } from '@/Model/vote'
import { useAppStore } from '@/Store/appStore'
import { useDynamicVoteConstant } from '@/Store/Constants/dynamicVoteConstant'
import { inviteToDailyContent } from '@/Store/dailyContentState'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { refreshCredit } from '@/Store/Member/creditHistoryStore'
import { createCreditMovement } from '@/Store/Member/creditMovement'
import { getDemography } from '@/Store/Member/demography'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import { rememberMember } from '@/Store/Member/rememberMember'
import { useUserStore } from '@/Store/Member/userStore'
import { useOperationStore } from '@/Store/operationStore'
import type { VoteStore } from './voteStore'

type MemberReply = ReplyOf<typeof axiosParticipateVote> & { dailyAccomplishAchieved: boolean }
type VisitorReply = ReplyOf<typeof axiosNonMemberParticipateVote>

/** Null: a modal says why not, or the request failed after its toast. "DELETED": the vote is gone. */
type Outcome<Reply> = Promise<Reply | 'DELETED' | null>

export interface VoteParticipationActions {
  /**
   * Also gives null, without a modal, while a ballot for the same vote is under way.
   */
  participateVote: (request: VoteParticipationRequest) => Outcome<MemberReply | VisitorReply>
  /**
   * Neither this nor the visitor's way checks the screening or a running ballot; `participateVote`
   * does so before it calls them.
   */
  memberParticipateVote: (request: VoteParticipationRequest) => Outcome<MemberReply>
  nonMemberParticipateVote: (request: VoteParticipationRequest) => Outcome<VisitorReply>
  /** Pays to see the result without voting. */
  payCreditAndRevealVoteResult: (vote: Vote) => Promise<boolean>
  issueVoteStatTicket: (vote: { voteId: string; voteTitle: string }) => Promise<boolean>
}

/** Whether a vote for some people only lets this member in; if not, a modal says why. */
const passesScreening = (vote: Vote) => {
  // A vote without conditions leaves both flags undefined and so lets everybody in.
  const { useGenderScreening, useAgeScreening } = vote.conditions ?? {}
  if (!useGenderScreening && !useAgeScreening) return true
  const { isLoggedIn, isCertified } = useUserStore.getState()
  const { showAppModal } = useAppStore.getState()
  // The order matters: login comes first, then certification, then the conditions themselves, so
  // one modal at most appears. Whoever fails the conditions is offered the result for credit
  // instead.
  if (!isLoggedIn()) showAppModal('REQUIRE_LOGIN', { requireLogin: { type: 'VOTE_PARTICIPATE' } })
  else if (!isCertified())
    showAppModal('REQUIRE_CERTIFICATE', { requireCertificate: { type: 'VOTE_PARTICIPATE' } })
  else if (!doesUserMetBasicConditions(vote.conditions))
    showAppModal('CONFIRM_PAY_CREDIT_FOR_VOTE_RESULT', { payCreditForVoteResult: { vote } })
  else return true
  return false
}

/** Invitations wait until the member has seen the result slide in. */
const afterResult = { delay: 1_000 }

/**
 * Looks at the first entry alone, so the list has to be newest first. An empty list gives false.
 */
const votedInThisServiceDay = ([newest]: VoteParticipation[]) =>
  Boolean(newest) && isOfToday(newest.createdAt)

/** The vote store's own part on voting, in a file of its own. */
export function makeVoteParticipation(
  set: (part: Partial<VoteStore>) => void,
  get: () => VoteStore,
): VoteParticipationActions {
  // The caller's callback runs before the vote leaves the store. The returned word is what the
  // voting actions pass on as their own outcome.
  const removeDeleted = ({ vote, onVoteDeleted }: VoteParticipationRequest) => {
    onVoteDeleted?.()
    get().spreadVoteDeleted(vote._id)
    return 'DELETED' as const
  }

  /**
   * The platform takes a participation once, but its answer can get lost. Then a refusal of the next try may tell that it
   * was taken: `toReply` makes the missing answer from what was sent first.
   */
  const findTaken = <Reply>(
    voteId: string,
    selectedOptionIndexes: number[],
    toReply: (taken: VoteParticipation) => Promise<Reply | null>,
  ): Find<Reply> => {
    // Taken when the request is made, not when its outcome is known: after a change of member,
    // nothing is remembered or found for the wrong one.
    const isSameMember = rememberMember()
    const sent = { _id: '', voteId, selectedOptionIndexes, createdAt: now().toISOString() }
    return async wasRefused => {
      if (!isSameMember()) return null
      const { unansweredParticipations } = get()
      if (!wasRefused) {
        // The older entry is spread last and wins. If a try with [0] and then one with [1] both
        // stay unanswered, [0] is kept, since the platform would have taken the first.
        set({ unansweredParticipations: { [voteId]: sent, ...unansweredParticipations } })
        return null
      }
      const taken = unansweredParticipations[voteId]
      // With no earlier try left unanswered, the refusal stands as it is.
      if (!taken) return null
      // A refusal can have other reasons: only who has taken part may read these. Visitors can't ask.
      if (useUserStore.getState().isLoggedIn() && !(await axiosGetVoteParticipations(voteId))) return null
      return toReply(taken)
    }
  }

  /** A closed vote refuses everybody, which tells nothing. */
  const findBallot = <Reply>(
    { vote, selectedOptionIndexes }: VoteParticipationRequest,
    toReply: (updatedVote: Vote, participation: VoteParticipation) => Reply,
  ) =>
    findTaken(vote._id, selectedOptionIndexes, async taken => {
      // The lost answer would have carried the vote as it is after the ballot, so it is fetched
      // anew. If that fails or the vote is gone, the refusal stands.
      const updatedVote = await axiosGetVoteById(vote._id)
      if (!updatedVote || updatedVote === 'DELETED') return null
      const isOpen = !updatedVote.closed && !didDatePassedDeadline(updatedVote)
      return isOpen ? toReply(updatedVote, taken) : null
    })

  return {
    participateVote: async request => {
      const { vote, selectedOptionIndexes } = request
      // A second tap on the same vote ends here, before anything is logged or shown. Ballots for
      // different votes can run side by side, as the entries are kept by vote id.
      if (get().ballotsUnderWay[vote._id]) return null
      makeFirebaseLogEvent(VOTE_LOGS.participate)
      if (!passesScreening(vote)) return null
      set({ ballotsUnderWay: { ...get().ballotsUnderWay, [vote._id]: selectedOptionIndexes } })
      try {
        return useUserStore.getState().isLoggedIn()
          ? await get().memberParticipateVote(request)
          : await get().nonMemberParticipateVote(request)
      } finally {
        // Read again after the wait, so that ballots which began or ended meanwhile are kept as
        // they are. The array is compared by identity: another call's equal [0] doesn't match.
        const { [vote._id]: ballot, ...others } = get().ballotsUnderWay
        // Somebody else may be casting theirs by now.
        if (ballot === selectedOptionIndexes) set({ ballotsUnderWay: others })
      }
    },

    memberParticipateVote: async request => {
      const { vote, selectedOptionIndexes, onSuccess, onDailyAccomplishment, isStillOnTop } = request
      const { gender, birthday } = useUserStore.getState().userProperty
      const isSameMember = rememberMember()
      const reply = await axiosParticipateVote(
        { voteId: vote._id, selectedOptionIndexes, gender, birthday },
        findBallot(request, (updatedVote, newVoteParticipation) => ({
          updatedVote,
          newVoteParticipation,
        })),
      )
      // Has to come before the fields are read: "DELETED" is truthy and would pass the check for
      // an empty reply.
      if (reply === 'DELETED') return removeDeleted(request)
      if (!reply) {
        refreshCredit()
        return null
      }
      onSuccess?.()
      const { updatedVote, newVoteParticipation, newCreditHistory } = reply
      // The vote's new state holds for whoever is signed in now, but the participation, the credit
      // and the daily goal belong to the member who voted.
      if (!isSameMember()) {
        get().spreadUpdatedVote(updatedVote)
        return { ...reply, dailyAccomplishAchieved: false }
      }

      get().spreadVoteParticipated({ vote: updatedVote, newVoteParticipation })
      // What a ballot without an answer has earned stands in the history alone.
      if (newCreditHistory || !newVoteParticipation._id) refreshCredit()
      // A reply rebuilt by `findBallot` has no credit history, so it neither sets this nor leads
      // to an invitation below.
      if (newCreditHistory) set({ todayFirstParticipatedVote: updatedVote })
      const dailyAccomplishAchieved = await useOperationStore.getState().checkDailyAccomplishmentAchieved()
      if (dailyAccomplishAchieved) onDailyAccomplishment?.()
      else if (newCreditHistory && !request.participateOnDailyContent)
        inviteToDailyContent({ ...afterResult, isStillOnTop })
      return { ...reply, dailyAccomplishAchieved }
    },

    nonMemberParticipateVote: async request => {
      const { vote, selectedOptionIndexes, onSuccess, isStillOnTop = () => true } = request
      const isStillVisitor = rememberMember()
      // Handed to the login modal, which is no longer wanted once the visitor has signed in or
      // left the screen.
      const isWanted = () => isStillVisitor() && isStillOnTop()
      const fcmToken = await getPushToken()
      const sent = { voteId: vote._id, selectedOptionIndexes, createdAt: now().toISOString() }
      const reply = await axiosNonMemberParticipateVote(
        { voteId: vote._id, fcmToken, selectedOptionIndexes },
        findBallot(request, (updatedVote, newVoteNonMemberParticipation) => ({
          updatedVote,
          newVoteNonMemberParticipation,
        })),
      )
      if (reply === 'DELETED') return removeDeleted(request)
      if (!reply) return null
      onSuccess?.()
      const { updatedVote } = reply
      // The reply's fields win over this try's. If a lost ballot chose [0] and this refused one
      // [1], the result says [0], which is what the platform took.
      const newVoteParticipation = { ...sent, ...reply.newVoteNonMemberParticipation }
      // Stored before the check for a change of member, so the visitor's ballot is kept even if
      // they signed in during the wait.
      await changeStoredList('VOTE_PARTICIPATIONS', kept => [newVoteParticipation, ...kept])
      if (!isStillVisitor()) {
        get().spreadUpdatedVote(updatedVote)
        return reply
      }
      // Asked before the new ballot is spread, or that ballot could count as today's earlier one
      // and the modal would stay away.
      if (!votedInThisServiceDay(get().voteParticipations))
        useAppStore
          .getState()
          .showAppModal('INDUCE_LOGIN_BY_VOTE_CREDIT', undefined, { ...afterResult, isWanted })
      get().spreadVoteParticipated({ vote: updatedVote, newVoteParticipation })
      return reply
    },

    payCreditAndRevealVoteResult: async vote => {
      const voteId = vote._id
      const { SHOW_VOTE_RESULT_CREDIT: cost } = useDynamicVoteConstant.getState()
      // Uses `findTaken` directly, so a closed vote doesn't rule out an earlier payment. Ballots
      // share the same memory: one that was lost can turn up here, with its options.
      const findEarlier = findTaken(voteId, [], async newVoteParticipation => ({ newVoteParticipation }))
      const pay = createCreditMovement({ isIncome: false })
      // On a failure the earlier try is looked up first; the credit movement's own `find` is asked
      // only when that gives null.
      const reply = await pay(cost, find =>
        axiosShowVoteResult(
          { voteId, ...getDemography() },
          async wasRefused => (await findEarlier(wasRefused)) ?? find(wasRefused),
        ),
      )
      refreshCredit()
      if (!reply) return false
      // A reply without a participation gives just its time, so one is built around it. Its
      // options are empty because paying chooses none.
      const newVoteParticipation =
        'newVoteParticipation' in reply
          ? reply.newVoteParticipation
          : { _id: '', voteId, selectedOptionIndexes: [], createdAt: reply.createdAt }
      get().spreadVoteParticipated({ vote, newVoteParticipation })
      return true
    },

    issueVoteStatTicket: async vote => {
      const { voteId } = vote
      const { VOTE_STAT_TICKET_CREDIT: cost } = useDynamicVoteConstant.getState()
      // The platform sells them once: whoever asks again pays nothing.
      const pay = createCreditMovement({ isIncome: false })
      const reply = await pay(cost, find => axiosIssueVoteStatTicket({ ...vote, ...getDemography() }, find))
      refreshCredit()
      if (!reply) return false
      // The vote's id is enough for a ticket when the reply brings none: `getUserVoteStatus`
      // matches tickets by `voteId` alone.
      const ticket = 'newVoteStatTicket' in reply ? reply.newVoteStatTicket : { voteId }
      set({ voteStatTickets: [ticket, ...get().voteStatTickets] })
      return true
    },
  }
}
