/*
 * Draws one comment or reply of a vote, with what a viewer can do to it: like, reply, choose,
 * report, block. `VoteCommentV2` settles how far the writer is disguised and sends pinned comments
 * to `FixedCommentSegment`, all others to `CommentRow`, which lays out avatar, header, body and
 * actions. Likes, replies, choices and comment reports go to the parent's callbacks, and the
 * parent supplies `reactions`. Reporting or blocking a user goes straight to the stores, which
 * also tell who the viewer is.
 */
import { useState } from 'react'
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native'
import { axiosGetAuthorInfo } from '@/Api/users'
import { CharacterThumbnailIcon } from '@/Component/Icon'
import { ThreeDotMenu } from '@/Component/Menu'
import { nativeDriver } from '@/Component/Motion/nativeDriver'
import { themeColors } from '@/Component/Theme/theme'
import { isAuthor } from '@/Helper/isAuthor'
import { moderateScale } from '@/Helper/scale'
import { getRelativeDatePassed } from '@/Helper/timeText'
import { showBlackToast } from '@/Helper/toast'
import { useBusy } from '@/Helper/useBusy'
import type { Vote, VoteComment, VoteCommentReaction } from '@/Model/vote'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'
import { useDynamicOperationConstant } from '@/Store/Constants/dynamicOperationConstant'
import { useIsBlocked } from '@/Store/Member/useIsBlocked'
import { useUserStore } from '@/Store/Member/userStore'
import { CommentHeart } from './CommentHeart'
import {
  getDemographicLabel,
  getHiddenText,
  getWriterChoice,
  getWriterName,
  isHiddenAuthor,
} from './commentTexts'
import { FixedCommentSegment } from './FixedCommentSegment'
import { useDoubleTouch } from './useDoubleTouch'

const { grey, purple } = themeColors()

interface Props {
  /** The row's place in its list. */
  index: number
  /** Shifts the owl's colours where they would tell who wrote. */
  randomizeOffset: number
  voteAuthorId: string
  voteDetail: Vote
  comment: VoteComment
  /** The viewer's own, to all comments of the vote. */
  reactions: VoteCommentReaction[]
  supportCommentChoice?: boolean
  /**
   * Takes the choose button away. The mark on the chosen comment itself comes from
   * `comment.chosen`.
   */
  commentChosen?: boolean
  ableToReply: boolean
  onPressAddComment: (comment: VoteComment) => void
  onPressChooseComment: (comment: VoteComment) => void
  onPressReportComment: (comment: VoteComment) => void
  /**
   * The row awaits this promise before it animates the heart, so it should settle only when the
   * like is done.
   */
  onPressCommentReact: (like: {
    comment: VoteComment
    type: 'LIKE'
    /** The viewer's like so far. */
    commentReactionId?: string
  }) => Promise<void>
}

/** One comment or reply under a vote. Lists reuse rows: what a row remembers belongs to one comment, whose id is the key. */
export const VoteCommentV2 = (props: Props) => {
  const { comment, voteDetail } = props
  const isDisguised = comment.anonymous || isHiddenAuthor(comment, voteDetail)
  // With an offset of 7 passed in, an anonymous comment gets 7 and a signed one 0, unless the vote
  // hides its author and they wrote it.
  const randomizeOffset = isDisguised ? props.randomizeOffset : 0
  // In `CommentRow` the offset must follow the spread, or the raw one in `props` would replace it.
  return comment.fixed ? (
    <FixedCommentSegment {...{ comment, voteDetail, randomizeOffset }} />
  ) : (
    <CommentRow key={comment._id} {...props} randomizeOffset={randomizeOffset} />
  )
}

