/*
 * Shows the heading with the number of comments and a button, styled like an input field, that
 * opens the real comment input. Pressing it passes a login check, clears the reply target, logs
 * the event and then opens the modal, in that order.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { SectionHeader__Container } from '@/Component/Header'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** Heads the comments, and leads into writing one. */
export const ResearchDetailCommentsSection = () => {
  // The count may be absent from the research detail, in which case the heading shows 0.
  const commentsNum = useResearchDetailScreenStore(state => state.researchDetail.commentsNum ?? 0)
  // Selecting a boolean instead of the text means this section renders again only when the draft
  // turns empty or stops being empty, not on each keystroke.
  const hasUnsentText = useResearchDetailCommentStore(state => state.commentInput !== '')

  const write = () => {
    // A falsy result ends the press here, so neither the target nor the log is touched for
    // somebody who isn't logged in.
    if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_COMMENT')) return
    // A target left over from an earlier reply would make the input modal send the new text as a
    // reply to it.
    useResearchDetailCommentStore.getState().setTargetCommentOrReply(null)
    makeFirebaseLogEvent(PROJECT_LOGS.detail.open_comment_upload_modal)
    useResearchDetailScreenStore.getState().showResearchDetailModal('COMMENT')
  }

  return (
    <View style={styles.section}>
      <SectionHeader__Container style={styles.header}>
        <H1 role="heading" style={styles.title}>{`댓글  ${commentsNum}`}</H1>
      </SectionHeader__Container>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={write} style={styles.box}>
        <H3 style={styles.text}>{hasUnsentText ? '계속 작성하기' : '댓글 달기'}</H3>
      </TouchableOpacity>
    </View>
  )
}

const { grey } = themeColors()
const styles = StyleSheet.create({
  section: { paddingTop: moderateScale(20), paddingBottom: moderateScale(20) },
  header: { marginBottom: moderateScale(12) },
  title: { ...font.bold, color: grey.black },
  box: {
    justifyContent: 'center',
    minHeight: 44,
    marginHorizontal: moderateScale(20),
    paddingHorizontal: moderateScale(14),
    borderRadius: 12,
    backgroundColor: '#F0F0F3',
  },
  text: { color: grey.mild },
})
