/*
 * A notice that a page isn't ready yet, shown while the flag in the credit history screen's store
 * is set. Its button and the modal itself close it through the same setter, so the store stays the
 * one place that knows whether it is open.
 */
import { RadiusButton } from '@/Component/Button'
import { BlackBackgroundModal, TitleModal } from '@/Component/Modal'
import { useMypageCreditHistoryScreenStore } from './mypageCreditHistoryScreenStore'

export const MypageCreditHistoryServiceGettingReadyModal = () => {
  const visible = useMypageCreditHistoryScreenStore(state => state.serviceGettingReadyModalVisible)
  const { setServiceGettingReadyModalVisible } = useMypageCreditHistoryScreenStore.getState()
  return (
    <BlackBackgroundModal
      name="준비 중인 페이지입니다"
      modalVisible={visible}
      setModalVisible={setServiceGettingReadyModalVisible}
    >
      <TitleModal
        title="준비 중인 페이지입니다"
        LeftButton={
          <RadiusButton
            type="PURPLE_CONFIRM"
            text="뒤로가기"
            onPress={() => setServiceGettingReadyModalVisible(false)}
          />
        }
      />
    </BlackBackgroundModal>
  )
}
