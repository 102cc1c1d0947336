/** The state of one platform, in memory. Records are changed in place: every list that holds one shows the change. */
import { randomBytes } from 'node:crypto'
import type { CommerceOrder, Product } from '@/Model/commerce'
import type { AppConstants } from '@/Model/constants/appConstants'
import type { AgeGroup, Gender } from '@/Model/enumerations'
import type { Feedback } from '@/Model/feedback'
import type {
  Banner,
  Event,
  LuckyDraw,
  LuckyDrawPrize,
  Notice,
  PincruxAdvertisement,
  WeeklyIdol,
} from '@/Model/operation'
import type { Association, Partner } from '@/Model/partner'
import type {
  Research,
  ResearchBill,
  ResearchCommentEntry,
  ResearchCoupon,
  ResearchParticipation,
} from '@/Model/research'
import type {
  User,
  UserActivities,
  UserNotice,
  UserNotificationSetting,
  UserProperty,
  UserRelation,
} from '@/Model/user'
import type { Vote, VoteComment, VoteCommentReaction, VoteParticipation } from '@/Model/vote'
import { serviceDayOf } from './rules/serviceDay'
import { createTimeline, type Timeline } from './rules/timeline'

export interface Member {
  user: User
  property: UserProperty
  notice: UserNotice
  notificationSetting: UserNotificationSetting
  relation: UserRelation
  /** Complete and newest first; what a login sends of them is shorter. */
  activities: UserActivities
  orders: CommerceOrder[]
  organisations: Organisation[]
  /** Gives the salted hash; absent for members who come through Kakao or Apple. */
  password?: () => Promise<string>
  appleUserId?: string
  phoneNumber: string
  university?: string
  usedCoupons: Set<string>
  /** When somebody liked one of the member's comments. */
  likes: string[]
  actionLog: string[]
}

export interface Organisation {
  partner: Partner
  /** Six characters. */
  code: string
  members: Member[]
  /** Newest first. */
  creditHistories: PartnerCreditHistory[]
}

export interface PartnerCreditHistory {
  _id: string
  createdAt: string
  reason: string
  userEmail: string
  isIncome: boolean
  scale: number
  balance: number
}

interface CreditCoupon {
  code: string
  name: string
  credit: number
}

/** What the member owes for a project's bill. */
export interface ResearchOrder {
  _id: string
  memberId: string
  researchId: string
  researchBillId: string
  amount: number
  creditAmount: number
}

export interface GatewayPayment {
  imp_uid: string
  /** The order's id. */
  merchant_uid: string
  amount: number
  /** "ready" still waits for the money, "cancelled" gave it back. */
  status: 'ready' | 'paid' | 'failed' | 'cancelled'
}

/** What the certification service says of a person. */
export interface Certification {
  unique_key: string
  gender: Gender
  birthday: string
  phoneNumber: string
}

interface Mail {
  to: string
  subject: string
  content: string
  sentAt: string
}

export interface Code {
  code: string
  /** Milliseconds since 1970. */
  expiresAt: number
  failures: number
}

/** Calls that the operator wants to fail: answered with status 500, or not at all. */
export interface Trouble {
  kind: 'ERROR' | 'SILENCE'
  /** How many calls are still to fail. */
  calls: number
  /** Only paths that contain this text. */
  path: string
}

/** An author asks what a project would cost. */
interface Inquiry {
  inquiryId?: string
  contact: string
  organization?: string
  goalParticipants?: number
  content: string
  by: string
  createdAt: string
}

/** One attempt at a project, from the press on its button on. */
interface ResearchTrial {
  _id: string
  researchId: string
  createdAt: string
  /** What participants received when it began. */
  reward: number
  /** When the platform last heard of it, in milliseconds since 1970. Absent once it is over. */
  heardAt?: number
}

/** A member's vote as the statistics know it: without a name. */
export interface Ballot {
  selectedOptionIndexes: number[]
  gender: Gender
  ageGroup?: AgeGroup
}

/** A member's way through an offerwall advertisement: begun, done at the advertiser's, paid. */
export interface PincruxMission {
  /** Known only to the member and the advertiser's page. */
  ticket: string
  state: 'BEGUN' | 'DONE' | 'PAID'
}

