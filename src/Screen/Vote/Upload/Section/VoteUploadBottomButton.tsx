/*
 * Sends the draft through the caller's onPress; while the store says uploading, the button is
 * disabled and its text changes, which stops a second press.
 */
import { BottomButton } from '@/Component/Button'
import { BottomButtonContainer } from '@/Component/Container'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadBottomButton = ({ onPress }: { onPress: () => void }) => {
  const uploading = useVoteUploadStore(state => state.uploading)
  return (
    <BottomButtonContainer>
      <BottomButton
        color="PURPLE"
        text={uploading ? '업로드 중...' : '작성 완료!'}
        disabled={uploading}
        onPress={onPress}
      />
    </BottomButtonContainer>
  )
}
