/*
 * Puts the open project's cautions before the viewer and picks the card for them: `REQUIRE_AUDIO`
 * anywhere in the list leads to the voice card, anything else to the plain list. Both cards get
 * the same `participate`, so the way to the form is the same whichever one is shown.
 */
import { PROJECT_LOGS } from '@/Model/logs/project'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { CautionList } from './CautionList'
import { VoiceCaution } from './VoiceCaution'

/** What a participant accepts first. A project that records the voice asks for the microphone instead. */
export const ResearchDetailCautionsModal = () => {
  const navigation = useAppNavigation()
  // Read once, without subscribing: a later change in the store doesn't render this card again.
  const { researchDetail, setResearchDetailModalVisible, goOnToForm } =
    useResearchDetailScreenStore.getState()
  const { cautions = [] } = researchDetail
  // A project without cautions, or without the field at all, draws nothing here.
  if (cautions.length === 0) return null

  const participate = () => {
    goOnToForm()
    makeFirebaseLogEvent(PROJECT_LOGS.detail.start_participate_after_cautions)
    navigation.navigate('ResearchParticipateScreen', { researchDetail })
  }
  return cautions.includes('REQUIRE_AUDIO') ? (
    <VoiceCaution participate={participate} setModalVisible={setResearchDetailModalVisible} />
  ) : (
    <CautionList
      cautions={cautions}
      participate={participate}
      setModalVisible={setResearchDetailModalVisible}
    />
  )
}
