/*
 * Shows the day's welcome project with its question as the title, and leads to the project's page.
 * The hook supplies the project and whether the member has taken part; the project's order then
 * decides between the first day's wording and that of the later days. Taking part records the
 * press, closes the modal and navigates, in that order.
 */
import { StyleSheet, View } from 'react-native'
import { axiosRecordComponentEvent } from '@/Api/share'
import { RadiusButtonV3 } from '@/Component/Button'
import { CreditSymbol } from '@/Component/Symbol'
import { H2 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { appNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useTodayWelcomeProject } from '@/Segment/WelcomeProject/useTodayWelcomeProject'
import { WelcomeProjectStateModal } from '@/Segment/WelcomeProject/WelcomeProjectStateModal'
import { useAppStore } from '@/Store/appStore'
import { getWelcomeProjectOrder } from '@/Store/Research/welcomeProject'

const { grey } = themeColors()

/** Offers the day's welcome project. */
export const TodayWelcomeProjectModal = () => {
  const setAppModalVisible = useAppStore(state => state.setAppModalVisible)
  const { projectInfo, participated } = useTodayWelcomeProject()
  // Nothing is drawn without a project or after taking part. The return has to stay below the
  // hooks, which must run in the same order on each draw.
  if (!projectInfo || participated) return null

  const { researchId, credit = 0, question, flavorText } = projectInfo
  const order = getWelcomeProjectOrder(projectInfo)
  // Order 1 gets the fixed guide text and a button without an amount. From order 2 on, the guide
  // is the project's own `flavorText` and the button names the credit, 0 if the project has none.
  const isFirstDay = order === 1
  const participate = () => {
    // The record counts from zero, so order 1 is sent as '0'. It isn't awaited and its failure is
    // swallowed, so the member moves on either way.
    axiosRecordComponentEvent({
      component: '홈 랜딩 - 오늘의 웰컴 프로젝트 모달 참여 버튼 클릭',
      params: { index: `${order - 1}` },
    }).catch(() => {})
    setAppModalVisible(false)
    appNavigation.navigate('ResearchDetailScreen', { researchId })
  }

  return (
    <WelcomeProjectStateModal
      setModalVisible={setAppModalVisible}
      titleText={question}
      guideText={isFirstDay ? '답변 기반으로 회원님께 꼭 맞는\n프로젝트를 추천드려요' : flavorText}
      BottomButton={() => (
        <RadiusButtonV3
          text="참여하고 크레딧 받기"
          TextComponent={isFirstDay ? undefined : <CreditLabel credit={credit} />}
          onPress={participate}
          style={styles.button}
        />
      )}
    />
  )
}

const CreditLabel = ({ credit }: { credit: number }) => (
  <View style={styles.label}>
    <H2 style={styles.labelText}>{'답변하고 '}</H2>
    <CreditSymbol color={grey.white} size={17} />
    <H2 style={styles.labelText}>{` ${credit} 받기`}</H2>
  </View>
)

const styles = StyleSheet.create({
  button: { minHeight: moderateScale(48) },
  label: { flexDirection: 'row', alignItems: 'center' },
  labelText: { ...font.semibold, lineHeight: moderateScale(19), color: grey.white },
})