const CommentRow = (props: Props) => {
  const { index, randomizeOffset, comment, reactions, onPressCommentReact } = props
  // Selects a boolean, so other changes to the user don't rerender the row through this
  // subscription.
  const isOwn = useUserStore(state => isAuthor(state.user._id, comment.authorId))
  // The initialiser keeps one animated value for the row's whole life; a new one on each render
  // would lose a running animation.
  const [scale] = useState(() => new Animated.Value(1))
  const [liking, run] = useBusy()
  // `reactions` covers the whole vote, so both the comment's id and the type have to match.
  // Undefined means that the viewer hasn't liked this comment.
  const like = reactions.find(({ commentId, type }) => commentId === comment._id && type === 'LIKE')

  // The id of an existing like goes along to the parent; without one the press is a new like. Only
  // a new like pops, and only after the parent's promise has resolved, so a failed request shows
  // no pop. The task given to `run` then lasts another 120 + 250 = 370 ms.
  const toggleLike = () =>
    run(async () => {
      await onPressCommentReact({ comment, type: 'LIKE', commentReactionId: like?._id })
      if (!like) await pop(scale)
    })
  // Shares `toggleLike` with the heart, so this way too an existing like is passed on with its id.
  const countTouch = useDoubleTouch(toggleLike)

  // A line stands above top-level comments except at index 0. A reply has none at any index and is
  // indented by 40 instead of 20.
  return (
    <View
      // Hears of every touch, also of those that something on the row takes.
      onStartShouldSetResponderCapture={() => {
        countTouch()
        // Declines the touch in the capture phase, so the buttons inside the row still receive it.
        // With true the row would take it from them.
        return false
      }}
      style={[
        styles.row,
        comment.parentCommentId ? styles.reply : styles.comment,
        !comment.parentCommentId && index > 0 && styles.ruled,
      ]}
    >
      <Avatar authorId={comment.authorId} randomizeOffset={randomizeOffset} />
      <View style={styles.middle}>
        <HeaderLine {...props} isOwn={isOwn} />
        <Body comment={comment} />
        <View style={styles.line}>
          {Boolean(comment.createdAt) && (
            <Text style={styles.small}>{getRelativeDatePassed(comment.createdAt)}</Text>
          )}
          {props.ableToReply && (
            <Pressable
              role="button"
              onPress={() => props.onPressAddComment(comment)}
              style={styles.wordButton}
            >
              <Text style={[styles.small, styles.replyText]}>답글달기</Text>
            </Pressable>
          )}
        </View>
      </View>
      <View style={styles.actions}>
        {!isOwn && <CommentMenu comment={comment} onPressReportComment={props.onPressReportComment} />}
        <CommentHeart
          liked={Boolean(like)}
          likeNum={comment.likeNum}
          scale={scale}
          busy={liking}
          onPress={toggleLike}
        />
      </View>
    </View>
  )
}

/**
 * Grows the heart to 1.6 and brings it back to 1. The callback ignores whether the animation
 * finished, so the promise also resolves when it is stopped, and the awaiting `toggleLike` doesn't
 * hang.
 */
const pop = (scale: Animated.Value) => {
  const to = (toValue: number, duration: number) =>
    Animated.timing(scale, { toValue, duration, useNativeDriver: nativeDriver })
  return new Promise<void>(resolve => Animated.sequence([to(1.6, 120), to(1, 250)]).start(() => resolve()))
}

/** Operators learn whose comment it is by a long press, also where others don't. */
const Avatar = ({ authorId, randomizeOffset }: { authorId: string; randomizeOffset: number }) => {
  // Withholds a blocked writer's id from the thumbnail. The long press below still looks up the
  // real `authorId`.
  const userId = useIsBlocked(authorId) ? undefined : authorId
  const tellWriter = async () => {
    // Read at the moment of the press, so a later change of the setting counts without a rerender.
    // Where it is off, the long press ends here and sends no request.
    if (!useDynamicOperationConstant.getState().getMultiAccountAvailable()) return
    const writer = await axiosGetAuthorInfo(authorId)
    if (writer) showBlackToast({ text1: `댓글 작성자: ${writer.nickname}` })
  }
  return (
    <Pressable accessible={false} tabIndex={-1} onLongPress={tellWriter} style={styles.avatar}>
      <CharacterThumbnailIcon userId={userId} randomizeOffset={randomizeOffset} size={moderateScale(32)} />
    </Pressable>
  )
}

const HeaderLine = ({
  voteAuthorId,
  voteDetail,
  comment,
  supportCommentChoice,
  commentChosen,
  onPressChooseComment,
  isOwn,
}: Props & { isOwn: boolean }) => {
  const viewerId = useUserStore(state => state.user._id)
  const writerBlocked = useIsBlocked(comment.authorId)
  // For the indexes [2, 0] the header shows the content of option 2 and then `외 1`. In a narrow
  // row the content is cut short, while the number keeps its width.
  const choice = getWriterChoice(comment, voteDetail)
  // Offered to the vote's author alone, on comments of others that are neither deleted nor
  // blocked, and only while `commentChosen` isn't set.
  const choosable =
    supportCommentChoice && !commentChosen && isAuthor(viewerId, voteAuthorId) && !isOwn && !isHidden(comment)

  return (
    <View style={styles.line}>
      <View style={styles.writer}>
        <Text numberOfLines={1} style={styles.name}>
          {voteDetail.revealDemoInfo && (
            <Text style={styles.demography}>{`${getDemographicLabel(comment)} • `}</Text>
          )}
          {getWriterName(comment, {
            viewerId,
            voteAuthorId,
            voteAnonymous: voteDetail.anonymous,
            writerBlocked,
          })}
        </Text>
        {choice && (
          <Text numberOfLines={1} style={[styles.choice, styles.shrinking]}>
            {choice.content}
          </Text>
        )}
        {choice && choice.more > 0 && <Text style={styles.choice}>{`외 ${choice.more}`}</Text>}
      </View>
      {choosable && (
        <Pressable role="button" onPress={() => onPressChooseComment(comment)} style={styles.wordButton}>
          <Text style={styles.choose}>채택하기</Text>
        </Pressable>
      )}
      {comment.chosen && <Text style={styles.chosen}>채택 완료</Text>}
    </View>
  )
}

