/*
 * Carries out voting for members and visitors, the paid look at a result, and the ticket for a
 * vote's statistics, as actions that are spread into the vote store. `participateVote` logs,
 * screens, and hands the request to the member's or the visitor's path through `get()`. The
 * actions that send a request take a check from `rememberMember` first and ask it after the
 * answer, so that a late answer doesn't enter the records of whoever uses the app by then. Changed
 * votes reach the lists through the store's `spread…` actions.
 */
import type { ReplyOf } from '@/Api/client'
import {
  axiosIssueVoteStatTicket,
  axiosNonMemberParticipateVote,
  axiosParticipateVote,
  axiosShowVoteResult,
} from '@/Api/votes'
import { isToday } from '@/Helper/serviceDay'
import { changeStoredList } from '@/Helper/storage'
import { VOTE_LOGS } from '@/Model/logs/vote'
import type { Vote, VoteParticipation, VoteParticipationRequest } from '@/Model/vote'
import { getPushToken, useAppStore } from './appStore'
import { useCreditHistoryStore } from './creditHistoryStore'
import { getDemography } from './demography'
import { makeFirebaseLogEvent } from './eventLogging'
import { useOperationStore } from './operationStore'
import { doesUserMetBasicConditions } from './participationConditions'
import { rememberMember } from './rememberMember'
import { useUserStore } from './userStore'
import type { VoteStore } from './voteStore'

/**
 * The flag isn't in the platform's answer: `memberParticipateVote` adds it, and it is false when
 * another member has come in during the request.
 */
type MemberReply = ReplyOf<typeof axiosParticipateVote> & { dailyAccomplishAchieved: boolean }
type VisitorReply = ReplyOf<typeof axiosNonMemberParticipateVote>

/** Null: a modal says why not, or the request failed after its toast. "DELETED": the vote is gone. */
type Outcome<Reply> = Promise<Reply | 'DELETED' | null>

export interface VoteParticipationActions {
  participateVote: (request: VoteParticipationRequest) => Outcome<MemberReply | VisitorReply>
  memberParticipateVote: (request: VoteParticipationRequest) => Outcome<MemberReply>
  nonMemberParticipateVote: (request: VoteParticipationRequest) => Outcome<VisitorReply>
  /** Pays to see the result without voting. */
  payCreditAndRevealVoteResult: (vote: Vote) => Promise<boolean>
  issueVoteStatTicket: (vote: { voteId: string; voteTitle: string }) => Promise<boolean>
}

