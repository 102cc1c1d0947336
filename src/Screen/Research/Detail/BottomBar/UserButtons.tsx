import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { axiosRecordCTAConversion } from '@/Api/researches'
import { BottomButton } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import type { CTAButton } from '@/Model/destination'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { navigateInAppScreen } from '@/Navigation/navigateInAppScreen'
import { useAppNavigation } from '@/Navigation/navigation'
import { useAdvancedPropertyStore } from '@/Store/advancedPropertyStore'
import { useAppStore } from '@/Store/appStore'
import { useDynamicResearchConstant } from '@/Store/dynamicResearchConstant'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { doesUserMetBasicConditions } from '@/Store/participationConditions'
import { type ResearchDetailModalType, useResearchDetailScreenStore } from '@/Store/researchDetailScreenStore'
import { useResearchStore } from '@/Store/researchStore'
import { useReading } from '@/Store/useReading'
import { useUserStore } from '@/Store/userStore'
import { barShare } from './barShare'
import { getViewerButtons, type ViewerButton, type ViewerFacts } from './bottomBarRules'
import { ParticipateButton } from './ParticipateButton'
import { ScrapButton } from './ScrapButton'
import { UnavailableButton } from './UnavailableButton'

export const UserButtons = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  const facts = useReading((): ViewerFacts => {
    const { getAdvancedConditionsState } = useAdvancedPropertyStore.getState()
    const constants = useDynamicResearchConstant.getState()
    const { researchParticipations } = useResearchStore.getState()
    return {
      participation: researchParticipations.find(({ researchId }) => researchId === research._id),
      eligible:
        doesUserMetBasicConditions(research) &&
        getAdvancedConditionsState({ conditions: research.advancedConditions }) === 'FULLFILL_CONDITIONS',
      certified: useUserStore.getState().isCertified(),
      unavailableText: constants.UNAVAILABLE_RESEARCH_BUTTON_TEXT,
      goalAchievedText: constants.GOAL_ACHIEVED_RESEARCH_BUTTON_TEXT,
    }
  })

  return getViewerButtons(research, facts).map(button => {
    if (typeof button === 'object') return <UnavailableButton key="unavailable" text={button.unavailable} />
    const Button = buttons[button]
    return <Button key={button} />
  })
}

const showModal = (type: ResearchDetailModalType) =>
  useResearchDetailScreenStore.getState().showResearchDetailModal(type)
const getResearch = () => useResearchDetailScreenStore.getState().researchDetail

/** What goes on from here needs an account: a visitor is asked to log in first. */
const asMember = (action: () => void) => () => {
  if (useAppStore.getState().checkLoginAndShowModal('RESEARCH_PARTICIPATE')) action()
}

/** Sent by mail, since the project is taken on a computer. */
const SendParticipationLinkButton = () => (
  <BottomButton
    flex={barShare.main}
    text="참여 링크 받기"
    onPress={asMember(() => showModal('SEND_PARTICIPATION_LINK'))}
  />
)

const CertificateButton = () => {
  const navigation = useAppNavigation()
  return (
    <BottomButton
      flex={barShare.main}
      text="본인 인증하고 참여하기"
      onPress={asMember(() =>
        navigation.navigate('IamportCertificateScreen', { callbackType: 'CERTIFICATE' }),
      )}
    />
  )
}

interface ActionProps {
  button?: CTAButton & { action?: string }
  /** Counts the press. */
  counted?: boolean
  /** Draws the label in the colour that the server sends. */
  colored?: boolean
}

/** A button that the project brings along. */
const ActionButton = ({ button, counted = true, colored = true }: ActionProps) => {
  const navigation = useAppNavigation()
  if (!button) return null
  const { text, textColor, buttonColor, destination, action } = button
  const onPress = () => {
    makeFirebaseLogEvent(PROJECT_LOGS.detail.goto_outer_ink)
    if (action === 'SHARE') showModal('SHARE')
    else navigateInAppScreen({ destination, navigation })
    // Nobody misses a press that wasn't counted.
    if (counted) axiosRecordCTAConversion(getResearch()._id).catch(() => {})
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

const OtherActionButton = () => (
  <ActionButton button={useResearchDetailScreenStore(state => state.researchDetail.CTAButton)} />
)
const ActionAfterwardsButton = (props: ActionProps) => (
  <ActionButton
    {...props}
    button={useResearchDetailScreenStore(state => state.researchDetail.CTAButtonAfterParticipation)}
  />
)

const useOpenGift = () => {
  const navigation = useAppNavigation()
  return () => {
    const research = getResearch()
    const sharerId = useUserStore.getState().user._id
    navigation.navigate('ResearchGiftScreen', { research, researchId: research._id, sharerId })
  }
}

const ShareAsGiftButton = () => (
  <BottomButton
    flex={barShare.main}
    text="참여 완료! 친구에게 공유해보세요"
    onPress={useOpenGift()}
    style={styles.share}
    textStyle={styles.shareText}
  />
)

const GiftButton = () => (
  <BottomButton flex={barShare.main} text="프로젝트 선물하기" onPress={useOpenGift()} />
)

const InvalidInfoButton = () => {
  const researchId = useResearchDetailScreenStore(state => state.researchDetail._id)
  const text = useResearchStore(
    state =>
      state.researchParticipations.find(each => each.researchId === researchId)?.invalidInfo?.buttonText,
  )
  return (
    <BottomButton
      flex={barShare.main}
      text={text || '무효 처리 사유 확인하기'}
      onPress={() => showModal('INVALID_INFO')}
      style={styles.invalid}
      textStyle={styles.invalidText}
    />
  )
}

const buttons: Record<Extract<ViewerButton, string>, ComponentType> = {
  SCRAP: ScrapButton,
  PARTICIPATE: ParticipateButton,
  SEND_PARTICIPATION_LINK: SendParticipationLinkButton,
  CERTIFICATE: CertificateButton,
  OTHER_ACTION: OtherActionButton,
  ACTION_AFTERWARDS: ActionAfterwardsButton,
  ACTION_AFTER_EACH_TIME: () => <ActionAfterwardsButton counted={false} colored={false} />,
  SHARE_AS_GIFT: ShareAsGiftButton,
  GIFT: GiftButton,
  INVALID_INFO: InvalidInfoButton,
}

const { blue, purple } = themeColors()
const styles = StyleSheet.create({
  share: { backgroundColor: '#EDF5FD' },
  shareText: { color: blue.text },
  invalid: { backgroundColor: '#F7F6FF' },
  invalidText: { color: purple.main },
})
