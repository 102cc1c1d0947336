/*
 * Connects the title and content inputs to the draft in the upload store. Both are locked by
 * catchingUp and not by uploading, so an upload under way doesn't by itself stop the writer from
 * typing.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { VoteContentInput, VoteTitleInput } from '../../Input'
import { useVoteUploadStore } from '../voteUploadStore'

/**
 * Title and content are separate components with their own subscriptions, so a letter typed in one
 * doesn't render the other.
 */
export const VoteUploadTextSection = () => (
  <SectionContainer style={styles.section}>
    <VoteUploadTitle />
    <VoteUploadContent />
  </SectionContainer>
)

const VoteUploadTitle = () => {
  const title = useVoteUploadStore(state => state.voteUploadInput.title)
  const catchingUp = useVoteUploadStore(state => state.catchingUp)
  const { setVoteUploadInput } = useVoteUploadStore.getState()
  return (
    <VoteTitleInput
      editable={!catchingUp}
      title={title}
      setTitle={text => setVoteUploadInput({ title: text })}
    />
  )
}

const VoteUploadContent = () => {
  const content = useVoteUploadStore(state => state.voteUploadInput.content)
  const catchingUp = useVoteUploadStore(state => state.catchingUp)
  const { setVoteUploadInput } = useVoteUploadStore.getState()
  return (
    <VoteContentInput
      editable={!catchingUp}
      content={content}
      setContent={text => setVoteUploadInput({ content: text })}
    />
  )
}

const styles = StyleSheet.create({ section: { gap: moderateScale(8) } })