interface PaidLuckyDraw extends LuckyDraw {
  prizes: (LuckyDrawPrize & { credit: number })[]
}

export const createWorld = ({ now }: { now: () => Date }) => {
  const members = new Map<string, Member>()
  const membersByEmail = new Map<string, Member>()
  const membersByNickname = new Map<string, Member>()
  const membersByAppleId = new Map<string, Member>()
  const membersByPerson = new Map<string, Member[]>()
  const researches = new Map<string, Research>()
  const votes = new Map<string, Vote>()
  const votesByCategory = new Map<string, Timeline<Vote>>()
  const votesByCreation = createTimeline<Vote>(vote => vote.createdAt)
  const votesByPullup = createTimeline<Vote>(vote => vote.pulledupAt)
  const hotVotes = createTimeline<Vote>(vote => vote.beenHotAt ?? '')
  let lastStamp = 0

  const setPerson = (member: Member, uniqueKey: string | undefined) => {
    const link = (key: string, accounts: Member[]) => {
      membersByPerson.set(key, accounts)
      for (const each of accounts) each.user.multiAccountIds = accounts.map(({ user }) => user._id)
    }
    const othersOf = (key: string) => (membersByPerson.get(key) ?? []).filter(each => each !== member)
    const before = member.user.unique_key
    if (before) link(before, othersOf(before))
    member.user.unique_key = uniqueKey
    member.user.multiAccountIds = undefined
    if (uniqueKey) link(uniqueKey, [...othersOf(uniqueKey), member])
  }

  return {
    now,
    /** The present time as a text that no other record bears, since lists are paged by time. */
    stamp: () => {
      const time = now().getTime()
      const isClockBehind = time <= lastStamp && lastStamp - time < 60_000
      lastStamp = isClockBehind ? lastStamp + 1 : time
      return new Date(lastStamp).toISOString()
    },
    today: () => serviceDayOf(now()),
    newId: () => randomBytes(12).toString('hex'),

    constants: {} as AppConstants,
    members,
    /** By the address in small letters. */
    membersByEmail,
    membersByNickname,
    membersByAppleId,
    /** All accounts of one certified person, by the person's `unique_key`. */
    membersByPerson,
    /** Certifies a member, or takes the certification back: accounts of the same person are linked. */
    setPerson,
    /** Who holds a session token. */
    tokens: new Map<string, Member>(),
    addMember: (member: Member) => {
      members.set(member.user._id, member)
      membersByEmail.set(member.user.email.toLowerCase(), member)
      membersByNickname.set(member.user.nickname, member)
      if (member.appleUserId) membersByAppleId.set(member.appleUserId, member)
    },
    removeMember: (member: Member) => {
      setPerson(member, undefined)
      for (const organisation of member.organisations) {
        organisation.members = organisation.members.filter(each => each !== member)
      }
      members.delete(member.user._id)
      membersByEmail.delete(member.user.email.toLowerCase())
      membersByNickname.delete(member.user.nickname)
      membersByAppleId.delete(member.appleUserId ?? '')
      // Signs what they leave behind. No nickname has a blank, so nobody else bears it.
      member.user.nickname = '탈퇴한 회원'
    },

    researches,
    /** Projects that are open and listed, and those that have ended, by their pull-up. */
    openResearches: createTimeline<Research>(research => research.pulledupAt),
    finishedResearches: createTimeline<Research>(research => research.pulledupAt),
    fixedResearches: [] as Research[],
    /** By project, newest first. */
    bills: new Map<string, ResearchBill[]>(),
    /** What a page has registered, by author and the page's own number, as in `memberId/registrationId`. */
    registrations: new Map<string, Research>(),
    /** By project, oldest first. */
    researchComments: new Map<string, ResearchCommentEntry[]>(),
    researchCoupons: new Map<string, ResearchCoupon>(),
    /** By project and member, newest first. */
    researchTrials: new Map<string, Map<string, ResearchTrial[]>>(),
    /** For taking part on a computer, by the secret in the link that was mailed. */
    participationLinks: new Map<string, { memberId: string; researchId: string }>(),
    /** When an author was told that participants find the form shut, by project, and when the last one had found it open. */
    shutForms: new Map<string, { toldAt: number; lastParticipatedAt?: string }>(),
    /** What outside forms were told about a member, by member and project, until the participation arrives. */
    formAnswers: new Map<string, Map<string, string[]>>(),
    /** By the push token of the device. */
    visitorParticipations: new Map<string, ResearchParticipation[]>(),

    votes,
    votesByCreation,
    votesByPullup,
    votesByCategory,
    hotVotes,
    fixedVotes: [] as Vote[],
    trendingVote: undefined as Vote | undefined,
    /** By vote, oldest first; replies stand in their comment's `replies`. */
    voteComments: new Map<string, VoteComment[]>(),
    voteCommentsById: new Map<string, VoteComment>(),
    /** By member and vote, as in `memberId/voteId`. */
    voteCommentReactions: new Map<string, VoteCommentReaction[]>(),
    /** By vote. */
    ballots: new Map<string, Ballot[]>(),
    /** Challenge votes whose author has taken the reward. */
    claimedChallenges: new Set<string>(),
    /** Votes of visitors by their own id, until a member takes them over. */
    visitorVotes: new Map<string, VoteParticipation>(),
    /** Each once a vote, as in `pushToken/voteId`. */
    devicesThatVoted: new Set<string>(),
    addVote: (vote: Vote) => {
      const ofCategory = votesByCategory.get(vote.category) ?? createTimeline<Vote>(each => each.createdAt)
      votesByCategory.set(vote.category, ofCategory)
      votes.set(vote._id, vote)
      for (const timeline of [ofCategory, votesByCreation, votesByPullup]) timeline.add(vote)
    },

    removeVote: (vote: Vote) => {
      for (const timeline of [votesByCategory.get(vote.category), votesByCreation, votesByPullup, hotVotes]) {
        timeline?.remove(vote)
      }
    },

    banners: [] as Banner[],
    events: [] as Event[],
    /** Newest first. */
    notices: [] as Notice[],
    products: new Map<string, Product>(),
    pincruxAdvertisements: new Map<string, PincruxAdvertisement>(),
    /** By `appkey`: "21" for an advertisement that has ended, "55" where credit waits to be paid. */
    pincruxObstacles: new Map<string, '21' | '55'>(),
    /** By member and advertisement, as in `memberId/appkey`. */
    pincruxMissions: new Map<string, PincruxMission>(),
    weeklyIdol: undefined as WeeklyIdol | undefined,
    luckyDraw: undefined as PaidLuckyDraw | undefined,
    /** Newest first. */
    feedbacks: [] as Feedback[],
    coupons: new Map<string, CreditCoupon>(),
    organisations: new Map<string, Organisation>(),
    associations: new Map<string, Association>(),

    orders: new Map<string, ResearchOrder>(),
    /** What the services outside know: the stand-in pages write it, the routes ask it. */
    outside: {
      /** The e-mail of an account by the access token of its sign-in. */
      kakaoAccounts: new Map<string, string>(),
      /** The e-mail by Apple's user id, and the user id by the authorisation code of a sign-in. */
      appleUsers: new Map<string, string>(),
      appleSignIns: new Map<string, string>(),
      /** Both by `imp_uid`. */
      certifications: new Map<string, Certification>(),
      payments: new Map<string, GatewayPayment>(),
      /** The payment routes set it. */
      onPayment: (_payment: GatewayPayment) => {},
    },

    /** Newest first. */
    mails: [] as Mail[],
    /** Codes that were mailed, by purpose and address. */
    codes: new Map<string, Code>(),
    troubles: [] as Trouble[],
    /** Newest first. */
    inquiries: [] as Inquiry[],
    /** What members told the operators: reports, feedback. Newest first. */
    reports: [] as { about: string; by: string; reason: string; createdAt: string }[],
    /** Pictures that members uploaded, by their path. */
    uploads: new Map<string, { type: string; content: ArrayBuffer }>(),
  }
}

export type World = ReturnType<typeof createWorld>
