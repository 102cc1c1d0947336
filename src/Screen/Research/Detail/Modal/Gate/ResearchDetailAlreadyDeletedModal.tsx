/*
 * Tells the reader that the project has been deleted and offers only the way back.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailAlreadyDeletedModal = () => {
  const { goBack } = useAppNavigation()
  const leave = () => {
    // The visibility flag lives in a store that outlasts this screen, so it is reset before
    // leaving.
    useResearchDetailScreenStore.getState().setResearchDetailModalVisible(false)
    goBack()
  }
  return (
    <TitleModal
      title="삭제된 프로젝트입니다."
      LeftButton={<RadiusButton type="BLUE_CONFIRM" styleType="NARROW" text="돌아가기" onPress={leave} />}
    />
  )
}
