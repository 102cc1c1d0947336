/*
 * Asks for consent before credits are spent on uploading a vote. The cost and its reasons come
 * from the upload store, while the upload itself is the publish function handed in by the parent.
 * While the store says that an upload is running, cancelling is disabled, the confirm button shows
 * its loading state and the container is told as well.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useVoteUploadStore } from '../voteUploadStore'

interface Props {
  /**
   * Confirming calls this with skipValidationCheck set to true. The modal does nothing with the
   * promise; progress reaches it through the store.
   */
  publish: (options: { skipValidationCheck: boolean }) => Promise<void>
}

export const VoteUploadConfirmUseCreditModal = ({ publish }: Props) => {
  // Each reason is also the key of its row, so the texts must differ from one another.
  const { requiredCredit, reasons } = useVoteUploadStore(state => state.uploadCost)
  // Subscribed, unlike the action below, because both buttons must change when an upload starts or
  // ends.
  const uploading = useVoteUploadStore(state => state.uploading)
  const { setVoteUploadModalVisible } = useVoteUploadStore.getState()
  return (
    <ModalContentContainer sending={uploading} style={styles.card}>
      <H1 role="heading" style={styles.title}>
        작성 확인
      </H1>
      <H2 style={styles.text}>{`${requiredCredit} 크레딧을 사용해 투표를 업로드할까요?`}</H2>
      <View style={styles.reasons}>
        {reasons.map(reason => (
          <H3 key={reason} style={styles.reason}>{`• ${reason}`}</H3>
        ))}
      </View>
      <View style={styles.buttons}>
        <RadiusButtonNew
          color="PURPLE"
          priority="SECONDARY"
          text="취소"
          disabled={uploading}
          onPress={() => setVoteUploadModalVisible(false)}
          style={[styles.button, styles.cancel]}
        />
        <RadiusButtonNew
          color="PURPLE"
          text="업로드하기"
          loading={uploading}
          onPress={() => publish({ skipValidationCheck: true })}
          style={[styles.button, styles.confirm]}
        />
      </View>
    </ModalContentContainer>
  )
}

const { grey } = themeColors()
/**
 * The automatic width leaves the split to the flex values, 2 to 5. In a row 288 wide the gap takes
 * 8, cancel gets 80 and confirm 200.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: moderateScale(20) },
  title: { ...font.bold, marginBottom: moderateScale(12) },
  text: { lineHeight: moderateScale(21), color: grey.main },
  reasons: { gap: moderateScale(6), marginTop: moderateScale(12), marginBottom: moderateScale(20) },
  reason: { lineHeight: moderateScale(19), color: grey.main },
  buttons: { flexDirection: 'row', gap: 8 },
  button: { width: 'auto', minHeight: 48, paddingVertical: moderateScale(8) },
  cancel: { flex: 2 },
  confirm: { flex: 5 },
})
