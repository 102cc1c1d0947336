import { push } from '@/Device/push'
import type { AgeGroup, Gender, UploadMethod } from '@/Model/enumerations'
import type {
  ErroredParticipation,
  Research,
  ResearchBill,
  ResearchCommentEntry,
  ResearchCoupon,
  ResearchDraft,
  ResearchParticipation,
  ResearchReplyEntry,
  ResearchScrap,
  ResearchView,
  ResearchWaiting,
} from '@/Model/research'
import type { Benefit, CreditHistory } from '@/Model/user'
import {
  accepted,
  type Find,
  filled,
  forMember,
  having,
  inPassing,
  listed,
  orDeleted,
  orNotNow,
  orServerError,
  quiet,
  reported,
  reportedCommand,
  sparse,
  unlessFound,
} from './answer'
import { client, getUrlQueryString, path } from './client'
import type { FindMovement } from './users'

type OneResearch = { researchId: string }

interface Updated {
  updatedResearch: Research
}

// Lists. A page is empty behind the last one; its cursor belongs to the last project of the page before.

const axiosGetResearches = (query: { ongoing?: true; type?: string; pulledupAt?: string }) =>
  quiet(listed(client.get<Research[]>(`researches${getUrlQueryString(query)}`)))

export const axiosGetOngoingResearches = () => axiosGetResearches({ ongoing: true })

export const axiosGetResearchesByType = (query: { type: string; pulledupAt?: string }) =>
  axiosGetResearches(query)

export const axiosGetFinishedResearches = (query: { pulledupAt?: string }) =>
  reported(
    listed(client.get<Research[]>(`researches/finished${getUrlQueryString(query)}`)),
    '프로젝트를 불러오지 못했습니다',
  )

export const axiosGetAllUploadedResearches = () =>
  quiet(
    forMember(
      having(
        client.get<{ researchDraft?: ResearchDraft; uploadedResearches: Research[] }>('researches/uploaded'),
        'uploadedResearches[]',
      ),
    ),
  )

/** `researchId` is the last one of the page before. */
export const axiosGetOlderUploadedResearches = (researchId: string) =>
  reported(
    forMember(
      listed(client.get<Research[]>(`researches/uploaded/older${getUrlQueryString({ researchId })}`)),
    ),
    '프로젝트를 불러오지 못했습니다',
  )

/** At most 20 ids a call. */
export const axiosGetMypageResearches = (researchIds: string[]) =>
  quiet(forMember(listed(client.post<Research[]>('researches/mypage', { researchIds }))))

/** Nobody calls it: `axiosGetResearchesByType` does its work. */
export const axiosResearchesByType = (query: { type: string; pulledupAt?: string }) =>
  reported(
    listed(client.get<Research[]>(`researches/types${getUrlQueryString(query)}`)),
    '프로젝트를 불러오지 못했습니다',
  )

// One project

const getResearch = (researchId: string) =>
  having(client.get<Research>(path`researches/${researchId}`), '_id')

/** A deleted project is reported like any failure, and then gives "DELETED". */
export const axiosGetResearchById = async (researchId: string) => {
  const call = getResearch(researchId)
  return (await reported(call)) ?? quiet(orDeleted(call))
}

/** Brings a project up to date in passing: null without a word when it can't be had. */
export const axiosRefreshResearch = (researchId: string) => quiet(getResearch(researchId))

/** The same, but a project that is gone gives "DELETED". */
export const axiosFindResearch = (researchId: string) => quiet(orDeleted(getResearch(researchId)))

export const axiosViewResearch = (researchId: string) =>
  quiet(forMember(having(client.patch<ResearchView>('researches/view', { researchId }), 'researchId')))

/** Mails the address of the participation page to the member; `message` tells them so. */
export const axiosSendResearchParticipationLink = (researchId: string) =>
  reported(
    forMember(
      having(client.get<{ message: string }>(path`researches/${researchId}/participation-link`), 'message'),
    ),
  )

