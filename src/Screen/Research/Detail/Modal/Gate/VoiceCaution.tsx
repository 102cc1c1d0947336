/*
 * Asks for a quiet place and for the microphone before a project that records the voice. The start
 * button checks the permission, requests it if that can still help, and then either calls
 * `participate` or closes the card and opens the phone's settings.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { permissions } from '@/Device/permissions'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { useIsShown } from '@/Helper/useIsShown'

interface Props {
  participate: () => void
  setModalVisible: (visible: boolean) => void
}

/** What was refused for good is not asked again: only the phone's settings help. */
const askForMicrophone = async () => {
  const answer = await permissions.getMicrophone()
  // 'denied' can still be asked for. Any other answer, granted or not, goes back unchanged.
  return answer === 'denied' ? permissions.requestMicrophone() : answer
}

export const VoiceCaution = ({ participate, setModalVisible }: Props) => {
  const isShown = useIsShown()
  const [busy, run] = useBusy()
  const close = () => setModalVisible(false)

  const start = async () => {
    const answer = await askForMicrophone()
    // The system's question can stay open for long. If the card is gone by then, the answer
    // neither starts the project nor opens the settings.
    if (!isShown()) return
    if (answer === 'granted') return participate()
    // Reached by every answer but 'granted', also by a refusal given a moment ago.
    close()
    await permissions.openAppSettings()
  }

  return (
    <StandardModal
      title="지금, 집중할 수 있는 환경이신가요?"
      content={
        '이 프로젝트는 음성 녹음🎙\uFE0F이 필요합니다.\n주변 소음이 적고, 말 소리가 잘 녹음될 수 있는 환경에서\n참여해 주세요! 음성 녹음은 한 번만 진행됩니다.'
      }
      Buttons={[
        <RadiusButtonV3
          key="later"
          variant="HOLLOW"
          text="다음에 할게요"
          onPress={close}
          style={styles.button}
        />,
        <RadiusButtonV3
          key="start"
          text="시작할게요"
          loading={busy}
          onPress={() => run(start)}
          style={styles.button}
        />,
      ]}
      setModalVisible={setModalVisible}
    />
  )
}

const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
