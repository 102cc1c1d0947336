/*
 * Shows today's welcome project in place of the one the viewer opened. The open project's
 * conditions give the order of the welcome project it requires, and `getWelcomeProjectTexts` words
 * the card from that and from today's state. The button starts today's project, or just closes the
 * card when today's was already answered.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useTodayWelcomeProject } from '@/Segment/WelcomeProject/useTodayWelcomeProject'
import { WelcomeProjectStateModal } from '@/Segment/WelcomeProject/WelcomeProjectStateModal'
import { useAdvancedPropertyStore } from '@/Store/Member/advancedPropertyStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useReading } from '@/Store/useReading'
import { getWelcomeProjectTexts } from './getWelcomeProjectTexts'

/** Sends the member through the welcome projects first: they ask what this one screens by. */
export const ResearchDetailWelcomeProjectModal = () => {
  const navigation = useAppNavigation()
  const conditions = useResearchDetailScreenStore(state => state.researchDetail.advancedConditions)
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  const required = useReading(() =>
    useAdvancedPropertyStore.getState().getRequiredWelcomeProjectOrder({ conditions }),
  )
  const { projectInfo, participated } = useTodayWelcomeProject()
  // Both readings are needed for the texts. The order is compared with undefined, so that no
  // number is mistaken for a missing one.
  if (!projectInfo || required === undefined) return null

  const { researchId, credit } = projectInfo
  // A credit of 30 gives '답변하고 Ⓒ30받기'; zero or no credit gives the plain '답변하기'.
  const invitation = credit ? `답변하고 Ⓒ${credit}받기` : '답변하기'
  const close = () => setResearchDetailModalVisible(false)
  const participate = () => {
    close()
    // This `researchId` is the welcome project's, not that of the project on the screen.
    navigation.navigate('ResearchParticipateScreen', { researchId, blockSkipToDailyRoutine: true })
  }
  return (
    <WelcomeProjectStateModal
      setModalVisible={setResearchDetailModalVisible}
      {...getWelcomeProjectTexts({ projectInfo, participated }, required)}
      BottomButton={() => (
        <RadiusButtonV3
          text={participated ? '확인' : invitation}
          onPress={participated ? close : participate}
          style={styles.button}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