/** Reports that the outside form takes no more answers. */
export const axiosReportResearchClosed = (researchId: string) =>
  quiet(having(client.patch<Research>('researches/report/closed', { researchId }), '_id'))

/** Counts a press on the project's own button. */
export const axiosRecordCTAConversion = async (researchId: string) =>
  accepted(client.patch('researches/cta-conversion', { researchId, fcmToken: await push.getToken() }))

// Participation

interface Participation extends OneResearch {
  title: string
  credit: number
  /** Milliseconds from the form's first appearance to its submission. */
  consumedTime: number
  gender?: Gender
  ageGroup?: AgeGroup
}

/** Without `updatedResearch` the project was deleted in the meantime. */
interface ParticipationReply extends Partial<Updated> {
  newResearchParticipations: ResearchParticipation[]
}

type Resubmission = Omit<ErroredParticipation, 'userId'>

/** Null in the project's place says that it is gone. An answer that names none says so only if it can't be found. */
const participate = (participation: Participation | Resubmission) => {
  const call = client.post<ParticipationReply>('v1/researches/participate', participation)
  const answer = having(call, 'newResearchParticipations[]')
    .catch(() => having(call, 'updatedResearch?'))
    .catch(async error => {
      const isAnswered = await quiet(sparse(call))
      const found = isAnswered && (await axiosFindResearch(participation.researchId))
      if (found !== 'DELETED') throw error
      return { data: { newResearchParticipations: [] } }
    })
  return filled(answer, () => ({ newResearchParticipations: [] }))
}

/**
 * An outside form can't be submitted twice: what the server didn't take or refuse for good is kept on the device and sent
 * again from there.
 */
export const axiosParticipateResearch = (participation: Participation | Resubmission) =>
  reported(orServerError(orNotNow(participate(participation))))

/** Sends again what is kept, without a word: null unless it was booked. */
export const axiosResubmitParticipation = (participation: Resubmission) => quiet(participate(participation))

export const axiosNonMemberParticipateResearch = (
  participation: OneResearch & { consumedTime: number; fcmToken: string },
) =>
  quiet(
    having(
      client.post<Updated & { newResearchNonMemberParticipation: ResearchParticipation }>(
        'researches/participate/public',
        participation,
      ),
      'updatedResearch',
      'newResearchNonMemberParticipation',
    ),
  )

/** A trial is one attempt, from the press on the button to the submission. `userTrials` are the earlier ones. */
export const axiosCreateResearchTrial = (trial: OneResearch) =>
  reported(sparse(client.post<{ userTrials?: unknown[] }>('researches/trial', trial)))

export const axiosUpdateResearchTrialEngagedAt = (trial: OneResearch & { lastEngagedAt: string }) =>
  reported(accepted(client.patch('researches/trial', trial)))

/** Records that the participant was offered more time. */
export const axiosUpdateResearchTrial = (trial: OneResearch) =>
  reported(accepted(client.patch('researches/trial/show-modal', trial)))

/** Until then a place waits for the member. */
export const axiosExitResearchTrial = (trial: OneResearch) =>
  inPassing(client.patch('researches/exit-trial', trial))

export const axiosResearchParticipateTimeExceed = (trial: OneResearch) =>
  reported(
    forMember(
      having(
        client.post<{ newResearchParticipation: ResearchParticipation }>('researches/exceed-max-time', trial),
        'newResearchParticipation',
      ),
    ),
  )

// Scraps and waiting for the next recruitment

export const axiosScrapResearch = (researchId: string) =>
  reported(
    forMember(
      having(
        client.patch<Updated & { newResearchScrap: ResearchScrap }>('researches/scrap', { researchId }),
        'updatedResearch',
        'newResearchScrap',
      ),
    ),
    '프로젝트 스크랩이 정상적으로 처리되지 못했습니다',
  )

export const axiosUnscrapResearch = (researchId: string) =>
  reported(
    forMember(having(client.patch<Updated>('researches/unscrap', { researchId }), 'updatedResearch')),
    '프로젝트 스크랩 취소가 정상적으로 처리되지 못했습니다',
  )

