/*
 * Puts the sections of the upload form on one scrolling page and ties them to navigation. The
 * sections share the draft through the upload store, so this screen passes them no draft data; it
 * starts the draft, handles leaving and publishes. The bottom button and the modals send the vote
 * by the same publish function.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native'
import { Screen } from '@/Component/Container'
import { TitleAndCloseIconScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { showBlackToast } from '@/Helper/toast'
import { useIsShown } from '@/Helper/useIsShown'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useAskBeforeReload } from '@/Navigation/useAskBeforeReload'
import { useBackKey } from '@/Navigation/useBackKey'
import { useAppStore } from '@/Store/appStore'
import { VoteUploadScreenModal } from './Modal/VoteUploadScreenModal'
import { VoteUploadAiRecommendLabelSection } from './Section/VoteUploadAiRecommendLabelSection'
import { VoteUploadAiRecommendSection } from './Section/VoteUploadAiRecommendSection'
import { VoteUploadBottomButton } from './Section/VoteUploadBottomButton'
import { VoteUploadCategorySection } from './Section/VoteUploadCategorySection'
import { VoteUploadChallengeSection } from './Section/VoteUploadChallengeSection'
import { VoteUploadContentImagesSection } from './Section/VoteUploadContentImagesSection'
import { VoteUploadGuideSection } from './Section/VoteUploadGuideSection'
import { VoteUploadLabel } from './Section/VoteUploadLabel'
import { VoteUploadOptionsSection } from './Section/VoteUploadOptionsSection'
import { VoteUploadSettingSection } from './Section/VoteUploadSettingSection'
import { VoteUploadTextSection } from './Section/VoteUploadTextSection'
import { VoteUploadYoutubeSection } from './Section/VoteUploadYoutubeSection'
import { useVoteUploadStore } from './voteUploadStore'

/** A member writes a vote, all on one page. What was written stays when the screen closes. */
export const VoteUploadScreen = ({ route: { params } }: ScreenProps<'VoteUploadScreen'>) => {
  const navigation = useAppNavigation()
  const isShown = useIsShown()
  const page = useRef<ScrollView>(null)
  const isSuggestionUnseen = useVoteUploadStore(state => state.isSuggestionUnseen)
  const { handleVoteUploadStart, wouldAskToLeave, handleBackButton, setUseAISuggestedCategory, uploadVote } =
    useVoteUploadStore.getState()

  // As an effect event this reads the route's category without being a dependency, so the draft is
  // started on mount and not again when params change.
  const start = useEffectEvent(() => handleVoteUploadStart(params?.categoryValue))
  useEffect(() => {
    start()
    // A pressed message may lead away from an open modal.
    return () => useVoteUploadStore.getState().setVoteUploadModalVisible(false)
  }, [])
  useBackKey(handleBackButton)
  useAskBeforeReload(wouldAskToLeave)

  // handleBackButton returns true when it has dealt with the press itself, and the screen then
  // stays. Otherwise the suggestion mark is cleared, unless a vote is uploading, and the screen
  // closes.
  const close = () => {
    if (handleBackButton()) return
    // A vote on its way becomes a draft again if it fails.
    if (!useVoteUploadStore.getState().uploading) setUseAISuggestedCategory(false)
    navigation.goBack()
  }

  // The login check comes before the upload. The bottom button calls this through an arrow
  // function, so its press event can't end up as options; a modal may pass skipValidationCheck.
  const publish = async (options?: { skipValidationCheck: boolean }) => {
    if (!useAppStore.getState().checkLoginAndShowModal('VOTE_UPLOAD')) return
    const vote = await uploadVote(options)
    if (!vote) return
    // Asked only after the wait, since the writer may have left meanwhile; then a toast tells of
    // the vote instead of a jump to it. replace takes the form out of the stack, so going back
    // from the vote doesn't lead to it.
    if (isShown()) navigation.replace('VoteDetailScreen', { vote })
    else showBlackToast({ text1: '투표가 올라갔습니다' })
  }

  // Runs when the empty marker above the AI section is laid out, which happens only while a
  // suggestion is unseen. Marking it seen removes the marker, so the page scrolls once. y counts
  // from the marker's parent: a wrapper around the marker would shift the target.
  const showSuggestion = ({ nativeEvent }: LayoutChangeEvent) => {
    useVoteUploadStore.getState().setSuggestionSeen()
    page.current?.scrollTo({ y: nativeEvent.layout.y })
  }

  return (
    <Screen
      ScreenHeader={<TitleAndCloseIconScreenHeader title="게시글 작성" onPressClose={close} />}
      ScreenContent={
        <>
          <VoteUploadChallengeSection />
          <VoteUploadAiRecommendLabelSection />
          <VoteUploadLabel text="제목/내용" />
          <VoteUploadTextSection />
          <VoteUploadLabel text="첨부 파일" />
          <VoteUploadYoutubeSection />
          <VoteUploadContentImagesSection />
          {isSuggestionUnseen && <View onLayout={showSuggestion} />}
          <VoteUploadAiRecommendSection />
          <VoteUploadLabel text="#카테고리" />
          <VoteUploadCategorySection />
          <VoteUploadLabel text="투표 선택지" />
          <VoteUploadOptionsSection />
          <VoteUploadSettingSection />
          <VoteUploadGuideSection />
        </>
      }
      scrollViewRef={page}
      contentContainerStyle={styles.content}
      BottomButton={<VoteUploadBottomButton onPress={() => publish()} />}
      Modal={<VoteUploadScreenModal publish={publish} />}
    />
  )
}

const styles = StyleSheet.create({ content: { paddingBottom: moderateScale(32) } })
