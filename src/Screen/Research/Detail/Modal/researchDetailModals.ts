/*
 * Maps each modal type of the project's screen to the card that draws it.
 * `ResearchDetailScreenModal` passes this table on with the type from the store, so changing the
 * type there is enough to swap the card. The `Record` makes the compiler demand an entry for every
 * `ResearchDetailModalType`, so a new type and its entry have to come together. What must happen
 * when a modal is dismissed, such as going back from `ASK_PROPERTY` or clearing a report, is not
 * set here but decided by type in `ResearchDetailScreenModal`.
 */
import type { ScreenModalEntry } from '@/Component/Modal'
import type { ResearchDetailModalType } from '@/Store/Research/researchDetailScreenStore'
import { ResearchDetailCommentInputModal } from '../Comment/ResearchDetailCommentInputModal'
import { ResearchDetailReportCommentModal } from '../Comment/ResearchDetailReportCommentModal'
import { ResearchDetailAchieveGoalModal } from './Author/ResearchDetailAchieveGoalModal'
import { ResearchDetailBeforeConfirmModal } from './Author/ResearchDetailBeforeConfirmModal'
import { ResearchDetailBeforePaidModal } from './Author/ResearchDetailBeforePaidModal'
import { ResearchDetailCloseModal } from './Author/ResearchDetailCloseModal'
import { ResearchDetailDeleteModal } from './Author/ResearchDetailDeleteModal'
import { ResearchDetailPullupModal } from './Author/ResearchDetailPullupModal'
import { ResearchDetailRequestInspectionModal } from './Author/ResearchDetailRequestInspectionModal'
import { ResearchDetailUnableToDeleteModal } from './Author/ResearchDetailUnableToDeleteModal'
import { ResearchDetailUnableToEditModal } from './Author/ResearchDetailUnableToEditModal'
import { ResearchDetailAlreadyDeletedModal } from './Gate/ResearchDetailAlreadyDeletedModal'
import { ResearchDetailAskPropertyModal } from './Gate/ResearchDetailAskPropertyModal'
import { ResearchDetailCautionsModal } from './Gate/ResearchDetailCautionsModal'
import { ResearchDetailContinueParticipateModal } from './Gate/ResearchDetailContinueParticipateModal'
import { ResearchDetailInduceLoginModal } from './Gate/ResearchDetailInduceLoginModal'
import { ResearchDetailInduceLoginWelcomeModal } from './Gate/ResearchDetailInduceLoginWelcomeModal'
import { ResearchDetailInvalidInfoModal } from './Gate/ResearchDetailInvalidInfoModal'
import { ResearchDetailUnavailableModal } from './Gate/ResearchDetailUnavailableModal'
import { ResearchDetailWelcomeProjectModal } from './Gate/ResearchDetailWelcomeProjectModal'
import { ResearchDetailZeroRewardCautionsModal } from './Gate/ResearchDetailZeroRewardCautionsModal'
import { ResearchDetailReportModal } from './ResearchDetailReportModal'
import { ResearchDetailReportSucceedModal } from './ResearchDetailReportSucceedModal'
import { ResearchDetailSendParticipationLinkModal } from './ResearchDetailSendParticipationLinkModal'
import { ResearchDetailShareModal } from './ResearchDetailShareModal'
import { ResearchDetailUnscrapModal } from './ResearchDetailUnscrapModal'

/**
 * Pushes a card to the lower edge, as React Native lays out children in a column. The property
 * question, the share sheet and the comment input use it. `as const` keeps 'flex-end' a literal;
 * widened to `string` it would no longer fit a React Native style. In the table below, entries
 * with the ground 'NONE' carry no `name`, and the others all have one. `allowIgnore: false` marks
 * the three gates that need an answer through their own button: the deleted project, the one under
 * inspection and the caution for free projects.
 */
const atFoot = { justifyContent: 'flex-end' } as const

/** Every modal of a project's own screen. */
export const researchDetailModals: Record<ResearchDetailModalType, ScreenModalEntry> = {
  // What stands between a viewer and taking part.
  ALREADY_DELETED: {
    name: '삭제된 프로젝트',
    Card: ResearchDetailAlreadyDeletedModal,
    ground: { allowIgnore: false, props: { animationType: 'none' } },
  },
  UNAVAILABLE: {
    name: '검수 중인 프로젝트',
    Card: ResearchDetailUnavailableModal,
    ground: { allowIgnore: false },
  },
  ZERO_REWARD_CAUTION: {
    name: '무료 프로젝트 안내',
    Card: ResearchDetailZeroRewardCautionsModal,
    ground: { allowIgnore: false },
  },
  ASK_PROPERTY: { name: '참여 조건 질문', Card: ResearchDetailAskPropertyModal, ground: { style: atFoot } },
  CAUTIONS: { Card: ResearchDetailCautionsModal, ground: 'NONE' },
  CONTINUE_PARTICIPATE: { Card: ResearchDetailContinueParticipateModal, ground: 'NONE' },
  INDUCE_LOGIN: { Card: ResearchDetailInduceLoginModal, ground: 'NONE' },
  INDUCE_LOGIN_WELCOME: { Card: ResearchDetailInduceLoginWelcomeModal, ground: 'NONE' },
  INVALID_INFO: { Card: ResearchDetailInvalidInfoModal, ground: 'NONE' },
  WELCOME_PROJECT: { Card: ResearchDetailWelcomeProjectModal, ground: 'NONE' },

  // What its author is told and asked.
  BEFORE_CONFIRM: { name: '검수 중', Card: ResearchDetailBeforeConfirmModal },
  REQUEST_INSPECTION: { Card: ResearchDetailRequestInspectionModal, ground: 'NONE' },
  BEFORE_PAID: { name: '결제 대기', Card: ResearchDetailBeforePaidModal },
  ACHIEVE_GOAL: { name: '모집 완료', Card: ResearchDetailAchieveGoalModal },
  CLOSE: { name: '프로젝트 마감', Card: ResearchDetailCloseModal },
  DELETE: { name: '프로젝트 삭제', Card: ResearchDetailDeleteModal },
  UNABLE_TO_DELETE: { name: '프로젝트 삭제 불가', Card: ResearchDetailUnableToDeleteModal },
  UNABLE_TO_EDIT: { name: '프로젝트 수정 불가', Card: ResearchDetailUnableToEditModal },
  PULLUP: { name: '끌어올리기', Card: ResearchDetailPullupModal },

  // What everybody can do with it.
  SHARE: { name: '프로젝트 공유', Card: ResearchDetailShareModal, ground: { style: atFoot } },
  SEND_PARTICIPATION_LINK: { name: '참여 링크 받기', Card: ResearchDetailSendParticipationLinkModal },
  UNSCRAP: { name: '스크랩 취소', Card: ResearchDetailUnscrapModal },
  COMMENT: { name: '댓글 쓰기', Card: ResearchDetailCommentInputModal, ground: { style: atFoot } },
  REPORT_COMMENT: { name: '댓글 신고', Card: ResearchDetailReportCommentModal },
  REPORT: { name: '프로젝트 신고', Card: ResearchDetailReportModal },
  REPORT_SUCCEED: { name: '신고 완료', Card: ResearchDetailReportSucceedModal },
}
