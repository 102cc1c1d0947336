/*
 * Links each modal type of the participation to its card and shows the one that the store names.
 * `ScreenModal` gets the whole table together with the current type and visibility. The cards take
 * no props: each reads what it needs from the stores, so another modal appears by a change of
 * state, not by a call from here.
 */
import type { ReactNode } from 'react'
import { ScreenModal, type ScreenModalEntry } from '@/Component/Modal'
import type { ResearchParticipateModalType } from '../participation'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { ResearchParticipateBlockExitModal } from './ResearchParticipateBlockExitModal'
import { ResearchParticipateExceedMaxTimeModal } from './ResearchParticipateExceedMaxTimeModal'
import { ResearchParticipateExtendParticipateTimeModal } from './ResearchParticipateExtendParticipateTimeModal'
import { ResearchParticipateFormLoadingModal } from './ResearchParticipateFormLoadingModal'
import { ResearchParticipateModalAdBanner } from './ResearchParticipateModalAdBanner'
import { ResearchParticipateNonMemberSuccessModal } from './ResearchParticipateNonMemberSuccessModal'
import { ResearchParticipateResearchDeletedModal } from './ResearchParticipateResearchDeletedModal'
import { ResearchParticipateResponseUpdatedPopup } from './ResearchParticipateResponseUpdatedPopup'
import { ResearchParticipateServerErrorModal } from './ResearchParticipateServerErrorModal'
import { ResearchParticipateSubmittingModal } from './ResearchParticipateSubmittingModal'
import { ResearchParticipateSuccessModal } from './ResearchParticipateSuccessModal'
import { ResearchParticipateUnfullfillMinTime } from './ResearchParticipateUnfullfillMinTime'
import { ResearchParticipateUserErrorModal } from './ResearchParticipateUserErrorModal'

/** Only a card's own button leads on. */
const insistent = { allowIgnore: false } as const

/**
 * Puts the ad banner under a card without the card knowing of it. Call it at module level, as the
 * table does: each call makes a new component type, and a call during rendering would have React
 * mount the card anew each time and lose its state, such as the success card's busy flag.
 */
const withBanner = (Card: () => ReactNode) => () => (
  <>
    <Card />
    <ResearchParticipateModalAdBanner />
  </>
)

/**
 * The `Record` type asks for an entry per modal type, so a type added to the participation doesn't
 * compile until it has a card here. Banners go with the cards for sending, for both kinds of
 * success and for a deleted project; the time limits and the errors do without. The last two
 * entries are popups that get `setModalVisible` from their own component and have neither a name
 * nor a ground.
 */
const modals: Record<ResearchParticipateModalType, ScreenModalEntry> = {
  LOADING: {
    name: '외부 폼으로 이동 중',
    Card: ResearchParticipateFormLoadingModal,
    ground: { ...insistent, style: { backgroundColor: 'rgba(237, 245, 253, 0.92)' } },
  },
  EXTEND_PARTICIPATE_TIME: {
    name: '참여 시간 연장',
    Card: ResearchParticipateExtendParticipateTimeModal,
    ground: insistent,
  },
  EXCEED_MAX_TIME: {
    name: '기준 시간 초과',
    Card: ResearchParticipateExceedMaxTimeModal,
    ground: insistent,
  },
  SUBMITTING: {
    name: '서버 반영 중',
    Card: withBanner(ResearchParticipateSubmittingModal),
    ground: insistent,
  },
  SUCCESS: { name: '참여 완료', Card: withBanner(ResearchParticipateSuccessModal), ground: insistent },
  NONMEMBER_SUCCESS: {
    name: '참여 완료',
    Card: withBanner(ResearchParticipateNonMemberSuccessModal),
    ground: insistent,
  },
  UNFULLFILL_MIN_TIME: {
    name: '기준 시간 미달',
    Card: ResearchParticipateUnfullfillMinTime,
    ground: insistent,
  },
  RESEARCH_DELETED: {
    name: '프로젝트 글이 삭제되었어요',
    Card: withBanner(ResearchParticipateResearchDeletedModal),
    ground: insistent,
  },
  USER_ERROR: { name: '전송 실패', Card: ResearchParticipateUserErrorModal, ground: insistent },
  SERVER_ERROR: { name: '서버 연결 실패', Card: ResearchParticipateServerErrorModal, ground: insistent },
  BLOCK_EXIT: { Card: ResearchParticipateBlockExitModal, ground: 'NONE' },
  RESPONSE_UPDATED: { Card: ResearchParticipateResponseUpdatedPopup, ground: 'NONE' },
}

/** The one layer over the form. */
export const ResearchParticipateModal = () => {
  // Visibility and type are separate values in the store, so both are handed on: the type alone
  // doesn't tell whether anything is showing.
  const modalVisible = useResearchParticipateContext(state => state.modalVisible)
  const modalType = useResearchParticipateContext(state => state.modalType)
  const setModalVisible = useResearchParticipateContext(state => state.setModalVisible)
  return <ScreenModal modals={modals} {...{ modalType, modalVisible, setModalVisible }} />
}
