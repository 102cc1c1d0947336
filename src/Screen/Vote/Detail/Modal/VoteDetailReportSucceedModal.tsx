/*
 * Tells the member that the report went in. The one button hides the modal through a setter read
 * once from the store, without subscribing to it.
 */
import { RadiusButton } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useVoteDetailStore } from '../VoteDetailProvider'

export const VoteDetailReportSucceedModal = () => {
  const { setModalVisible } = useVoteDetailStore().getState()
  return (
    <TitleModal
      title="신고되었습니다"
      LeftButton={
        <RadiusButton
          type="PURPLE_CONFIRM"
          styleType="NARROW"
          text="확인"
          onPress={() => setModalVisible(false)}
        />
      }
    />
  )
}
