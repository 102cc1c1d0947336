/*
 * Tells the author that recruiting is complete and offers to register the project again. The
 * single button hides this modal and then hands over to goToExtend.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useAuthorWays } from '../../useAuthorWays'
import { AuthorCard, Blue } from './AuthorCard'

export const ResearchDetailAchieveGoalModal = () => {
  const { goToExtend } = useAuthorWays()
  const extend = () => {
    // Hidden first, so the modal isn't left open over wherever goToExtend leads.
    useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)
    goToExtend()
  }
  return (
    <AuthorCard
      titleSize={18}
      Title={
        <>
          <Blue>참여자 모집이 완료</Blue>된 프로젝트입니다!
        </>
      }
      Content="성공적으로 모집이 완료되어 자동 마감되었습니다. 참여자를 추가로 모집 하고 싶으신 경우, 프로젝트를 재등록해주세요."
      note="비용의 경우 추가 모집하고자 하는 참여자 수 및 특정 조건에 따라 차등 산정됩니다."
    >
      <RadiusButtonNew text="재등록하기" onPress={extend} />
    </AuthorCard>
  )
}
