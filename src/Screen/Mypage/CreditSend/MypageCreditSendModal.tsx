/*
 * Asks for a last confirmation with the receiver's email and name and the amount, then starts the
 * sending. What it shows is read live from the same store that sendCredit belongs to, so nothing
 * is passed along with the press. The modal has no state of its own: the bottom button opens it by
 * setting the flag in that store.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useMypageCreditSendState, useMypageCreditSendStore } from './mypageCreditSendStore'

/** Shows once more who gets how much before anything is sent. */
export const MypageCreditSendModal = () => {
  const visible = useMypageCreditSendState(state => state.mypageCreditSendModalVisible)
  const { email, creditAmount } = useMypageCreditSendState(state => state.input)
  const receiver = useMypageCreditSendState(state => state.receiver)
  const inProgress = useMypageCreditSendState(state => state.inProgress)
  const { sendCredit, setMypageCreditSendModalVisible } = useMypageCreditSendStore().getState()
  // The progress flag goes to both the card and the button, so the two show the sending at the
  // same time. The no-break space in the receiver's line keeps the name and the '님' after it
  // together when a long email makes the text wrap.
  return (
    <BlackBackgroundModal
      name="계정을 한 번 더 확인해주세요!"
      modalVisible={visible}
      setModalVisible={setMypageCreditSendModalVisible}
    >
      <ModalContentContainer sending={inProgress} style={styles.card}>
        <H1 role="heading" style={styles.title}>
          계정을 한 번 더 확인해주세요!
        </H1>
        <View>
          <H3 style={styles.label}>받는 분</H3>
          <H3 style={styles.value}>{`: ${email} (${receiver.name}\u00a0님)`}</H3>
        </View>
        <View>
          <H3 style={styles.label}>선물할 크레딧</H3>
          <H3 style={styles.value}>{`: ${creditAmount} C`}</H3>
        </View>
        <RadiusButtonNew
          color="PURPLE"
          text="크레딧 선물하기"
          loadingText="잠시만 기다려주세요"
          loading={inProgress}
          onPress={sendCredit}
          style={styles.button}
        />
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

/**
 * The label has the mild colour and the value the medium weight, so the details to be checked
 * stand out.
 */
const styles = StyleSheet.create({
  card: { gap: moderateScale(14), paddingVertical: moderateScale(20) },
  title: { ...font.bold, marginBottom: moderateScale(4) },
  label: { color: themeColors().grey.mild },
  value: { marginTop: 4, ...font.medium, lineHeight: moderateScale(20) },
  button: { marginTop: moderateScale(8) },
})
