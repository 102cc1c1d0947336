/*
 * Shows the draft's YouTube URL as an input and as a preview. A press on the input opens the URL
 * modal, which writes the URL to the store; deleting in the preview resets it there. Both are
 * locked by catchingUp.
 */
import { SectionContainer } from '@/Component/Container'
import { VoteYoutubePreview, VoteYoutubeUrlInput } from '../../Input'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadYoutubeSection = () => {
  const url = useVoteUploadStore(state => state.voteUploadInput.embeddedYoutubeUrl)
  const catchingUp = useVoteUploadStore(state => state.catchingUp)
  const { showVoteUploadModal, setVoteUploadInput } = useVoteUploadStore.getState()
  return (
    <SectionContainer>
      <VoteYoutubeUrlInput
        editable={!catchingUp}
        url={url}
        onPress={() => showVoteUploadModal('YOUTUBE_URL')}
      />
      <VoteYoutubePreview
        editable={!catchingUp}
        url={url}
        onPressDelete={() => setVoteUploadInput({ embeddedYoutubeUrl: '' })}
      />
    </SectionContainer>
  )
}
