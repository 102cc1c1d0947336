/*
 * Asks whether somebody really means to stop answering, in the project's own words where it has
 * them. Continuing just hides the popup, so the form behind it stays as it was. Stopping logs the
 * exit first and then leaves through the participation store.
 */
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardPopup } from '@/Component/Modal'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchParticipateContext } from '../ResearchParticipateScreenProvider'
import { popupButton } from './resultButton'

export const ResearchParticipateBlockExitModal = () => {
  // Options and popup texts may both be missing. This is then undefined, and the `?? {}` below
  // lets the defaults apply; `content` has no default and stays undefined.
  const blockExitPopup = useResearchParticipateContext(
    state => state.participatingResearch.participateOptions?.blockExitPopup,
  )
  const setModalVisible = useResearchParticipateContext(state => state.setModalVisible)
  const leave = useResearchParticipateContext(state => state.leave)
  // A project's own text counts also when it's empty.
  const {
    title = '프로젝트 응답을\n그만두시겠습니까?',
    content,
    continueButtonText = '이어하기',
    stopButtonText = '그만두기',
  } = blockExitPopup ?? {}

  // The exit is logged here and not on continuing, so the log counts people who chose to stop, not
  // those who were merely asked.
  const stop = () => {
    makeFirebaseLogEvent(PROJECT_LOGS.participate.exit)
    leave()
  }

  return (
    <StandardPopup
      setModalVisible={setModalVisible}
      title={title}
      content={content}
      Buttons={[
        <RadiusButtonV3
          key="continue"
          color="PURPLE"
          text={continueButtonText}
          onPress={() => setModalVisible(false)}
          style={popupButton}
        />,
        <RadiusButtonV3
          key="stop"
          color="PURPLE"
          variant="HOLLOW"
          text={stopButtonText}
          onPress={stop}
          style={popupButton}
        />,
      ]}
    />
  )
}
