/*
 * Asks for confirmation before deleting the project, runs the deletion in the author store and
 * leaves the screen if it succeeds. While the deletion runs, a single loading button replaces the
 * pair.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailDeleteModal = () => {
  const { goBack } = useAppNavigation()
  const coupon = useResearchDetailScreenStore(state => state.researchDetail.appliedCoupon)
  const inProgress = useResearchDetailAuthorStore(state => state.inProgress)
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  // With a coupon applied, the text warns that its effect is lost too. A coupon named A appears as
  // [A] before the word for coupon; one without a name is mentioned without brackets.
  const texts = {
    title: '이 프로젝트를 삭제하시겠습니까?',
    content: coupon
      ? `한 번 삭제하면 복원할 수 없으며, 사용된 ${coupon.name ? `[${coupon.name}] ` : ''}쿠폰 효과도 사라집니다`
      : '한 번 삭제하면 복원할 수 없어 게시글을 처음부터 다시 작성하셔야 됩니다',
  }

  const deleteResearch = async () => {
    // Going back depends on a truthy result, so after a failure the author stays on the screen.
    if (await useResearchDetailAuthorStore.getState().deleteResearch()) goBack()
  }

  if (inProgress === 'DELETE')
    return (
      <TitleContentModal
        {...texts}
        LeftButton={<RadiusButtonNew text="삭제하기" loading loadingText="삭제하는 중" />}
      />
    )
  return (
    <TitleContentModal
      {...texts}
      LeftButton={
        <RadiusButtonNew
          priority="SECONDARY"
          text="취소"
          onPress={() => setResearchDetailModalVisible(false)}
        />
      }
      RightButton={
        <RadiusButtonNew text="삭제하기" loading={inProgress !== false} onPress={deleteResearch} />
      }
    />
  )
}
