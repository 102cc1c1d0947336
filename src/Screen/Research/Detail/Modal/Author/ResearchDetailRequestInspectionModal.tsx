/*
 * Asks the author to send the project for inspection again, with one button that calls
 * requestInspection in the author store.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { useResearchDetailAuthorStore } from '@/Store/Research/researchDetailAuthorStore'
import { useResearchDetailScreenStore } from '@/Store/Research/researchDetailScreenStore'

/** Closes only once the request has arrived. */
export const ResearchDetailRequestInspectionModal = () => {
  // Holds false when idle, otherwise the name of the running author action. Comparing with false
  // makes the button load during any of them.
  const inProgress = useResearchDetailAuthorStore(state => state.inProgress)
  // Pressing the button doesn't hide the modal from here, so the author keeps seeing the loading
  // state while the request runs.
  const { requestInspection } = useResearchDetailAuthorStore.getState()
  const { setResearchDetailModalVisible } = useResearchDetailScreenStore.getState()
  return (
    <StandardModal
      header="재검수 요청"
      title={"아래의 '등록 요청' 버튼을 눌러\n재검수를 진행해 주세요"}
      Buttons={[
        <RadiusButtonV3
          key="request"
          text="등록 요청"
          loading={inProgress !== false}
          onPress={requestInspection}
          style={styles.button}
        />,
      ]}
      setModalVisible={setResearchDetailModalVisible}
      options={{ force: true }}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
