/*
 * Puts the edit screen together: the provider makes a store from the vote in the route's params,
 * and the container inside it lays out the sections, the save button and the modals. The ways out
 * that it guards, the close icon, the back key and a reload, share one rule on whether to ask
 * first.
 */
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import type { ScreenProps } from '@/Navigation/routes'
import { useAskBeforeReload } from '@/Navigation/useAskBeforeReload'
import { useBackKey } from '@/Navigation/useBackKey'
import { VoteEditScreenModal } from './Modal/VoteEditScreenModal'
import { VoteEditBottomButton } from './Section/VoteEditBottomButton'
import { VoteEditCategorySection } from './Section/VoteEditCategorySection'
import { VoteEditFixedSection } from './Section/VoteEditFixedSection'
import { VoteEditTextSection } from './Section/VoteEditTextSection'
import { VoteEditYoutubeSection } from './Section/VoteEditYoutubeSection'
import { useVoteEditStore, VoteEditProvider } from './VoteEditProvider'

/** The author changes a vote's texts; the rest shows as it was published. */
export const VoteEditScreen = ({ route: { params } }: ScreenProps<'VoteEditScreen'>) => (
  <VoteEditProvider opening={params.voteDetail}>
    <VoteEditContainer />
  </VoteEditProvider>
)

/**
 * Stands apart from VoteEditScreen because the store can be reached only from inside the provider.
 */
const VoteEditContainer = () => {
  // Takes the store itself and reads it at the moment of a press, so the answer is never one left
  // over from an earlier drawing.
  const store = useVoteEditStore()
  // What is being saved can't be cancelled any more.
  const wouldAsk = () => !store.getState().editing
  // During a save a press on close or back does nothing at all; otherwise it opens the card, and
  // leaving is up to that.
  const askToLeave = () => {
    if (wouldAsk()) store.getState().showModal({ modalType: 'BLOCK_EXIT' })
  }
  useAskBeforeReload(wouldAsk)
  // Returns true in both cases, to say that the press is dealt with. Otherwise the back key could
  // leave the screen without the question, or in the middle of a save.
  useBackKey(() => {
    askToLeave()
    return true
  })

  return (
    <Screen
      ScreenHeader={<TitleAndCloseIconScreenHeader title="게시글 수정" onPressClose={askToLeave} />}
      ScreenContent={
        <>
          <VoteEditCategorySection />
          <VoteEditTextSection />
          <VoteEditYoutubeSection />
          <VoteEditFixedSection />
        </>
      }
      contentContainerStyle={styles.content}
      BottomButton={<VoteEditBottomButton />}
      Modal={<VoteEditScreenModal />}
    />
  )
}

const styles = StyleSheet.create({ content: { paddingVertical: moderateScale(12) } })
