/*
 * Puts a notice over the feedback form as soon as it mounts. There are two ways on: the button
 * hides the notice and leaves the member on the form, while the link opens the customer centre's
 * chat and leaves the form altogether.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { OpenKakaoChatText } from './OpenKakaoChatText'

/** Says at every visit that nobody answers here, and who does. */
export const FeedbackUploadModal = () => {
  // Handed to the link as its additionalAction, so it runs right after the call that opens the
  // chat.
  const { goBack } = useAppNavigation()
  // Starts as true and is stored nowhere else, so each new mount shows the notice again.
  const [visible, setVisible] = useState(true)
  return (
    <BlackBackgroundModal
      name="서비스 이용에 문제가 있으신가요?"
      modalVisible={visible}
      setModalVisible={setVisible}
      allowIgnore={false}
    >
      <ModalContentContainer style={styles.card}>
        <H1 role="heading" style={styles.title}>
          서비스 이용에 문제가 있으신가요?
        </H1>
        <H3 style={styles.text}>
          '의견 보내기' 기능을 사용해 보내주신 내용에는 운영팀이 답변을 전달할 수 없습니다.
        </H3>
        <H3 style={styles.text}>
          {'서비스 이용 중 문의/오류 사항이 있는 경우, '}
          <OpenKakaoChatText text="고객센터" additionalAction={goBack} />
          {'를 통해 문의해주시기 바랍니다. 😊'}
        </H3>
        <RadiusButtonNew text="알겠어요" onPress={() => setVisible(false)} />
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

const styles = StyleSheet.create({
  card: { gap: 16, paddingVertical: moderateScale(24) },
  title: { ...font.bold },
  text: { lineHeight: moderateScale(22) },
})
