/*
 * Asks once more before the account is deleted, and sends the deletion when the member agrees. It
 * opens when authorizeBeforeResign has found the member entitled, and closes on cancel or after a
 * completed deletion.
 */
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal, TitleContentModal } from '@/Component/Modal'
import { useMypageResignState, useMypageResignStore } from './mypageResignStore'

/** The last question. */
export const ResignModal = () => {
  const visible = useMypageResignState(state => state.resignModalVisible)
  // While the deletion runs the confirm button is taken away and the cancel button shows the
  // waiting text, so neither offers a second choice.
  const inProgress = useMypageResignState(state => state.inProgress)
  const { setResignModalVisible, resign } = useMypageResignStore().getState()
  return (
    <BlackBackgroundModal
      name="탈퇴하시겠어요?"
      modalVisible={visible}
      setModalVisible={setResignModalVisible}
    >
      <TitleContentModal
        title="탈퇴하시겠어요?"
        content="탈퇴 후에는 계정 복구가 불가능합니다."
        sending={inProgress}
        LeftButton={
          <RadiusButtonNew
            color="RED"
            priority="SECONDARY"
            text="취소"
            loadingText="잠시만 기다려주세요"
            loading={inProgress}
            onPress={() => setResignModalVisible(false)}
          />
        }
        RightButton={
          inProgress ? null : <RadiusButtonNew color="RED" text="네, 탈퇴합니다" onPress={resign} />
        }
      />
    </BlackBackgroundModal>
  )
}
