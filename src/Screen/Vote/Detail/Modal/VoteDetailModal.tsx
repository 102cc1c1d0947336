/*
 * Ties each modal type of the vote detail screen to its card and to the ground it lies on, and
 * hands that table to StoreModal together with the screen's store. The store says which type is
 * visible, and the cards work on that same store, for instance to close themselves.
 */
import { type ScreenModalEntry, StoreModal } from '@/Component/Modal'
import { useVoteDetailStore } from '../VoteDetailProvider'
import type { VoteDetailModalProps, VoteDetailModalType } from '../voteDetail'
import { MultiAccountModal } from './MultiAccountModal'
import { VoteDetailAlreadyDeletedModal } from './VoteDetailAlreadyDeletedModal'
import { VoteDetailChallengeResultModal } from './VoteDetailChallengeResultModal'
import { VoteDetailChooseCommentModal } from './VoteDetailChooseCommentModal'
import { VoteDetailCloseCommentChooseModal } from './VoteDetailCloseCommentChooseModal'
import { VoteDetailCloseModal } from './VoteDetailCloseModal'
import { VoteDetailContentImageModal } from './VoteDetailContentImageModal'
import { VoteDetailCreditEventModal } from './VoteDetailCreditEventModal'
import { VoteDetailDeleteModal } from './VoteDetailDeleteModal'
import { VoteDetailInsufParticipantsForStatModal } from './VoteDetailInsufParticipantsForStatModal'
import { VoteDetailOptionImageModal } from './VoteDetailOptionImageModal'
import { VoteDetailReportCommentModal } from './VoteDetailReportCommentModal'
import { VoteDetailReportModal } from './VoteDetailReportModal'
import { VoteDetailReportSucceedModal } from './VoteDetailReportSucceedModal'
import { VoteDetailShareModal } from './VoteDetailShareModal'
import { VoteDetailUnscrapVoteModal } from './VoteDetailUnscrapVoteModal'

/** Pictures want it darker, and so do the white words below them. */
const fading = {
  style: { backgroundColor: 'rgba(0, 0, 0, 0.9)' },
  props: { animationType: 'fade' },
} as const

/**
 * The Record over VoteDetailModalType makes the compiler ask for an entry per type, so a new type
 * can't be added without its card. Props of the modal reach the cards through
 * VoteDetailModalProps: CONTENT_IMAGE reads contentImageIndex from it, OPTION_IMAGE
 * optionImageIndex. Entries without a ground take the defaults; SHARE lies at the lower edge, and
 * ALREADY_DELETED appears without an animation.
 */
const modals: Record<VoteDetailModalType, ScreenModalEntry<VoteDetailModalProps>> = {
  ALREADY_DELETED: {
    name: '삭제된 투표',
    Card: VoteDetailAlreadyDeletedModal,
    ground: { allowIgnore: false, props: { animationType: 'none' } },
  },
  SHARE: { name: '투표 공유', Card: VoteDetailShareModal, ground: { style: { justifyContent: 'flex-end' } } },
  UNSCRAP: { name: '스크랩 취소', Card: VoteDetailUnscrapVoteModal },
  CONTENT_IMAGE: { name: '투표 사진', Card: VoteDetailContentImageModal, ground: fading },
  OPTION_IMAGE: { name: '선택지 사진', Card: VoteDetailOptionImageModal, ground: fading },
  INSUF_PARTICIPANTS_FOR_STAT: { name: '참여자 수 부족', Card: VoteDetailInsufParticipantsForStatModal },
  CLOSE: { name: '투표 마감', Card: VoteDetailCloseModal },
  DELETE: { name: '투표 삭제', Card: VoteDetailDeleteModal, ground: { allowIgnore: false } },
  CLOSE_COMMENT_CHOOSE: { name: '댓글 채택 취소', Card: VoteDetailCloseCommentChooseModal },
  CHOOSE_COMMENT: { name: '댓글 채택', Card: VoteDetailChooseCommentModal },
  REPORT_COMMENT: { name: '댓글 신고', Card: VoteDetailReportCommentModal },
  REPORT: { name: '투표 신고', Card: VoteDetailReportModal },
  REPORT_SUCCEED: { name: '신고 완료', Card: VoteDetailReportSucceedModal },
  MULTI_ACCOUNT: { name: '계정 연결', Card: MultiAccountModal },
  CREDIT_EVENT: { name: '크레딧 이벤트', Card: VoteDetailCreditEventModal },
  CHALLENGE_RESULT: {
    name: '챌린지 결과',
    Card: VoteDetailChallengeResultModal,
    ground: { allowIgnore: false },
  },
}

/**
 * This store comes from a provider, not from a global, so the component has to be rendered below
 * VoteDetailProvider. Cards that use the author or comment store need those providers above it as
 * well.
 */
export const VoteDetailModal = () => <StoreModal modals={modals} store={useVoteDetailStore()} />