export const axiosWaitingResearch = (researchId: string) =>
  reported(
    forMember(
      having(
        client.patch<{ newResearchWaiting: ResearchWaiting }>('researches/waiting', { researchId }),
        'newResearchWaiting',
      ),
    ),
    '프로젝트 재모집 구독이 정상적으로 처리되지 못했습니다',
  )

export const axiosCancelWaitingResearch = (researchId: string) =>
  reported(
    accepted(forMember(client.patch('researches/cancel-waiting', { researchId }))),
    '프로젝트 재모집 구독 취소가 정상적으로 처리되지 못했습니다',
  )

// Comments and reports

const getResearchComments = (query: OneResearch & { commentId?: string }) =>
  listed(client.get<ResearchCommentEntry[]>(`researches/comments${getUrlQueryString(query)}`))

/** `commentId` is the last one of the page before. */
export const axiosGetResearchComments = (query: OneResearch & { commentId?: string }) =>
  reported(getResearchComments(query), '댓글을 불러오지 못했습니다')

/** For a look in passing: null without a word when they can't be had. */
export const axiosLookAtResearchComments = (query: OneResearch & { commentId?: string }) =>
  quiet(getResearchComments(query))

export const axiosUploadResearchComment = <Found>(
  comment: OneResearch & { content: string },
  find: Find<Found>,
) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.post<Updated & { newComment: ResearchCommentEntry }>('researches/comments', comment),
          'updatedResearch',
          'newComment',
        ),
      ),
      find,
    ),
    '프로젝트 댓글 등록에 실패했습니다',
  )

interface NewReply extends OneResearch {
  /** The comment that it stands under, also when it answers another reply. */
  commentId: string
  /** The member who is answered. */
  targetUserId: string
  content: string
}

export const axiosUploadResearchReply = <Found>(reply: NewReply, find: Find<Found>) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.post<Updated & { newReply: ResearchReplyEntry }>('researches/replies', reply),
          'updatedResearch',
          'newReply',
        ),
      ),
      find,
    ),
    '프로젝트 대댓글 등록에 실패했습니다',
  )

export const axiosReportResearch = (report: OneResearch & { content: string }) =>
  reportedCommand(
    forMember(client.post('researches/report', report)),
    '프로젝트 신고가 정상적으로 처리되지 못했습니다',
  )

export const axiosReportResearchComment = ({
  comment: { replies, ...comment },
  content,
}: {
  comment: ResearchCommentEntry
  content: string
}) =>
  reportedCommand(
    forMember(client.post('researches/report/comments', { comment, content })),
    '댓글 신고가 정상적으로 처리되지 못했습니다',
  )

export const axiosReportResearchReply = (report: { reply: ResearchReplyEntry; content: string }) =>
  reportedCommand(
    forMember(client.post('researches/report/replies', report)),
    '대댓글 신고가 정상적으로 처리되지 못했습니다',
  )

// Counters of shares, and of visits that they bring

export const axiosShareResearchOnKakao = (researchId: string) =>
  inPassing(client.patch('researches/kakao-share', { researchId }))
export const axiosCountupKakaoShareAccessToResearch = (researchId: string) =>
  inPassing(client.patch('researches/kakao-share-access', { researchId }))
/** Nobody calls it: `axiosShareContent` reports what is shared. */
export const axiosShareResearchOnDynamicLink = (researchId: string) =>
  inPassing(client.patch('researches/dynamic-link-share', { researchId }))
/** Nobody calls it: `axiosShareAccessContent` reports the visits that links bring. */
export const axiosCountupDynamicLinkAccessToResearch = (researchId: string) =>
  inPassing(client.patch('researches/dynamic-link-access', { researchId }))

// The author: registration and editing

