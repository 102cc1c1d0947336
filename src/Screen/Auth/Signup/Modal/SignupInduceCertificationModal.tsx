/*
 * Invites a new member to verify their identity in return for credits. The choices come from the
 * sign-up context: one goes on to the verification, the other skips it.
 */
import { StyleSheet } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { moderateScale } from '@/Helper/scale'
import { CertificationTitle } from '@/Segment/Certification/CertificationTitle'
import { useSignupContext } from '../SignupScreenProvider'

export const SignupInduceCertificationModal = () => {
  // skipCertification serves both the later button and onModalClose, so closing the modal counts
  // as putting the verification off and the sign-up is not left hanging.
  const { setModalVisible, gotoCertificate, skipCertification } = useSignupContext()
  return (
    <StandardModal
      setModalVisible={setModalVisible}
      header="10초면 진행해요!"
      TitleComponent={<CertificationTitle />}
      content={'개인정보는 톨바네의 서비스 제공 외에는\n절대 무단으로 사용하지 않으니 안심하고 인증하세요'}
      options={{ buttonVertical: true, onModalClose: skipCertification }}
      Buttons={[
        <RadiusButtonV3
          key="certify"
          text="본인인증하고 300크레딧 받기"
          onPress={gotoCertificate}
          style={styles.button}
        />,
        <RadiusButtonV3
          key="later"
          variant="LIGHT"
          text="다음에 하기"
          onPress={skipCertification}
          style={styles.button}
        />,
      ]}
    />
  )
}

/**
 * Shared by both buttons, so they stay equally tall when stacked.
 */
const styles = StyleSheet.create({ button: { minHeight: moderateScale(48) } })