const isHidden = ({ deleted, blocked }: VoteComment) => deleted || blocked

const Body = ({ comment }: { comment: VoteComment }) => {
  // Undefined means that the comment may be read; only then does `??` below fall through to its
  // content.
  const hiddenText = getHiddenText(comment, useIsBlocked(comment.authorId))
  return (
    <Text lineBreakStrategyIOS="hangul-word" style={[styles.content, hiddenText && styles.hidden]}>
      {hiddenText ?? comment.content}
    </Text>
  )
}

const CommentMenu = ({ comment, onPressReportComment }: Pick<Props, 'comment' | 'onPressReportComment'>) => {
  // Takes the actions without subscribing, so changes in the app store don't rerender the menu.
  const { checkLoginAndShowModal, openUserReportModal } = useAppStore.getState()
  const { authorId: targetUserId, _id: voteCommentId } = comment
  return (
    <ThreeDotMenu
      accessibilityLabel="댓글 메뉴"
      triggerIconStyle={{ size: 16, color: '#999999' }}
      triggerIconContainerStyle={styles.menu}
      optionsContainerWidthRatio={48}
      menuOptions={[
        { text: '신고하기', onSelect: () => onPressReportComment(comment) },
        {
          text: '이 사용자 신고하기',
          // Goes on only if the login check passes. Reporting the comment has no such check here
          // and leaves everything to the parent's callback.
          onSelect: () => {
            if (checkLoginAndShowModal('VOTE_REPORT')) openUserReportModal({ targetUserId, voteCommentId })
          },
        },
        {
          text: '이 사용자의 글 보지 않기',
          onSelect: () => {
            if (checkLoginAndShowModal('VOTE_REPORT')) useUserStore.getState().blockUser(targetUserId)
          },
        },
      ]}
    />
  )
}

/**
 * Size and line height both go through `moderateScale`, so lines grow along with their letters.
 */
const text = (size: number, lineHeight: number, color: string, typeface = font.regular) => ({
  ...typeface,
  fontSize: moderateScale(size),
  lineHeight: moderateScale(lineHeight),
  color,
})

/**
 * `wordButton` is 40 high, yet its negative margins give the surplus back. If `moderateScale(9)`
 * is 9, each margin is -11 and the button takes up 40 - 22 = 18, the height of a text line, so the
 * row doesn't grow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: 20, paddingBottom: 16 },
  comment: { paddingTop: 16, paddingLeft: 20 },
  reply: { paddingLeft: 40 },
  ruled: { borderTopWidth: 1, borderTopColor: '#e7e7e7' },
  avatar: { marginRight: moderateScale(12) },
  middle: { flex: 1, gap: moderateScale(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(10) },
  writer: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(4), overflow: 'hidden' },
  name: { flexShrink: 0, maxWidth: '100%', ...text(13, 18, grey.deep, font.semibold) },
  demography: { ...text(12, 18, grey.mild) },
  choice: { flexShrink: 0, ...text(12, 18, purple.main, font.medium) },
  shrinking: { flexShrink: 1 },
  choose: { ...text(12, 18, purple.text, font.semibold), textDecorationLine: 'underline' },
  chosen: text(12, 18, purple.text, font.semibold),
  content: text(14, 21, grey.deep),
  hidden: { color: grey.mild },
  small: text(12, 18, grey.mild),
  replyText: { ...font.medium },
  // A touch area higher than its line.
  wordButton: { justifyContent: 'center', minWidth: 44, height: 40, marginVertical: moderateScale(9) - 20 },
  actions: { alignItems: 'center', marginTop: -14, marginRight: -10 },
  menu: { width: 44, height: 40, marginHorizontal: 0, marginVertical: 0, transform: [{ rotate: '90deg' }] },
})