/** What an author says about a project. */
export interface ResearchRegistration
  extends Pick<
    Research,
    | 'title'
    | 'content'
    | 'purpose'
    | 'type'
    | 'organization'
    | 'subEmail'
    | 'originalLink'
    | 'uploadMethod'
    | 'credit'
    | 'goalParticipants'
    | 'estimatedTime'
    | 'target'
    | 'useAdvancedTargeting'
    | 'advancedTarget'
    | 'useGenderScreening'
    | 'targetGenders'
    | 'useAgeScreening'
    | 'useKoreanAge'
    | 'targetMinAge'
    | 'targetMaxAge'
    | 'targetAgeGroups'
    | 'usePersonalInfoPurpose'
    | 'usePersonalInfoPurposeForPrizeDraw'
    | 'usePersonalInfoPurposeForElsePurpose'
    | 'personalInfoProcessorContact'
    | 'personalInfoProcessorUsagePeriod'
    | 'personalInfoProcessorCollectItems'
    | 'personalInfoProcessorCollectPurpose'
  > {
  deadline: string
  /** Absent until the author has chosen between a range of ages and groups. */
  manuallySelectAge?: boolean
  /** The address to which `originalLink` led. */
  validLink: string
  researchCouponId?: string
}

/** Only `content` may change once a project is confirmed. `reupload` registers one without rewards anew. */
export type ResearchEdit = OneResearch & Partial<Research & ResearchRegistration> & { reupload?: true }

export const axiosUploadResearch = (registration: ResearchRegistration) =>
  reported(
    having(client.post<{ newResearch: Research }>('v2/researches', registration), 'newResearch'),
    '프로젝트 업로드에 실패했습니다',
  )

export const axiosEditResearch = (edit: ResearchEdit) =>
  reported(having(client.patch<Updated>(path`v2/researches/${edit.researchId}`, edit), 'updatedResearch'))

export const axiosEditResearchToZeroReward = (edit: ResearchEdit) =>
  reported(having(client.patch<Updated>('researches/zero-reward', edit), 'updatedResearch'))

export const axiosGetResearchDraft = () =>
  quiet(forMember(sparse(client.get<{ researchDraft?: ResearchDraft }>('researches/drafts'))))

export const axiosDeleteResearchDrafts = () =>
  reportedCommand(client.delete('researches/drafts'), '임시 등록 프로젝트 삭제에 실패하였습니다')

// The author: bills and payment

/** The newest bill that fits; null when there is none. */
export const axiosGetResearchBill = (query: OneResearch & { confirmed?: boolean; paid?: boolean }) =>
  reported(
    having(client.get<{ bill?: ResearchBill }>(`v1/researches/bill${getUrlQueryString(query)}`), 'bill?'),
  )

/** The bill that was paid last, null when none was, "NO_ANSWER" when the platform doesn't say. */
export const axiosFindPaidResearchBill = async (researchId: string) => {
  const query = getUrlQueryString({ researchId, paid: true, confirmed: true })
  const call = client.get<{ bill?: ResearchBill }>(`v1/researches/bill${query}`)
  const reply = await quiet(forMember(having(call, 'bill?')))
  return reply ? (reply.bill ?? null) : 'NO_ANSWER'
}

/** Nobody calls it: `axiosGetResearchBill` does its work. */
export const axiosGetRecentResearchBill = (query: OneResearch) =>
  reported(
    having(client.get<{ bill?: ResearchBill }>(`researches/recent-bill${getUrlQueryString(query)}`), 'bill?'),
  )

export const axiosGetResearchCouponInfo = (code: string) =>
  reported(having(client.get<ResearchCoupon>(`researches/coupon${getUrlQueryString({ code })}`), '_id'))

