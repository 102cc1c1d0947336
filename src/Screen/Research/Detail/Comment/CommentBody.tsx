/*
 * Draws one entry of the comment section: avatar, writer and age, text, an answer button and a
 * menu. Whether the viewer has blocked the writer is read once and then shapes the name, the
 * avatar, the text and the menu. Answering goes through the comment store and the COMMENT modal,
 * while reporting is left to the caller's callbacks. Both ask for a login first.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native'
import { CharacterThumbnailIcon } from '@/Component/Icon'
import { ThreeDotMenu, type ThreeDotMenuOption } from '@/Component/Menu'
import { themeColors } from '@/Component/Theme/theme'
import { getHiddenText } from '@/Component/Vote/Comment/commentTexts'
import { moderateScale } from '@/Helper/scale'
import { getRelativeDatePassed } from '@/Helper/timeText'
import type { ResearchCommentEntry, ResearchReplyEntry } from '@/Model/research'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useIsBlocked } from '@/Store/Member/useIsBlocked'
import { useUserStore } from '@/Store/Member/userStore'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { getWriterName } from './getWriterName'

interface Props {
  entry: ResearchCommentEntry | ResearchReplyEntry
  avatarSize?: number
  /**
   * Both callbacks run only once the login check behind the menu has said yes.
   */
  onReport: () => void
  onReportUser: () => void
}

/** Who wrote what, with the ways to answer and to report it: the same for comments and replies. */
export const CommentBody = ({ entry, avatarSize, onReport, onReportUser }: Props) => {
  const researchAuthorId = useResearchDetailScreenStore(state => state.researchDetail.authorId)
  const writerBlocked = useIsBlocked(entry.authorId)
  // Hides the menu on the viewer's own entries, so nobody is offered to report or block themselves
  // here.
  const isOwn = useUserStore(state => state.user._id === entry.authorId)
  // When there is such a text, it replaces the content and is drawn in the milder grey; otherwise
  // the content shows as written.
  const hiddenText = getHiddenText(entry, writerBlocked)

  const answer = () => {
    if (!useAppStore.getState().checkLoginAndShowModal('RESEARCH_COMMENT')) return
    // Set before the modal is shown, so that it opens with this entry as its target. A reply is
    // handed on just like a comment.
    useResearchDetailCommentStore.getState().setTargetCommentOrReply(entry)
    useResearchDetailScreenStore.getState().showResearchDetailModal('COMMENT')
  }

  // Wraps a menu action so that the login is checked when the option is chosen, not when the menu
  // is built.
  const forMembers = (text: string, act: () => void): ThreeDotMenuOption => ({
    text,
    onSelect: () => {
      if (useAppStore.getState().checkLoginAndShowModal('RESEARCH_REPORT')) act()
    },
  })
  // Three options, or two once the writer is blocked, as there is nothing left to block.
  const menuOptions = [
    forMembers('신고하기', onReport),
    forMembers('이 사용자 신고하기', onReportUser),
    ...(writerBlocked
      ? []
      : [forMembers('이 사용자의 글 보지 않기', () => useUserStore.getState().blockUser(entry.authorId))]),
  ]

  // createdAt may be missing. The filter drops the empty part before the join, so a name without a
  // date has no dot trailing behind it.
  return (
    <View style={styles.row}>
      <CharacterThumbnailIcon userId={writerBlocked ? undefined : entry.authorId} size={avatarSize} />
      <View style={styles.middle}>
        <Text style={styles.writer}>
          {[
            getWriterName(entry, { researchAuthorId, writerBlocked }),
            entry.createdAt && getRelativeDatePassed(entry.createdAt),
          ]
            .filter(Boolean)
            .join(' • ')}
        </Text>
        <Text lineBreakStrategyIOS="hangul-word" style={[styles.content, hiddenText && styles.hidden]}>
          {hiddenText ?? entry.content}
        </Text>
        <TouchableOpacity accessibilityRole="button" onPress={answer} style={styles.answer}>
          <Text style={styles.answerText}>답글달기</Text>
        </TouchableOpacity>
      </View>
      {!isOwn && (
        <ThreeDotMenu
          accessibilityLabel="댓글 메뉴"
          triggerIconStyle={{ size: 16, color: '#999999' }}
          triggerIconContainerStyle={styles.menu}
          optionsContainerWidthRatio={48}
          menuOptions={menuOptions}
        />
      )}
    </View>
  )
}

const { grey } = themeColors()
/**
 * The menu's icon of 16 is centred in a touch area of 40, which leaves (40 - 16) / 2 = 12 on each
 * side. marginRight -12 takes that room back and puts the icon flush with the row's edge;
 * marginTop -8 leaves 12 - 8 = 4 above it. Changing the icon or the area means working these out
 * again.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(10) },
  middle: { flex: 1 },
  writer: { ...font.medium, fontSize: moderateScale(12), lineHeight: moderateScale(18), color: grey.mild },
  content: {
    marginTop: moderateScale(2),
    ...font.regular,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(20),
    color: grey.deep,
  },
  hidden: { color: grey.mild },
  answer: { alignSelf: 'flex-start', justifyContent: 'center', minWidth: 44, minHeight: 40 },
  answerText: { ...font.medium, fontSize: moderateScale(12), color: grey.mild },
  menu: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    marginRight: -12,
    marginTop: -8,
  },
})
