import { StyleSheet, View } from 'react-native'
import { RadiusButtonV3 } from '@/Component/Button'
import { StandardModal } from '@/Component/Modal'
import { CreditSymbol } from '@/Component/Symbol'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { useSignupContext } from '../SignupScreenProvider'

export const SignupInduceCertificationModal = () => {
  const { setModalVisible, gotoCertificate, skipCertification } = useSignupContext()
  return (
    <StandardModal
      setModalVisible={setModalVisible}
      header="10초면 진행해요!"
      TitleComponent={
        <View role="heading" style={styles.title}>
          <H1 style={styles.titleText}>지금 본인인증하고</H1>
          <View style={styles.credit}>
            <CreditSymbol size={moderateScale(24)} />
            <H1 style={styles.titleText}>300 받으세요</H1>
          </View>
        </View>
      }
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

const styles = StyleSheet.create({
  title: { alignItems: 'center', marginBottom: moderateScale(16) },
  titleText: {
    fontFamily: 'Pretendard-SemiBold',
    fontSize: moderateScale(22),
    lineHeight: moderateScale(30),
  },
  credit: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(3) },
  button: { minHeight: moderateScale(48) },
})
