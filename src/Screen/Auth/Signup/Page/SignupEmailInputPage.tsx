/*
 * Asks for the email address of the new account and hands it to the sign-up context, which holds
 * the input and decides what follows. The button and the keyboard's return key go through the same
 * submit. For an Apple account the button says only that it goes on, without mentioning a code.
 */
import { keyboard } from '@/Device/keyboard'
import { useBusy } from '@/Helper/useBusy'
import { AccountTextInput } from '../../AccountTextInput'
import { useSignupContext } from '../SignupScreenProvider'
import { InputPage } from './InputPage'

export const SignupEmailInputPage = () => {
  // The ref comes from the context because the agreement modal, which is rendered elsewhere,
  // focuses this field when it closes.
  const { accountType, email, emailValid, emailInputRef, updateInput, onPressEmailStepBottomButton } =
    useSignupContext()
  const [sending, run] = useBusy()

  // emailValid is not consulted here; it only sets the look of the field, and the step's handler
  // is called either way.
  const submit = () => {
    keyboard.dismiss()
    run(onPressEmailStepBottomButton)
  }

  return (
    <InputPage
      button={{
        text: accountType === 'APPLE' ? '다음' : '인증번호 받기',
        loadingText: '이메일 전송 중',
        loading: sending,
        onPress: submit,
      }}
    >
      <AccountTextInput
        ref={emailInputRef}
        headerText="이메일 주소"
        active={emailValid}
        props={{
          value: email,
          // Passes only the changed key.
          onChangeText: text => updateInput({ email: text }),
          keyboardType: 'email-address',
          autoComplete: 'email',
          textContentType: 'emailAddress',
          autoCapitalize: 'none',
          autoCorrect: false,
          editable: !sending,
          returnKeyType: 'next',
          onSubmitEditing: submit,
        }}
      />
    </InputPage>
  )
}
