/*
 * Offers a choice when a draft is waiting: starting anew clears the store, going on only hides the
 * modal and leaves the draft as it is.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { TitleContentModal } from '@/Component/Modal'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadContinueModal = () => {
  // Both are actions, so reading them once without a subscription is enough.
  const { clearStates, setVoteUploadModalVisible } = useVoteUploadStore.getState()
  return (
    <TitleContentModal
      head={false}
      alignCenter={false}
      title="투표 작성"
      content={'임시 저장된 투표가 있습니다.\n이어서 작성하시겠어요?'}
      LeftButton={
        <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="새로 작성하기" onPress={clearStates} />
      }
      RightButton={
        <RadiusButtonNew
          color="PURPLE"
          text="이어서 작성하기"
          onPress={() => setVoteUploadModalVisible(false)}
        />
      }
    />
  )
}
