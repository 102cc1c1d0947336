/*
 * Asks before a scrap is taken back. The store does the work and holds `inProgress`; while that is
 * true, the confirm button disappears and the other one shows the progress.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useIsShown } from '@/Helper/useIsShown'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

export const ResearchDetailUnscrapModal = () => {
  const inProgress = useResearchDetailScreenStore(state => state.inProgress)
  const { setResearchDetailModalVisible, unscrapResearch } = useResearchDetailScreenStore.getState()
  const isShown = useIsShown()

  const unscrap = async () => {
    // Closes on success alone, so after a failure the question still stands. `isShown` is asked
    // after the wait, because the shared visible flag may belong to another modal by then.
    if ((await unscrapResearch()) && isShown()) setResearchDetailModalVisible(false)
  }

  return (
    <TitleModal
      title={'스크랩을\n취소하시겠습니까?'}
      LeftButton={
        <RadiusButton
          type="BLUE_CONFIRM"
          styleType="NARROW"
          text={inProgress ? '스크랩 취소 중' : '아니오'}
          loading={inProgress}
          onPress={() => setResearchDetailModalVisible(false)}
        />
      }
      RightButton={
        !inProgress && <RadiusButton type="BLUE_CANCEL" styleType="NARROW" text="예" onPress={unscrap} />
      }
    />
  )
}
