/*
 * Connects the shared settings input to the draft in the upload store and locks it while a vote is
 * uploading.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { VoteSettingInput } from '../../Input'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadSettingSection = () => {
  // Takes the whole input, because the settings are read from several of its fields; a typed title
  // therefore renders this section too.
  const input = useVoteUploadStore(state => state.voteUploadInput)
  const uploading = useVoteUploadStore(state => state.uploading)
  return (
    <SectionContainer style={styles.section}>
      <VoteSettingInput
        editable={!uploading}
        input={input}
        setInput={useVoteUploadStore.getState().setVoteUploadInput}
      />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ section: { marginTop: moderateScale(12) } })