/** Whether a vote for some people only lets this member in; if not, a modal says why. */
const passesScreening = (vote: Vote) => {
  const { useGenderScreening, useAgeScreening } = vote.conditions ?? {}
  // Without gender or age screening even a visitor passes, and a vote without `conditions` counts
  // as such.
  if (!useGenderScreening && !useAgeScreening) return true
  const { isLoggedIn, isCertified } = useUserStore.getState()
  const { showAppModal } = useAppStore.getState()
  // The first check that fails picks the one modal: login, then certificate, then the conditions
  // themselves. Whoever fails only the last is offered the result for credit instead.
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
 * Looks at the first entry only, so the list has to be newest first. In an empty list `newest` is
 * undefined, and `Boolean(newest)` stops before `createdAt` is read.
 */
const votedInThisServiceDay = ([newest]: VoteParticipation[]) =>
  Boolean(newest) && isToday(newest.createdAt, { hour: -7 })

/** The vote store's own part on voting, in a file of its own. */
export function makeVoteParticipation(
  set: (part: Partial<VoteStore>) => void,
  get: () => VoteStore,
): VoteParticipationActions {
  // `as const` keeps the literal type; a plain string wouldn't fit `Outcome`.
  const removeDeleted = ({ vote, onVoteDeleted }: VoteParticipationRequest) => {
    onVoteDeleted?.()
    get().spreadVoteDeleted(vote._id)
    return 'DELETED' as const
  }

  return {
    participateVote: async request => {
      // Logged before the screening, so attempts that end in a modal count too.
      makeFirebaseLogEvent(VOTE_LOGS.participate)
      if (!passesScreening(request.vote)) return null
      return useUserStore.getState().isLoggedIn()
        ? get().memberParticipateVote(request)
        : get().nonMemberParticipateVote(request)
    },

    memberParticipateVote: async request => {
      const { vote, selectedOptionIndexes, onSuccess, onDailyAccomplishment } = request
      const { gender, birthday } = useUserStore.getState().userProperty
      const isSameMember = rememberMember()
      const reply = await axiosParticipateVote({ voteId: vote._id, selectedOptionIndexes, gender, birthday })
      // Has to come before the test for null: "DELETED" is a truthy string and would pass as a
      // reply.
      if (reply === 'DELETED') return removeDeleted(request)
      if (!reply) return null
      onSuccess?.()
      const { updatedVote, newVoteParticipation, newCreditHistory } = reply
      // The vote did count, so its new numbers go to the cards, but the participation, the credit
      // and the invitations belong to the member who has left.
      if (!isSameMember()) {
        get().spreadUpdatedVote(updatedVote)
        return { ...reply, dailyAccomplishAchieved: false }
      }

      get().spreadVoteParticipated({ vote: updatedVote, newVoteParticipation })
      // A credit history comes along only if this vote earned credit; then the vote is kept as the
      // one that earned it.
      if (newCreditHistory) {
        useCreditHistoryStore.getState().getNewerCreditHistories()
        set({ todayFirstParticipatedVote: updatedVote })
      }
      const dailyAccomplishAchieved = await useOperationStore.getState().checkDailyAccomplishmentAchieved()
      // Either the callback or the invitation, not both. A vote cast from the daily content gets
      // no invitation to it.
      if (dailyAccomplishAchieved) onDailyAccomplishment?.()
      else if (newCreditHistory && !request.participateOnDailyContent)
        useAppStore.getState().showAppModal('INDUCE_DAILY_CONTENT', undefined, afterResult)
      return { ...reply, dailyAccomplishAchieved }
    },

    nonMemberParticipateVote: async request => {
      const { vote, selectedOptionIndexes, onSuccess } = request
      // Taken before the push token is awaited, so that a login during either wait is noticed.
      const isStillVisitor = rememberMember()
      const fcmToken = await getPushToken()
      const reply = await axiosNonMemberParticipateVote({ voteId: vote._id, fcmToken, selectedOptionIndexes })
      if (reply === 'DELETED') return removeDeleted(request)
      if (!reply) return null
      onSuccess?.()
      const { updatedVote, newVoteNonMemberParticipation } = reply
      // Stored even if somebody has logged in meanwhile: the participation is the device's, and
      // `logout` reads it back from here.
      await changeStoredList<VoteParticipation>('VOTE_PARTICIPATIONS', kept => [
        newVoteNonMemberParticipation,
        ...kept,
      ])
      if (!isStillVisitor()) {
        get().spreadUpdatedVote(updatedVote)
        return reply
      }
      // Must run before the spread below, which puts the new participation in front: the check
      // would then find the vote just cast and not the one before it. With an empty list it gives
      // false, and the invitation to log in appears.
      if (!votedInThisServiceDay(get().voteParticipations))
        useAppStore.getState().showAppModal('INDUCE_LOGIN_BY_VOTE_CREDIT', undefined, afterResult)
      get().spreadVoteParticipated({ vote: updatedVote, newVoteParticipation: newVoteNonMemberParticipation })
      return reply
    },

    payCreditAndRevealVoteResult: async vote => {
      const isSameMember = rememberMember()
      const reply = await axiosShowVoteResult({ voteId: vote._id, ...getDemography() })
      if (!reply) return false
      // True all the same, because the payment went through; only the present member's store is
      // left alone.
      if (!isSameMember()) return true
      // A paid look is recorded like a participation, with the vote as the caller handed it in.
      get().spreadVoteParticipated({ vote, newVoteParticipation: reply.newVoteParticipation })
      useCreditHistoryStore.getState().getNewerCreditHistories()
      return true
    },

    issueVoteStatTicket: async vote => {
      const isSameMember = rememberMember()
      const reply = await axiosIssueVoteStatTicket({ ...vote, ...getDemography() })
      if (!reply) return false
      // `get()` is asked after the answer, so tickets added during the request stay in the list.
      if (isSameMember()) set({ voteStatTickets: [reply.newVoteStatTicket, ...get().voteStatTickets] })
      return true
    },
  }
}
