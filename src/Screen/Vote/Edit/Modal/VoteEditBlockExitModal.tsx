/*
 * Asks before the author's changes are dropped. Yes goes back from the edit screen without calling
 * the store's save, and no merely hides the card, so the input in the store stays as it was typed.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useAppNavigation } from '@/Navigation/navigation'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditBlockExitModal = () => {
  const { goBack } = useAppNavigation()
  const setModalVisible = useVoteEditContext(state => state.setModalVisible)
  return (
    <TitleContentModal
      title="수정을 취소하시겠어요?"
      content="변경사항이 저장되지 않아요"
      buttonSymmetric={false}
      LeftButton={<RadiusButton type="PURPLE_CANCEL" styleType="NARROW" text="예" onPress={goBack} />}
      RightButton={
        <RadiusButton
          type="PURPLE_CONFIRM"
          styleType="NARROW"
          text="아니요, 계속 수정할래요"
          onPress={() => setModalVisible(false)}
        />
      }
    />
  )
}
