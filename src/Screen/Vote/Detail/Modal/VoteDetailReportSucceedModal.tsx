import { RadiusButton } from '@/Component/Button'
import { TitleModal } from '@/Component/Modal'
import { useVoteDetailContext } from '../VoteDetailProvider'

export const VoteDetailReportSucceedModal = () => {
  const { setModalVisible } = useVoteDetailContext()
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
