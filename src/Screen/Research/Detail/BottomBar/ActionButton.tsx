/*
 * Draws a button whose text, colours and destination come with the open project, and acts on its
 * press. The two exported buttons pick different fields of the project and hand them to the same
 * ActionButton, which renders nothing while its field is empty. A press is logged, then opens the
 * share modal or navigates, and is last reported to the server unless counted is false.
 */
import { axiosRecordCTAConversion } from '@/Api/researches'
import { BottomButton } from '@/Component/Button'
import type { CTAButton } from '@/Model/destination'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { barShare } from './barShare'

interface ActionProps {
  button?: CTAButton & { action?: string }
  /** Counts the press. */
  counted?: boolean
  /** Draws the label in the colour that the server sends. */
  colored?: boolean
}

/** A button that the project brings along. */
const ActionButton = ({ button, counted = true, colored = true }: ActionProps) => {
  // Stands above the early return because hooks must run in the same order on each render.
  const navigation = useAppNavigation()
  if (!button) return null
  const { text, textColor, buttonColor, destination, action } = button
  const onPress = () => {
    const { researchDetail, showResearchDetailModal } = useResearchDetailScreenStore.getState()
    makeFirebaseLogEvent(PROJECT_LOGS.detail.goto_outer_ink)
    // SHARE stays on this screen, and the button's destination is then ignored.
    if (action === 'SHARE') showResearchDetailModal('SHARE')
    else navigateInAppScreen({ destination, navigation, bottomNavigation: navigation })
    // Nobody misses a press that wasn't counted.
    if (counted) axiosRecordCTAConversion(researchDetail._id).catch(() => {})
  }
  return (
    <BottomButton
      flex={barShare.main}
      text={text}
      onPress={onPress}
      style={buttonColor ? { backgroundColor: buttonColor } : undefined}
      textStyle={colored && textColor ? { color: textColor } : undefined}
    />
  )
}

/** For those who may not take part. */
export const OtherActionButton = () => (
  <ActionButton button={useResearchDetailScreenStore(state => state.researchDetail.CTAButton)} />
)
/** For those who did. */
export const ActionAfterwardsButton = (props: ActionProps) => (
  <ActionButton
    {...props}
    button={useResearchDetailScreenStore(state => state.researchDetail.CTAButtonAfterParticipation)}
  />
)
