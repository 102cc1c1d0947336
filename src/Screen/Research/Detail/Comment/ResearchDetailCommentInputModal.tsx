/*
 * Shows the text field for writing a comment or a reply, with a send button that appears once
 * there is text and gives way to a spinner during the upload. The draft, the upload flag and the
 * target all live in the comment store, so the send button needs no props and reads what it needs
 * when pressed. The target decides everything: with one set the text goes out as a reply, with
 * null as a comment of its own.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'
import { BlackTextInput, growing } from '@/Component/Input'
import { TapGuard } from '@/Component/Modal/Overlay'
import { themeColors } from '@/Component/Theme/theme'
import { BLOCKED_USER } from '@/Component/Vote/Comment/commentTexts'
import { rememberFocus } from '@/Device/rememberFocus'
import { moderateScale } from '@/Helper/scale'
import { PROJECT_LOGS } from '@/Model/logs/project'
import { PaperAirplanePicture } from '@/Resource/PaperAirplanePicture'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useIsBlocked } from '@/Store/Member/useIsBlocked'
import { useResearchDetailCommentStore } from '@/Store/Research/researchDetailCommentStore'

const { grey, blue } = themeColors()

/** The bar above the keyboard in which a comment or an answer is written. */
export const ResearchDetailCommentInputModal = () => {
  // The draft is kept in the store rather than in local state, so the section that opens this bar
  // can tell whether unsent text exists.
  const commentInput = useResearchDetailCommentStore(state => state.commentInput)
  const commentUploading = useResearchDetailCommentStore(state => state.commentUploading)
  const target = useResearchDetailCommentStore(state => state.targetCommentOrReply)
  const { setCommentInput } = useResearchDetailCommentStore.getState()
  // A blocked writer's real nickname must not show up in the placeholder. Without a target this is
  // undefined, and the placeholder falls back to the plain wording for a new comment.
  const nickname = useIsBlocked(target?.authorId) ? BLOCKED_USER : target?.author?.nickname
  // The field takes the focus before the window could remember whose it was.
  const [returnFocus] = useState(rememberFocus)
  // The effect does nothing on mount except hand returnFocus to React as its cleanup, so it runs
  // when the bar goes away.
  useEffect(() => returnFocus, [returnFocus])

  return (
    <TapGuard style={styles.bar}>
      <View style={styles.field}>
        <BlackTextInput
          autoFocus
          multiline
          spellCheck={false}
          editable={!commentUploading}
          maxLength={3600}
          value={commentInput}
          onChangeText={setCommentInput}
          placeholder={nickname ? `${nickname}님에게 답글 달기` : '댓글 달기'}
          accessibilityLabel="댓글"
          {...growing}
          style={[styles.text, growing.style]}
        />
        {commentUploading ? (
          <ActivityIndicator size="small" color={blue.text} style={styles.send} />
        ) : (
          commentInput !== '' && <CommentSendIcon />
        )}
      </View>
    </TapGuard>
  )
}

const CommentSendIcon = () => {
  // Reads the target at the moment of the tap, so the logged event and the upload always agree on
  // whether this is a comment or a reply.
  const send = () => {
    const { targetCommentOrReply, uploadComment, uploadReply } = useResearchDetailCommentStore.getState()
    const { upload_comment, upload_reply } = PROJECT_LOGS.detail
    makeFirebaseLogEvent(targetCommentOrReply ? upload_reply : upload_comment)
    if (targetCommentOrReply) uploadReply()
    else uploadComment()
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="댓글 등록"
      onPress={send}
      style={styles.send}
    >
      <PaperAirplanePicture size={16} color="#599BDF" />
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  bar: { width: '100%', padding: moderateScale(12), backgroundColor: grey.white },
  field: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 40,
    paddingLeft: moderateScale(14),
    borderRadius: 12,
    backgroundColor: '#F0F0F3',
  },
  text: {
    flex: 1,
    maxHeight: moderateScale(120),
    paddingVertical: 10,
    fontSize: moderateScale(13),
    lineHeight: 20,
  },
  send: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
})
