/*
 * Asks for the code that was mailed and has it checked. The input and the progress flags live in
 * the password reset store, so this section holds no state of its own. The keyboard's submit key
 * and the button share one handler, which exists only for a code of full length.
 */
import { StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { AuthTextInput, AuthTextInputName } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { moderateScale } from '@/Helper/scale'
import { usePasswordResetScreenStore } from '../passwordResetScreenStore'
import { AuthCodeGuideText } from './AuthCodeGuideText'

/**
 * Caps the typing and decides when the code may be checked, so the two cannot drift apart.
 */
const CODE_LENGTH = 6

export const PasswordResetAuthCodeSection = () => {
  // The field is locked while authCodeVerifing is set: resetPassword later sends authCodeInput
  // again, so it must still be the code that was checked.
  const { authCodeInput, authCodeVerifing, authCodeVerifyTried, setAuthCodeInput, verifyAuthCode } =
    usePasswordResetScreenStore()
  const canVerify = authCodeInput.length === CODE_LENGTH
  // verifyAuthCode does not look at the length itself. With 5 digits this is undefined and neither
  // the button nor the submit key does anything; with 6 both start the check.
  const verify = canVerify ? verifyAuthCode : undefined

  return (
    <SectionContainer>
      <AuthTextInputName name="인증번호 입력" />
      <View style={styles.row}>
        <AuthTextInput
          style={styles.field}
          props={{
            accessibilityLabel: '인증번호 입력',
            value: authCodeInput,
            onChangeText: setAuthCodeInput,
            autoFocus: true,
            keyboardType: 'number-pad',
            autoComplete: 'one-time-code',
            textContentType: 'oneTimeCode',
            maxLength: CODE_LENGTH,
            editable: !authCodeVerifing,
            onSubmitEditing: verify,
          }}
        />
        <RadiusButton
          type={canVerify ? 'PURPLE_CONFIRM' : 'PURPLE'}
          styleType="NARROW"
          text={authCodeVerifing ? '' : '인증'}
          loading={authCodeVerifing}
          onPress={verify}
          style={styles.button}
        />
      </View>
      <TextInputSubText
        visible={!authCodeVerifing}
        {...(authCodeVerifyTried
          ? { text: '인증번호가 일치하지 않습니다. 다시 입력해주세요.' }
          : { text: '1시간 이내에 입력해주세요', color: 'BLUE' })}
      />
      <AuthCodeGuideText />
    </SectionContainer>
  )
}

/**
 * The button has a fixed width because its label is emptied during the check; the field beside it
 * takes the rest and keeps its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  field: { flex: 1, minWidth: 0 },
  button: { width: moderateScale(72), height: moderateScale(40), paddingVertical: 0 },
})
