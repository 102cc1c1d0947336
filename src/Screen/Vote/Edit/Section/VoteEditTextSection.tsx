/*
 * Ties the title and content fields to the input in the edit store. Each field hands over its own
 * key alone, and setInput merges it with the rest.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { VoteContentInput, VoteTitleInput } from '../../Input'
import { useVoteEditContext } from '../VoteEditProvider'

export const VoteEditTextSection = () => {
  const { title, content } = useVoteEditContext(state => state.input)
  // Locked during a save, as the texts being sent were read when it began and later typing would
  // be missing from them.
  const editable = useVoteEditContext(state => !state.editing)
  const setInput = useVoteEditContext(state => state.setInput)
  return (
    <SectionContainer style={styles.section}>
      <VoteTitleInput editable={editable} title={title} setTitle={text => setInput({ title: text })} />
      <VoteContentInput
        editable={editable}
        content={content}
        setContent={text => setInput({ content: text })}
      />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ section: { gap: moderateScale(8) } })
