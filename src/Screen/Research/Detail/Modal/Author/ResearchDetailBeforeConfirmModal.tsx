/*
 * Informs the author that the project is still being inspected and that a push notification will
 * follow. The only action is to close the modal; nothing is sent from here.
 */
import { StyleSheet, Text } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { AuthorCard, Blue, Bold } from './AuthorCard'

export const ResearchDetailBeforeConfirmModal = () => {
  // Decides which notification is promised. With a truthy value the sentence announces just a push
  // notification, otherwise it announces a payment request by push, since payment still lies ahead
  // after the inspection.
  const paid = useResearchDetailScreenStore(state => state.researchDetail.paid)
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  return (
    <AuthorCard
      Title={
        <>
          <Blue>검수 중</Blue>인 프로젝트입니다!
        </>
      }
      Content={
        <>
          {`게시글의 검수가 완료되면 ${paid ? '' : '결제 요청 '}`}
          <Bold>Push 알림</Bold>을 보내드리겠습니다.
        </>
      }
      note="검수 작업은 일반적으로 약 24시간 이내로 완료됩니다. 다만, 한꺼번에 요청량이 많이 몰리거나 설문 시간이 긴 게시글의 경우 시간이 다소 소요될 수 있습니다."
    >
      <Text lineBreakStrategyIOS="hangul-word" style={styles.push}>
        • 앱 푸시 설정이 활성화되어 있어야 알림을 받아보실 수 있습니다!
      </Text>
      <RadiusButton type="BLUE_CONFIRM" text="확인" onPress={() => setResearchDetailModalVisible(false)} />
    </AuthorCard>
  )
}

const styles = StyleSheet.create({
  push: {
    ...font.medium,
    fontSize: moderateScale(12),
    lineHeight: moderateScale(18),
    color: themeColors().blue.main,
  },
})
