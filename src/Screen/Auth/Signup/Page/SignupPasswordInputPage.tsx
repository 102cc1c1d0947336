/*
 * Shows the password step: the account's address, the password field and an eye button that hides
 * or reveals the text. The password itself lives in the shared sign-up store, while only the
 * hidden flag is local. The bottom button and the keyboard's submit key run the same store action,
 * which checks the length before it moves on.
 */
import { useEffect, useRef, useState } from 'react'
import { Pressable, type TextInput } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { touchArea } from '@/Component/Theme/touchArea'
import { AccountNameField } from '../../AccountNameField'
import { AccountTextInput } from '../../AccountTextInput'
import { useSignupContext } from '../SignupScreenProvider'
import { EyeSymbol } from './EyeSymbol'
import { InputPage } from './InputPage'

const TIME_BEFORE_FOCUS = 100

export const SignupPasswordInputPage = () => {
  const { email, password, passwordValid, updateInput, onPressPasswordStepBottomButton } = useSignupContext()
  const [hidden, setHidden] = useState(true)
  const inputRef = useRef<TextInput>(null)

  useEffect(() => {
    // The ref is read when the timer fires, so a field that has gone by then is simply skipped.
    setTimeout(() => inputRef.current?.focus(), TIME_BEFORE_FOCUS)
  }, [])

  return (
    <InputPage button={{ text: '다음', onPress: onPressPasswordStepBottomButton }}>
      <AccountNameField email={email} />
      <AccountTextInput
        ref={inputRef}
        headerText="비밀번호"
        active={passwordValid}
        props={{
          value: password,
          // Goes straight to the store, from which passwordValid is worked out again on the next
          // render.
          onChangeText: text => updateInput({ password: text }),
          placeholder: '8자 이상 입력해주세요',
          secureTextEntry: hidden,
          autoComplete: 'new-password',
          textContentType: 'newPassword',
          autoCapitalize: 'none',
          autoCorrect: false,
          maxLength: 120,
          returnKeyType: 'next',
          blurOnSubmit: false,
          onSubmitEditing: onPressPasswordStepBottomButton,
        }}
        RightComponent={
          <Pressable
            role="button"
            aria-label={hidden ? '비밀번호 보기' : '비밀번호 숨기기'}
            onPress={() => {
              setHidden(!hidden)
              // Puts the cursor back into the field, so typing can go on after the eye was
              // pressed.
              inputRef.current?.focus()
            }}
            style={touchArea(24)}
          >
            <EyeSymbol struck={!hidden} color={themeColors().grey.unselected} />
          </Pressable>
        }
      />
    </InputPage>
  )
}
