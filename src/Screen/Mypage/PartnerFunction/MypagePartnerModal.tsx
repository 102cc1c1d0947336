/*
 * Shows a notice that partner registration now goes through the member's society. Whether it is
 * open is kept in a global store and not in props, so code outside this component can open it, and
 * the modal closes itself through the same setter.
 */
import { StyleSheet } from 'react-native'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useMypagePartnerStore } from './mypagePartnerStore'

export const MypagePartnerModal = () => {
  // Subscribes to the flag alone. The setter is fixed when the store is made, so it is read
  // through getState without a subscription.
  const visible = useMypagePartnerStore(state => state.modalVisible)
  return (
    <BlackBackgroundModal
      name="파트너 등록을 원하시나요?"
      modalVisible={visible}
      setModalVisible={useMypagePartnerStore.getState().setModalVisible}
    >
      <MypagePartnerProcessModal />
    </BlackBackgroundModal>
  )
}

/** Tells how an organisation's members are registered. */
const MypagePartnerProcessModal = () => (
  <ModalContentContainer style={styles.card}>
    <H1 role="heading" style={styles.title}>
      파트너 등록을 원하시나요?
    </H1>
    <H3 style={styles.text}>
      {'파트너 등록 프로세스가 변경되었습니다.\n소속된 학회를 통해 등록을 진행해 주시면 감사하겠습니다.'}
    </H3>
  </ModalContentContainer>
)

/**
 * The font spread comes first, so a property written after it would win over the font's own.
 */
const styles = StyleSheet.create({
  card: { gap: moderateScale(16), paddingVertical: moderateScale(28) },
  title: { ...font.bold, textAlign: 'center' },
  text: { lineHeight: moderateScale(22), textAlign: 'center' },
})
