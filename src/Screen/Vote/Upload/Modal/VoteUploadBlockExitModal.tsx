/*
 * Asks what should become of a draft when the user is about to leave the upload screen. Going on
 * just hides the modal. Suspending hides it and goes back with the draft left in the store, while
 * stopping goes back and clears the store.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { VOTE_LOGS } from '@/Model/logs/vote'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { useVoteUploadStore } from '../voteUploadStore'

export const VoteUploadBlockExitModal = () => {
  const { goBack } = useAppNavigation()
  // Only actions are taken from the store, so there is no subscription and typing in the draft
  // does not render the modal again.
  const { setVoteUploadModalVisible, clearStates } = useVoteUploadStore.getState()

  // Nothing is written to disk here: the draft outlives the screen only because the store is not
  // cleared. The modal's visibility is kept in that store too, so it is switched off by hand
  // before leaving.
  const suspend = () => {
    makeFirebaseLogEvent(VOTE_LOGS.upload.suspend)
    setVoteUploadModalVisible(false)
    goBack()
  }
  // Asks to go back first and empties the draft after that. Unlike suspend, it leaves the
  // visibility flag to clearStates.
  const stop = () => {
    makeFirebaseLogEvent(VOTE_LOGS.upload.stop)
    goBack()
    clearStates()
  }

  return (
    <ModalContentContainer style={styles.card}>
      <H1 role="heading" style={styles.title}>
        작성 취소
      </H1>
      <H2 style={styles.text}>
        {
          '게시글 작성을 취소하시겠습니까?\n취소하실 경우 작성하신 내용이 저장되지 않습니다.\n작성 내용을 저장하려면 임시저장하기 버튼을 눌러주세요.'
        }
      </H2>
      <H4 style={styles.note}>앱을 완전히 종료하실 경우, 내용이 저장되지 않습니다.</H4>
      <View style={styles.buttons}>
        <RadiusButtonNew color="PURPLE" text="이어하기" onPress={() => setVoteUploadModalVisible(false)} />
        <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="임시저장하기" onPress={suspend} />
        <RadiusButtonNew color="PURPLE" priority="SECONDARY" text="작성 취소하기" onPress={stop} />
      </View>
    </ModalContentContainer>
  )
}

const { grey, purple } = themeColors()
const styles = StyleSheet.create({
  card: { width: '88%', paddingBottom: moderateScale(20) },
  title: { ...font.bold, marginBottom: moderateScale(12) },
  text: { fontSize: moderateScale(13), lineHeight: moderateScale(20), color: grey.main },
  note: {
    marginVertical: moderateScale(16),
    color: purple.text,
    textAlign: 'center',
  },
  buttons: { gap: 8 },
})
