/*
 * Takes the account's email address and has a code mailed to it through the password reset store.
 * Once a code has gone out the address is locked and the guide disappears, but the button stays,
 * so another code can be requested for the same address.
 */
import { StyleSheet } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { AuthTextInput, AuthTextInputName } from '@/Component/Input'
import { moderateScale } from '@/Helper/scale'
import { isValidEmail } from '@/Helper/validate'
import { usePasswordResetScreenStore } from '../passwordResetScreenStore'
import { EmailGuide } from './EmailGuide'

export const PasswordResetEmailSection = () => {
  // The address must not change during the request: transmitAuthCode compares it afterwards, takes
  // a difference for a member who has left, and stops before it clears authCodeTransmitting.
  const { emailInput, authCodeTransmitting, authCodeTransmitted, setEmailInput, transmitAuthCode } =
    usePasswordResetScreenStore()
  const canSend = isValidEmail(emailInput)
  // Undefined for an address that fails the check, which turns off the button and the keyboard's
  // send key alike.
  const send = canSend ? transmitAuthCode : undefined

  return (
    <SectionContainer>
      <AuthTextInputName name="이메일" />
      <AuthTextInput
        props={{
          accessibilityLabel: '이메일',
          value: emailInput,
          onChangeText: setEmailInput,
          keyboardType: 'email-address',
          autoComplete: 'email',
          textContentType: 'emailAddress',
          autoCapitalize: 'none',
          autoCorrect: false,
          maxLength: 80,
          editable: !authCodeTransmitting && !authCodeTransmitted,
          returnKeyType: 'send',
          onSubmitEditing: send,
        }}
      />
      <RadiusButton
        type={canSend ? 'PURPLE_CONFIRM' : 'PURPLE'}
        text={authCodeTransmitting ? '인증번호 보내는 중...' : '이메일로 인증번호 보내기'}
        loading={authCodeTransmitting}
        onPress={send}
        style={styles.button}
      />
      {!authCodeTransmitted && <EmailGuide />}
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ button: { marginTop: moderateScale(12) } })
