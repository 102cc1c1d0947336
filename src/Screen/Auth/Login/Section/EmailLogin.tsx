/*
 * Takes an address and a password and logs in with them. What is typed goes to the login store at
 * every change and comes back as the fields' values, and the store's isLoading locks both fields
 * during a request. The button and the keyboard's go key run the same logIn, which leaves the
 * screen only on success.
 */
import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { moderateScale } from '@/Helper/scale'
import { isValidEmail } from '@/Helper/validate'
import { AUTH_LOGS } from '@/Model/logs/auth'
import { appNavigation, useAppNavigation } from '@/Navigation/navigation'
import { AccountTextInput } from '../../AccountTextInput'
import { logAccountEvent } from '../../logAccountEvent'
import { TextLink } from '../../TextLink'
import { useLoginScreenStore } from '../loginScreenStore'

const SHORTEST_PASSWORD = 6

export const EmailLogin = ({ popWhenSucceed }: { popWhenSucceed?: number }) => {
  const navigation = useAppNavigation()
  const passwordRef = useRef<TextInput>(null)
  const { inputs, isLoading, setInputs, login } = useLoginScreenStore()
  const { email, password } = inputs
  // Any text in the email field will do here: isValidEmail only feeds that field's active prop. A
  // password of 5 characters keeps the button disabled, one of 6 enables it.
  const isComplete = email !== '' && password.length >= SHORTEST_PASSWORD

  const logIn = async () => {
    const { success, jwt } = await login()
    // Also the way out for a second press during a running login, which the store answers with
    // success false. The first press does the navigating, so nothing is popped twice.
    if (!success) return
    // Without a count, or with 0, two screens go: this one and the one below it.
    navigation.pop(popWhenSucceed || 2)
    // A token comes only when there are several accounts to choose from. The choice opens after
    // the pop, so it lies on the screens that remain and not on the login.
    if (jwt) appNavigation.navigate('MultiAccountScreen', { jwt })
  }

  return (
    <>
      <AccountTextInput
        headerText="이메일"
        active={isValidEmail(email)}
        props={{
          value: email,
          onChangeText: text => setInputs({ email: text }),
          placeholder: 'member@tolvane.example',
          keyboardType: 'email-address',
          autoComplete: 'username',
          textContentType: 'username',
          autoCapitalize: 'none',
          autoCorrect: false,
          maxLength: 128,
          editable: !isLoading,
          returnKeyType: 'next',
          blurOnSubmit: false,
          // The email field keeps its focus on submit, so the keyboard stays up while the cursor
          // moves to the password.
          onSubmitEditing: () => passwordRef.current?.focus(),
        }}
      />
      <View style={styles.gap} />
      <AccountTextInput
        ref={passwordRef}
        headerText="비밀번호"
        active={password.length >= SHORTEST_PASSWORD}
        props={{
          value: password,
          onChangeText: text => setInputs({ password: text }),
          placeholder: '6자 이상의 영문/숫자 조합 (대/소문자 구분)',
          secureTextEntry: true,
          autoComplete: 'current-password',
          textContentType: 'password',
          maxLength: 120,
          editable: !isLoading,
          returnKeyType: 'go',
          onSubmitEditing: logIn,
        }}
      />
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text="로그인"
        loadingText="로그인 중입니다"
        loading={isLoading}
        disabled={!isComplete}
        onPress={logIn}
        style={styles.button}
      />
      <TextLink
        text="비밀번호 찾기"
        onPress={() => {
          logAccountEvent(AUTH_LOGS.login.goto_find_password)
          // Replaced, not pushed: going back from the reset leads to what lay below the login.
          navigation.replace('AuthPasswordResetScreen', {})
        }}
        style={styles.passwordLink}
      />
    </>
  )
}

const styles = StyleSheet.create({
  gap: { height: moderateScale(20) },
  button: { marginTop: moderateScale(24), borderRadius: moderateScale(8) },
  passwordLink: { alignSelf: 'flex-end' },
})
