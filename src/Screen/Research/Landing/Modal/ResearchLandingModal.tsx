/*
 * Connects the landing screen's modal state to the sheets it can show. The context says which type
 * is wanted and whether it is visible, and the table turns the type into a component.
 */
import { ScreenModal, type ScreenModalEntry } from '@/Component/Modal/ScreenModal'
import { type ResearchLandingModalType, useResearchLandingContext } from '../ResearchLandingScreenProvider'
import { ResearchLandingDraftModal } from './ResearchLandingDraftModal'
import { ResearchLandingLinkGuideModal } from './ResearchLandingLinkGuideModal'
import { ResearchLandingTypeSelectModal } from './ResearchLandingTypeSelectModal'

/**
 * Typed by the modal types, so a new type does not compile without its entry here.
 */
const modals: Record<ResearchLandingModalType, ScreenModalEntry> = {
  LINK: { Card: ResearchLandingLinkGuideModal, ground: 'NONE' },
  PREV: { Card: ResearchLandingDraftModal, ground: 'NONE' },
  TYPE_SELECT: { Card: ResearchLandingTypeSelectModal, ground: 'NONE' },
}

/**
 * The context hooks are called right in the props, without conditions, which keeps their order the
 * same on every render.
 */
export const ResearchLandingModal = () => (
  <ScreenModal
    modals={modals}
    modalType={useResearchLandingContext(state => state.modalType)}
    modalVisible={useResearchLandingContext(state => state.modalVisible)}
    setModalVisible={useResearchLandingContext(state => state.setModalVisible)}
    modalCount={useResearchLandingContext(state => state.modalCount)}
  />
)
