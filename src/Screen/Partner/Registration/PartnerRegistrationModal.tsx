/*
 * Shows a partner in a modal and either asks the member to confirm it or tells that the account is
 * registered already. The store decides on both the partner and `modalType` before it opens the
 * modal, so the two bodies merely read them and share `PartnerFound`. Confirming starts the
 * registration, and the store closes the modal when that succeeds.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { FastImageContainer } from '@/Component/Container'
import { BlackBackgroundModal, ModalContentContainer } from '@/Component/Modal'
import { H1, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { usePartnerRegistrationState, usePartnerRegistrationStore } from './partnerRegistrationStore'

/** Shows the organisation that a short code belongs to, or the one that the member belongs to already. */
export const PartnerRegistrationModal = () => {
  const visible = usePartnerRegistrationState(state => state.partnerRegistrationModalVisible)
  // Everything other than 'ALREADY_REGISTRATED' leads to the confirmation, also the undefined type
  // that holds before the modal was first opened.
  const modalType = usePartnerRegistrationState(state => state.modalType)
  const { setPartnerRegistrationModalVisible } = usePartnerRegistrationStore().getState()
  return (
    <BlackBackgroundModal
      name="파트너 등록"
      modalVisible={visible}
      setModalVisible={setPartnerRegistrationModalVisible}
    >
      <ModalContentContainer style={styles.card}>
        {modalType === 'ALREADY_REGISTRATED' ? (
          <PartnerAlreadyRegistratedModal />
        ) : (
          <PartnerRegistrationConfirmModal />
        )}
      </ModalContentContainer>
    </BlackBackgroundModal>
  )
}

/**
 * After a failed registration the modal stays open and `inProgress` is false again, so the member
 * can press once more. The store ignores a press while a registration is running.
 */
const PartnerRegistrationConfirmModal = () => {
  const inProgress = usePartnerRegistrationState(state => state.inProgress)
  const { registerAsPartnerUser } = usePartnerRegistrationStore().getState()
  return (
    <>
      <PartnerFound />
      <H1 style={styles.question}>위 파트너 소속 회원인가요?</H1>
      <H3 style={styles.text}>로고와 파트너명을 확인해주세요</H3>
      <RadiusButtonNew text="네, 맞아요" loading={inProgress} onPress={registerAsPartnerUser} />
    </>
  )
}

/**
 * Changes nothing but the visibility: the partner and the type stay in the store until the next
 * opening overwrites them.
 */
const PartnerAlreadyRegistratedModal = () => {
  const { setPartnerRegistrationModalVisible } = usePartnerRegistrationStore().getState()
  return (
    <>
      <PartnerFound />
      <H1 style={styles.question}>이미 등록된 계정입니다</H1>
      <RadiusButtonNew text="확인했어요" onPress={() => setPartnerRegistrationModalVisible(false)} />
    </>
  )
}

const PartnerFound = () => {
  // The default covers a missing list and an empty one has no first entry; both leave out the
  // picture. Of the name, the part before the first '|' is shown, so 'A|B' becomes 'A'.
  const { name, imageUrls = [] } = usePartnerRegistrationState(state => state.registeredPartnerData)
  return (
    <>
      {imageUrls[0] && <FastImageContainer source={{ uri: imageUrls[0] }} style={styles.picture} />}
      <H3 style={styles.text}>{name?.split('|')[0]}</H3>
    </>
  )
}

const { blue, grey } = themeColors()
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: moderateScale(12), paddingVertical: moderateScale(24) },
  picture: { width: 70, height: 70, borderWidth: 2, borderColor: blue.main, borderRadius: 35 },
  question: { ...font.bold, textAlign: 'center' },
  text: { color: grey.main, textAlign: 'center' },
})
