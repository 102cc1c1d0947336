/*
 * Asks the author to confirm closing the project and starts closeResearch in the author store. The
 * shared inProgress value drives the view: idle shows both buttons, closing shows a single loading
 * one.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailCloseModal = () => {
  const inProgress = useResearchDetailAuthorStore(state => state.inProgress)
  const { closeResearch } = useResearchDetailAuthorStore.getState()
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  const texts = {
    title: '이 프로젝트를 마감하시겠습니까?',
    content: '나중에 다시 열려면\n재등록 비용이 들 수 있습니다',
  }
  // While the closing runs there is no cancel button, as the request has already been sent off.
  if (inProgress === 'CLOSE')
    return (
      <TitleContentModal
        {...texts}
        LeftButton={<RadiusButton type="BLUE_CONFIRM" styleType="NARROW" text="마감하는 중" loading />}
      />
    )
  // If a different author action is running, the confirm button shows as loading but cancel still
  // works.
  return (
    <TitleContentModal
      {...texts}
      LeftButton={
        <RadiusButton
          type="BLUE_CANCEL"
          styleType="NARROW"
          text="취소"
          onPress={() => setResearchDetailModalVisible(false)}
        />
      }
      RightButton={
        <RadiusButton
          type="BLUE_CONFIRM"
          styleType="NARROW"
          text="마감하기"
          loading={inProgress !== false}
          onPress={closeResearch}
        />
      }
    />
  )
}
