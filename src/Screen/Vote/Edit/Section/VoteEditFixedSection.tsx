/*
 * Draws the pictures, options and settings of the vote from voteDetail, not from the input, so
 * typing in the other sections changes nothing here. The shared pieces are reused in their
 * inactive form.
 */
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container'
import { VoteContentImage, VoteOptionsBox, VoteUploadGuide } from '@/Component/Vote'
import { moderateScale } from '@/Helper/scale'
import { VoteSettingInput } from '../../Input'
import { useVoteEditContext } from '../VoteEditProvider'

/**
 * The shared inputs require a setter even where they are inactive, and this one fills the place.
 */
const changeNothing = () => {}

/** What stays as it was published. */
export const VoteEditFixedSection = () => {
  // Flags the vote lacks count as false below. A missing revealDemoInfo therefore shows its row as
  // checked, since VoteSettingInput words that setting the other way round.
  const vote = useVoteEditContext(state => state.voteDetail)
  return (
    <>
      <VoteContentImage voteDetail={vote} style={styles.pictures} />
      <SectionContainer style={styles.section}>
        <VoteOptionsBox
          vote={vote}
          selectedOptionIndexes={[]}
          setSelectedOptionIndexes={changeNothing}
          showRatio={false}
          inactive
        />
        <VoteSettingInput
          editable={false}
          input={{
            challenge: Boolean(vote.challenge),
            anonymous: vote.anonymous,
            supportCommentChoice: vote.supportCommentChoice ?? false,
            allowMultiChoice: vote.allowMultiChoice,
            revealDemoInfo: vote.revealDemoInfo ?? false,
          }}
          setInput={changeNothing}
        />
        <VoteUploadGuide />
      </SectionContainer>
    </>
  )
}

const styles = StyleSheet.create({
  pictures: { marginTop: moderateScale(16) },
  section: { gap: moderateScale(16), marginTop: moderateScale(16) },
})
