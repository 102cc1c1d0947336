/*
 * Draws the bottom bar for everybody but the author. It gathers what is known of the viewer into
 * ViewerFacts, lets getViewerButtons choose from these and the project, and looks up a component
 * for each string in the answer. The buttons defined here open a modal or a screen; those for
 * members go through asMember first.
 */
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { BottomButton } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { useAppNavigation } from '@/Navigation/navigation'
import { getResearchStanding } from '@/Segment/Research/researchStanding'
import { useAppStore } from '@/Store/appStore'
import { useDynamicResearchConstant } from '@/Store/Constants/dynamicResearchConstant'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { doesUserMetBasicConditions } from '@/Store/Member/participationConditions'
import {
  type ResearchDetailModalType,
  useResearchDetailScreenStore,
} from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'
import { useReading } from '@/Store/useReading'
import { ActionAfterwardsButton, OtherActionButton } from './ActionButton'
import { barShare } from './barShare'
import { getViewerButtons, type ViewerButton, type ViewerFacts } from './bottomBarRules'
import { GiftButton, ShareAsGiftButton } from './GiftButtons'
import { ParticipateButton } from './ParticipateButton'
import { ScrapButton } from './ScrapButton'
import { UnavailableButton } from './UnavailableButton'

export const UserButtons = () => {
  const research = useResearchDetailScreenStore(state => state.researchDetail)
  // The getState calls inside subscribe to nothing by themselves, so reading the facts anew is up
  // to useReading.
  const facts = useReading((): ViewerFacts => {
    const { getAdvancedConditionsState } = useAdvancedPropertyStore.getState()
    const constants = useDynamicResearchConstant.getState()
    // standing.eligible isn't the eligible returned below, which also demands FULLFILL_CONDITIONS.
    // A viewer can thus have needsWelcomeProject true and eligible false, and is then told to come
    // back after the welcome project, unless an earlier rule holds.
    const standing = getResearchStanding(research)
    return {
      participation: standing.participation,
      eligible:
        doesUserMetBasicConditions(research) &&
        getAdvancedConditionsState({ conditions: research.advancedConditions }) === 'FULLFILL_CONDITIONS',
      needsWelcomeProject: standing.eligible && standing.needsWelcomeProject,
      certified: standing.certified,
      unavailableText: constants.UNAVAILABLE_RESEARCH_BUTTON_TEXT,
      goalAchievedText: constants.GOAL_ACHIEVED_RESEARCH_BUTTON_TEXT,
    }
  })

  return getViewerButtons(research, facts).map(button => {
    // The rules give at most one object in a list, so the fixed key can't clash.
    if (typeof button === 'object') return <UnavailableButton key="unavailable" text={button.unavailable} />
    const Button = buttons[button]
    return <Button key={button} />
  })
}

const showModal = (type: ResearchDetailModalType) =>
  useResearchDetailScreenStore.getState().showResearchDetailModal(type)

/** What goes on from here needs an account: a visitor is asked to log in first. */
const asMember = (action: () => void) => () => {
  // Checked at the press, not at the render. On a no the action is dropped; nothing here takes it
  // up again after a login.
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

/**
 * The rules give this button alone, without SCRAP, to somebody uncertified who isn't eligible for
 * a project that screens its participants.
 */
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

const InvalidInfoButton = () => {
  const researchId = useResearchDetailScreenStore(state => state.researchDetail._id)
  // Either step may come up empty: the participation may not be in the list, or it may carry no
  // invalidInfo. The text then falls back to the fixed one below, as it does for an empty
  // buttonText.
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

/**
 * A string added to ViewerButton has to get a component here, or the Record fails to compile.
 */
const buttons: Record<Extract<ViewerButton, string>, ComponentType> = {
  SCRAP: ScrapButton,
  PARTICIPATE: ParticipateButton,
  SEND_PARTICIPATION_LINK: SendParticipationLinkButton,
  CERTIFICATE: CertificateButton,
  OTHER_ACTION: OtherActionButton,
  ACTION_AFTERWARDS: ActionAfterwardsButton,
  // For those who may take part again. The press isn't counted and the label keeps its usual
  // colour, but a buttonColor from the server still applies. Kept at module level so that the
  // component type stays the same between renders.
  ACTION_AFTER_EACH_TIME: () => <ActionAfterwardsButton counted={false} colored={false} />,
  SHARE_AS_GIFT: ShareAsGiftButton,
  GIFT: GiftButton,
  INVALID_INFO: InvalidInfoButton,
}

const styles = StyleSheet.create({
  invalid: { backgroundColor: '#F7F6FF' },
  invalidText: { color: themeColors().purple.main },
})
