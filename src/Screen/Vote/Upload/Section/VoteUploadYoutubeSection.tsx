import { SectionContainer } from '@/Component/Container'
import { VoteYoutubePreview, VoteYoutubeUrlInput } from '../../Input'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadYoutubeSection = () => {
  const url = useVoteUploadStore(state => state.voteUploadInput.embeddedYoutubeUrl)
  const { showVoteUploadModal, setVoteUploadInput } = useVoteUploadStore.getState()
  return (
    <SectionContainer>
      <VoteYoutubeUrlInput url={url} onPress={() => showVoteUploadModal('YOUTUBE_URL')} />
      <VoteYoutubePreview url={url} onPressDelete={() => setVoteUploadInput({ embeddedYoutubeUrl: '' })} />
    </SectionContainer>
  )
}
