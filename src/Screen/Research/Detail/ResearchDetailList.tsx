/*
 * Draws the whole project as the header of one endless list whose rows are the comments, so both
 * scroll together. The comment store supplies the rows and the state of their loading, and this
 * code translates that state into the `pages` the list understands. A first load, a refresh and a
 * further page all go through `getComments`, while a page that waits in `showNextPage` appears
 * when its button is pressed.
 */
import type { FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native'
import { EndlessList } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import type { ResearchCommentEntry } from '@/Model/research'
import { font } from '@/Resource/font'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { ResearchComment } from './Comment/ResearchComment'
import { ResearchDetailCommentsSection } from './Comment/ResearchDetailCommentsSection'
import { ResearchDetailConditionSection } from './Section/ResearchDetailConditionSection'
import { ResearchDetailContentSection } from './Section/ResearchDetailContentSection'
import { ResearchDetailExtraCreditSection } from './Section/ResearchDetailExtraCreditSection'
import { ResearchDetailImageSection } from './Section/ResearchDetailImageSection'
import { ResearchDetailInfoSection } from './Section/ResearchDetailInfoSection'
import { ResearchDetailParticipantSection } from './Section/ResearchDetailParticipantSection'

interface Props {
  listRef: Ref<FlashListRef<ResearchCommentEntry>>
}

/** The project itself, and below it what people say to it. */
export const ResearchDetailList = ({ listRef }: Props) => {
  const comments = useResearchDetailCommentStore(state => state.researchDetailComments)
  const commentLoading = useResearchDetailCommentStore(state => state.commentLoading)
  const noMoreComments = useResearchDetailCommentStore(state => state.noMoreComments)
  // A function while a further page is held back for the button, undefined otherwise.
  const showNextPage = useResearchDetailCommentStore(state => state.showNextPage)

  const isEmpty = comments.length === 0

  // Reads the project's id when called, not when rendered, so it asks for the project that is open
  // at that moment.
  const getComments = () =>
    useResearchDetailCommentStore
      .getState()
      .getResearchDetailComments(useResearchDetailScreenStore.getState().researchDetail._id)

  // `failed` is derived: no comments, and no word that there are none. It is therefore also true
  // during the first load, beside `loading`. A waiting `showNextPage` counts as `noMore`: with 20
  // comments shown and a page held back, `gettingOlder` is false, `noMore` is true and the footer
  // shows the button. Once it is undefined again, `noMoreComments` alone decides.
  return (
    <EndlessList
      listRef={listRef}
      pages={{
        items: comments,
        loading: isEmpty && commentLoading,
        failed: isEmpty && !noMoreComments,
        gettingOlder: !isEmpty && commentLoading && !showNextPage,
        noMore: noMoreComments || showNextPage !== undefined,
      }}
      rows={comments}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item, index }) => <ResearchComment comment={item} index={index} />}
      Header={<ResearchSections />}
      Loading={<ActivityIndicator color={themeColors().blue.main} />}
      Failed={<MoreComments text="댓글 다시 불러오기" onPress={getComments} />}
      Footer={showNextPage && <MoreComments text="댓글 더 불러오기" onPress={showNextPage} />}
      Empty={null}
      nearEnd={1}
      onRefresh={getComments}
      onOlder={getComments}
      withoutPull
      spinnerColor={themeColors().blue.main}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * Serves both the retry after a failed first load and the button for the next page.
 */
const MoreComments = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.more}>
    <Text style={styles.moreText}>{text}</Text>
  </Pressable>
)

const ResearchSections = () => {
  // Selects a boolean, so other changes to the project don't render the header again from here.
  const isZeroReward = useResearchDetailScreenStore(
    state => state.researchDetail.uploadMethod === 'ZERO_REWARD',
  )
  // The comments section must stay last, as the rows of comments follow right below the header.
  return (
    <>
      <ResearchDetailInfoSection />
      {!isZeroReward && <ResearchDetailConditionSection />}
      <ResearchDetailParticipantSection />
      <ResearchDetailContentSection />
      <ResearchDetailImageSection />
      <ResearchDetailExtraCreditSection />
      <ResearchDetailCommentsSection />
    </>
  )
}

/**
 * The height of 44 isn't scaled like the other sizes, so the button is equally high on every
 * phone.
 */
const styles = StyleSheet.create({
  // The bottom bar lies over the list.
  content: { paddingBottom: moderateScale(64) },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: moderateScale(20),
  },
  moreText: {
    ...font.medium,
    fontSize: moderateScale(13),
    color: themeColors().blue.text,
    textDecorationLine: 'underline',
  },
})
