/*
 * Takes the new password twice and sends it with the email and code already in the password reset
 * store. The section itself judges length and equality, since the store sends the first password
 * without comparing it to the second. After a successful reset it replaces the screen with the
 * login.
 */
import { type Ref, useRef } from 'react'
import { StyleSheet, type TextInput, type TextInputProps } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { SectionContainer } from '@/Component/Container'
import { AuthTextInput, AuthTextInputName } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { AccountNameField } from '../../AccountNameField'
import { usePasswordResetScreenStore } from '../passwordResetScreenStore'

const SHORTEST_PASSWORD = 8

/**
 * The native input props plus a name, which serves both as the visible heading and as the
 * accessibility label.
 */
interface FieldProps extends TextInputProps {
  ref?: Ref<TextInput>
  name: string
}

/**
 * The caller's props are spread last, so they win over the defaults given here. The ref is kept
 * apart from them because it goes to AuthTextInput itself, not into its props object.
 */
const NewPasswordField = ({ ref, name, ...props }: FieldProps) => (
  <>
    <AuthTextInputName name={name} />
    <AuthTextInput
      ref={ref}
      props={{
        accessibilityLabel: name,
        secureTextEntry: true,
        autoComplete: 'new-password',
        textContentType: 'newPassword',
        maxLength: 50,
        ...props,
      }}
    />
  </>
)

export const PasswordResetConfirmSection = () => {
  const navigation = useAppNavigation()
  // Lets the submit key of the first field move the focus to the second.
  const confirmRef = useRef<TextInput>(null)
  const {
    emailInput,
    passwordInput,
    passwordConfirmInput,
    passwordResetting,
    setPasswordInput,
    setPasswordConfirmInput,
    resetPassword,
  } = usePasswordResetScreenStore()

  // The shorter of the two counts: lengths 9 and 7 give 7, which is below 8. The mismatch hint
  // waits for this too, so it does not show while the second password is still being typed.
  const areLongEnough = Math.min(passwordInput.length, passwordConfirmInput.length) >= SHORTEST_PASSWORD
  const areSame = passwordInput === passwordConfirmInput
  const canReset = areLongEnough && areSame

  // resetPassword also gives false when the email in the store has changed meanwhile, as after
  // clearStates. Then there must be no navigation, for the member is already elsewhere.
  const reset = async () => {
    if (await resetPassword()) navigation.replace('LoginScreen', {})
  }

  return (
    <SectionContainer>
      <AccountNameField email={emailInput} />
      <NewPasswordField
        name="재설정 비밀번호"
        value={passwordInput}
        onChangeText={setPasswordInput}
        placeholder="8자 이상의 비밀번호를 입력해주세요"
        autoFocus
        editable={!passwordResetting}
        returnKeyType="next"
        blurOnSubmit={false}
        onSubmitEditing={() => confirmRef.current?.focus()}
      />
      <TextInputSubText
        text="*8자 이상의 비밀번호를 입력해주세요."
        visible={passwordInput.length > 0 && passwordInput.length < SHORTEST_PASSWORD}
        style={styles.hint}
      />
      <NewPasswordField
        ref={confirmRef}
        name="재설정 비밀번호 확인"
        value={passwordConfirmInput}
        onChangeText={setPasswordConfirmInput}
        placeholder="비밀번호 확인"
        editable={!passwordResetting}
        returnKeyType="done"
        onSubmitEditing={canReset ? reset : undefined}
      />
      <TextInputSubText
        text="비밀번호가 일치하지 않습니다"
        visible={areLongEnough && !areSame}
        style={styles.hint}
      />
      <RadiusButton
        type={canReset ? 'PURPLE_CONFIRM' : 'PURPLE'}
        text="완료"
        loading={passwordResetting}
        onPress={canReset ? reset : undefined}
      />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({ hint: { marginBottom: moderateScale(14) } })
