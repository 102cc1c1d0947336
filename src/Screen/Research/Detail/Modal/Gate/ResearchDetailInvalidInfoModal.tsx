/*
 * Explains to the viewer why a participation was ruled out. The project's id comes from the
 * screen's store, and with it the matching record is looked up among the participations in the
 * research store. The texts are the record's own, and the buttons lead to a notice or close the
 * modal.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'
import { useResearchStore } from '@/Store/Research/researchStore'

/** How to take part properly, when the server names no notice of its own. */
const GENERAL_NOTICE = '662da87cd3598b6d9ddf073f'

/** Why the viewer's participation doesn't count. */
export const ResearchDetailInvalidInfoModal = () => {
  const navigation = useAppNavigation()
  const researchId = useResearchDetailScreenStore(state => state.researchDetail._id)
  // Takes the first record that is both for this project and invalid, so a valid one with the same
  // id is passed over. Without a match the result is undefined.
  const info = useResearchStore(
    state =>
      state.researchParticipations.find(each => each.researchId === researchId && each.invalid)?.invalidInfo,
  )
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  if (!info) return null

  const close = () => setResearchDetailModalVisible(false)
  const openNotice = () => {
    // Hides the modal before leaving, so it isn't still open when the viewer comes back from the
    // notice.
    close()
    navigation.navigate('MypageNoticeDetailScreen', { noticeId: info.noticeId || GENERAL_NOTICE })
  }
  return (
    <StandardModal
      title={info.modalTitle}
      content={info.modalContent}
      Buttons={[
        <RadiusButtonV3
          key="notice"
          variant="HOLLOW"
          text="올바른 참여 방법 보기"
          onPress={openNotice}
          style={styles.button}
        />,
        <RadiusButtonV3 key="close" text="확인" onPress={close} style={styles.button} />,
      ]}
      setModalVisible={setResearchDetailModalVisible}
      options={{ buttonVertical: true }}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