/** What the price of a registration depends on. */
export interface ResearchBillRequest
  extends Pick<
    ResearchRegistration,
    | 'credit'
    | 'type'
    | 'goalParticipants'
    | 'estimatedTime'
    | 'deadline'
    | 'useAdvancedTargeting'
    | 'useGenderScreening'
    | 'useAgeScreening'
    | 'targetGenders'
    | 'targetAgeGroups'
    | 'targetMinAge'
    | 'targetMaxAge'
    | 'useKoreanAge'
    | 'manuallySelectAge'
    | 'usePersonalInfoPurposeForElsePurpose'
  > {
  /** False asks for the price only, true issues the bill. */
  create: boolean
  /** Empty for a project that doesn't exist yet. */
  researchId: string
  uploadMethod: UploadMethod
  billType: 'UPLOAD'
  prevGoalParticipants: number
  accGoalParticipants?: number
  prevDeadline: string
  couponDiscount: number
  couponDiscountRate?: number
  paymentResearchDiscountRate: number
  discountPaymentPublishResearch: boolean
}

const billFailureText = ({ create }: { create: boolean }) =>
  create ? '프로젝트 결제 정보 생성에 실패했습니다.' : '프로젝트 결제 정보를 받아오지 못했습니다'

export const axiosIssueResearchBill = (request: ResearchBillRequest) =>
  reported(
    having(client.post<{ bill: ResearchBill }>('v1/researches/bill', request), 'bill'),
    billFailureText(request),
  )

/** More participants for a project that was registered before. */
export interface ResearchExtension extends OneResearch {
  previousResearch: Research
  uploadMethod: UploadMethod
  credit: number
  deadline: string
  /** On top of those ordered before. */
  goalParticipants: number
}

interface ExtendingBillRequest extends ResearchExtension {
  /** False asks for the price only, true issues the bill. */
  create: boolean
  benefits: Benefit[]
}

export const axiosGetExtendingResearchBill = (request: ExtendingBillRequest) =>
  reported(
    having(client.post<{ bill: ResearchBill }>('researches/extending-bill', request), 'bill'),
    billFailureText(request),
  )

/** For a method that needs no payment now. */
export const axiosRequestExtendWithOtherMethod = (extension: ResearchExtension) =>
  reported(
    having(client.patch<Updated>('v3/researches/extend-with-other-method', extension), 'updatedResearch'),
    '프로젝트 재등록이 정상적으로 이루어지지 않았습니다.\n잠시 후 다시 시도해 주세요',
  )

/** For a bill that credits cover whole. */
export const axiosPayResearchWithCredit = <Found>(
  payment: OneResearch & { credit: number; researchBillId: string },
  find: Find<Found>,
) =>
  reported(
    unlessFound(
      forMember(having(client.patch<Updated>('researches/credit-pay', payment), 'updatedResearch')),
      find,
    ),
    '프로젝트 결제가 정상적으로 처리되지 않았습니다',
  )

// The author: a registered project

export const axiosRequestResearchInspection = (research: OneResearch) =>
  reported(forMember(accepted(client.post('researches/request-inspection', research))))

/** Withdraws the operators' approval, so that the author can edit again. */
export const axiosRejectResearchConfirm = (research: OneResearch) =>
  reported(forMember(accepted(client.patch('researches/reject-confirm', research))))

/** Costs the author credits. */
export const axiosPullupResearch = (research: OneResearch, find: FindMovement) =>
  reported(
    unlessFound(
      forMember(
        having(
          client.patch<Updated & { newCreditHistory: CreditHistory }>('researches/pullup', research),
          'updatedResearch',
          'newCreditHistory',
        ),
      ),
      find,
    ),
    '프로젝트 끌올 처리가 정상적으로 처리되지 않았습니다',
  )

export const axiosCloseResearch = (researchId: string, findClosed: Find<Research>) =>
  reported(
    unlessFound(
      forMember(having(client.patch<Research>('researches/close', { researchId }), '_id')),
      findClosed,
    ),
    '프로젝트 마감에 실패했습니다',
  )

export const axiosDeleteResearch = async (researchId: string, findGone: Find<true>) =>
  (await reported(
    unlessFound(forMember(accepted(client.delete(path`researches/${researchId}`))), findGone),
    '프로젝트 삭제에 실패하였습니다',
  )) ?? false
