/*
 * Asks before a scrap is taken back. While the store's `scrapping` is true, the yes button is gone
 * and the no button shows the loading text instead.
 */
import { RadiusButtonV2 } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useIsShown } from '@/Helper/useIsShown'
import { useVoteDetailContext, useVoteDetailStore } from '../VoteDetailProvider'

export const VoteDetailUnscrapVoteModal = () => {
  const scrapping = useVoteDetailContext(state => state.scrapping)
  const { toggleVoteScrap, setModalVisible } = useVoteDetailStore().getState()
  const isShown = useIsShown()

  // A toggle that doesn't report success leaves the question open. `isShown` is asked after the
  // wait, because its answer may have changed meanwhile.
  const unscrap = async () => {
    if ((await toggleVoteScrap()) && isShown()) setModalVisible(false)
  }

  return (
    <TitleModal
      title={'스크랩을\n취소하시겠습니까?'}
      LeftButton={
        <RadiusButtonV2
          color="PURPLE"
          priority="PRIMARY"
          text="아니오"
          loading={scrapping}
          loadingText="스크랩 취소 중"
          onPress={() => setModalVisible(false)}
        />
      }
      RightButton={
        !scrapping && <RadiusButtonV2 color="PURPLE" priority="SECONDARY" text="예" onPress={unscrap} />
      }
    />
  )
}
