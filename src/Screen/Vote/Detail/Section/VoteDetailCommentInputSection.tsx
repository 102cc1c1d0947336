/*
 * Lets the member write a comment, or an answer to a chosen one, and send it. The text, the
 * answered comment, anonymity and the upload state live in the comment store; the parts here
 * subscribe to what they draw and call the store's actions. Typing goes through `setCommentInput`,
 * and the send button appears once there is something to send. Who may type depends on the login
 * and on the vote.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { BlackTextInput } from '@/Component/Input'
import { XSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { touchArea } from '@/Component/Theme/touchArea'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { PaperAirplanePicture } from '@/Resource/PaperAirplanePicture'
import { useIsBlocked } from '@/Store/Member/useIsBlocked'
import { useUserStore } from '@/Store/Member/userStore'
import { useVoteDetailCommentContext, useVoteDetailCommentStore } from '../VoteDetailCommentProvider'
import { useVoteDetailContext } from '../VoteDetailProvider'
import { getCommentPlaceholder } from './commentPlaceholder'

/** Where a comment or an answer is written, always at the screen's foot. */
export const VoteDetailCommentInputSection = () => {
  // When set, a line above the field warns that the comment will go out under another account,
  // with a general word for a member if it has no nickname.
  const multiAccount = useVoteDetailCommentContext(state => state.multiAccount)
  return (
    <View style={styles.section}>
      {multiAccount && (
        <Text style={styles.account}>{`'${multiAccount.nickname ?? '회원'}' 계정으로 댓글 다는 중`}</Text>
      )}
      <View style={styles.row}>
        <AnonymitySwitch />
        <Field />
      </View>
    </View>
  )
}

const AnonymitySwitch = () => {
  const commentAnonymous = useVoteDetailCommentContext(state => state.commentAnonymous)
  // Actions are taken with `getState`, which doesn't subscribe; the value that changes is read by
  // the hook above.
  const { toggleCommentAnonymous } = useVoteDetailCommentStore().getState()
  return (
    <Pressable
      role="checkbox"
      aria-checked={commentAnonymous}
      onPress={toggleCommentAnonymous}
      style={styles.anonymity}
    >
      <CheckBox color="PURPLE" checked={commentAnonymous} />
      <Text style={[styles.anonymityText, commentAnonymous && styles.anonymous]}>익명</Text>
    </Pressable>
  )
}

/**
 * Grows with its text: a hidden copy of the input sets the height and the real input lies over it.
 * The zero-width space at the copy's end keeps a line's height when the text is empty or ends in a
 * line break. Both must keep the same `text` style, or the measured height no longer fits.
 */
const Field = () => {
  const voteDetail = useVoteDetailContext(state => state.voteDetail)
  const commentInput = useVoteDetailCommentContext(state => state.commentInput)
  const targetComment = useVoteDetailCommentContext(state => state.targetComment)
  const context = useVoteDetailCommentStore().getState()
  const isLoggedIn = useUserStore(state => state.user._id !== '')
  // A vote without `allowNonMemberComment` stays closed to visitors, since only an explicit true
  // opens it.
  const commentUploadable = isLoggedIn || voteDetail.allowNonMemberComment === true

  // Looks at the untrimmed text: three spaces count as not empty, so the placeholder is gone, yet
  // the send button stays away because the trimmed text is empty.
  const isEmpty = commentInput === ''
  const isTargetBlocked = useIsBlocked(targetComment?.authorId)
  const placeholder = getCommentPlaceholder(voteDetail, targetComment, isTargetBlocked)
  // Drops the answered comment, so that the text becomes a plain comment. It is drawn in one of
  // two places: at the end of the input line while nothing is typed, or beside the target's line
  // afterwards, when the send button needs that spot.
  const release = targetComment && (
    <XSymbol
      size={12}
      color={grey.mild}
      accessibilityLabel="답글 취소"
      onPress={() => context.setTargetComment(undefined)}
      style={styles.release}
    />
  )

  // The outer press area is kept out of the accessibility tree and the tab order, so assistive
  // tools meet the input and its buttons rather than a wrapper around them.
  return (
    <Pressable accessible={false} tabIndex={-1} onPress={context.onPressCommentInput} style={styles.field}>
      {/* Whom an answer is for stays to be read when its own words take the placeholder's place. */}
      {targetComment && !isEmpty && (
        <View style={styles.target}>
          <Text numberOfLines={1} style={styles.targetText}>
            {placeholder}
          </Text>
          {release}
        </View>
      )}
      <View style={styles.line}>
        <View style={styles.input}>
          {/* Gives the field the height of its text. */}
          <Text aria-hidden style={[styles.text, styles.measure]}>{`${commentInput}\u200b`}</Text>
          <BlackTextInput
            ref={context.commentInputRef}
            multiline
            editable={commentUploadable}
            value={commentInput}
            onChangeText={context.setCommentInput}
            placeholder={placeholder}
            placeholderTextColor={grey.mild}
            selectionColor="#8F84D0"
            accessibilityLabel="댓글"
            style={[styles.text, styles.typing, !commentUploadable && styles.untouchable]}
          />
        </View>
        {isEmpty ? release : commentInput.trim() !== '' && <SendButton />}
      </View>
    </Pressable>
  )
}

/**
 * Disabled while an upload runs, so a second tap can't post the same comment twice.
 */
const SendButton = () => {
  const commentUploading = useVoteDetailCommentContext(state => state.commentUploading)
  const { uploadComment } = useVoteDetailCommentStore().getState()
  return (
    <Pressable
      role="button"
      aria-label="댓글 등록"
      aria-busy={commentUploading}
      disabled={commentUploading}
      onPress={uploadComment}
      style={styles.send}
    >
      {commentUploading ? <ActivityIndicator size={20} color={purple.main} /> : <PaperAirplanePicture />}
    </Pressable>
  )
}

const { grey, purple, red } = themeColors()
/**
 * `input` stops growing at 100 before scaling; at a line height of 20 that is five lines, and
 * longer text has to scroll inside the input.
 */
const styles = StyleSheet.create({
  section: {
    width: '100%',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: '#EEEEEE',
    backgroundColor: grey.white,
  },
  account: {
    marginBottom: moderateScale(10),
    ...font.medium,
    fontSize: moderateScale(12),
    color: red.warning,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: moderateScale(12) },
  anonymity: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6), height: moderateScale(40) },
  anonymityText: { ...font.medium, fontSize: moderateScale(13), color: grey.mild },
  anonymous: { color: purple.text },
  field: {
    flex: 1,
    gap: moderateScale(4),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    borderRadius: 12,
    backgroundColor: grey.inactive,
  },
  target: { flexDirection: 'row', alignItems: 'center' },
  targetText: {
    flex: 1,
    ...font.medium,
    fontSize: moderateScale(11),
    lineHeight: moderateScale(16),
    color: purple.text,
  },
  release: { alignSelf: 'center', marginLeft: moderateScale(10) },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  input: { flex: 1, maxHeight: moderateScale(100), overflow: 'hidden' },
  text: { ...font.regular, fontSize: moderateScale(13), lineHeight: moderateScale(20) },
  measure: { opacity: 0, pointerEvents: 'none' },
  typing: { ...StyleSheet.absoluteFill, padding: 0, textAlignVertical: 'top', color: grey.black },
  // A press reaches the box around it, which says what is missing.
  untouchable: { pointerEvents: 'none' },
  send: { ...touchArea(24, moderateScale(20)), marginLeft: 0 },
})
