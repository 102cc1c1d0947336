/*
 * Shows the vote's video link and, below it, the video itself. The link isn't typed here: a press
 * opens the YOUTUBE_URL sheet, which writes into the same input that this section reads.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { VoteYoutubePreview, VoteYoutubeUrlInput } from '../../Input'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditYoutubeSection = () => {
  // Deleting the video sets this to an empty text, which brings the field's placeholder back and
  // is saved as a vote without a link.
  const url = useVoteEditContext(state => state.input.embeddedYoutubeUrl)
  const editable = useVoteEditContext(state => !state.editing)
  const setInput = useVoteEditContext(state => state.setInput)
  const showModal = useVoteEditContext(state => state.showModal)
  return (
    <SectionContainer style={styles.section}>
      <VoteYoutubeUrlInput
        editable={editable}
        url={url}
        onPress={() => showModal({ modalType: 'YOUTUBE_URL' })}
      />
      <VoteYoutubePreview
        editable={editable}
        url={url}
        onPressDelete={() => setInput({ embeddedYoutubeUrl: '' })}
      />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ section: { marginTop: moderateScale(8) } })
