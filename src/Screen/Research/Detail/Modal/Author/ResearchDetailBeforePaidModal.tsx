/*
 * Tells the author that the project is waiting for payment and leads on to it. The button hides
 * this modal and then calls goToPayment.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useAuthorWays } from '../../useAuthorWays'
import { AuthorCard, Blue } from './AuthorCard'

export const ResearchDetailBeforePaidModal = () => {
  const { goToPayment } = useAuthorWays()
  const pay = () => {
    // Comes before goToPayment so that the modal doesn't stay open behind the payment step.
    useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)
    goToPayment()
  }
  return (
    <AuthorCard
      Title={
        <>
          <Blue>결제를 기다리는</Blue> 프로젝트입니다!
        </>
      }
      Content="결제 완료 후 프로젝트가 최종 업로드되며, 바로 참여자를 모집 할 수 있습니다."
      note="• 결제를 진행하고 싶지 않으실 경우, 해당 게시글을 삭제하신 후 새로운 프로젝트를 작성하셔야 합니다."
    >
      <RadiusButtonNew text="결제하기" onPress={pay} />
    </AuthorCard>
  )
}
