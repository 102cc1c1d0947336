import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButton } from '@/Component/Button'
import { AuthTextInput, AuthTextInputName } from '@/Component/Input'
import { MypageFunctionText, TextInputSubText } from '@/Component/Text'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { MypageScreen } from '../MypageScreen'
import { useMypageSettingScreenStore } from './mypageSettingScreenStore'

const SHORTEST_OLD = 6
const SHORTEST_NEW = 8

export const MypageSettingPasswordChangeScreen = () => {
  const navigation = useAppNavigation()
  const { passwordInput, newPasswordInput, newPasswordConfirmInput, changing } = useMypageSettingScreenStore()
  const { setPasswordInputs, changePassword, clearPasswordChangeScreenState } =
    useMypageSettingScreenStore.getState()
  useEffect(() => clearPasswordChangeScreenState, [clearPasswordChangeScreenState])

  const isConfirmed = newPasswordConfirmInput === newPasswordInput
  const isReady =
    !changing &&
    passwordInput.length >= SHORTEST_OLD &&
    newPasswordInput.length >= SHORTEST_NEW &&
    isConfirmed

  const tryChangePassword = async () => {
    if (isReady && (await changePassword())) navigation.goBack()
  }

  return (
    <MypageScreen title="계정 관리">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <MypageFunctionText text="비밀번호 재설정" style={styles.title} />
        <PasswordField
          name="현재 비밀번호"
          value={passwordInput}
          onChange={text => setPasswordInputs({ passwordInput: text })}
        />
        <TextInputSubText />
        <PasswordField
          isNew
          name="재설정 비밀번호"
          placeholder="8자 이상의 비밀번호를 입력해주세요."
          value={newPasswordInput}
          onChange={text => setPasswordInputs({ newPasswordInput: text })}
        />
        <TextInputSubText
          text="*8자 이상의 비밀번호를 입력해주세요."
          visible={newPasswordInput !== '' && newPasswordInput.length < SHORTEST_NEW}
        />
        <PasswordField
          isNew
          name="재설정 비밀번호 확인"
          value={newPasswordConfirmInput}
          onChange={text => setPasswordInputs({ newPasswordConfirmInput: text })}
        />
        <TextInputSubText
          text="*비밀번호가 일치하지 않습니다."
          visible={newPasswordConfirmInput.length >= SHORTEST_NEW && !isConfirmed}
        />
        <RadiusButton
          type={isReady ? 'PURPLE_CONFIRM' : 'PURPLE'}
          text={changing ? '재설정 중' : '재설정'}
          loading={changing}
          onPress={tryChangePassword}
          viewProps={{ disabled: !isReady }}
          style={styles.button}
        />
      </ScrollView>
    </MypageScreen>
  )
}

interface FieldProps {
  name: string
  placeholder?: string
  isNew?: boolean
  value: string
  onChange: (text: string) => void
}

const PasswordField = ({ name, placeholder, isNew = false, value, onChange }: FieldProps) => (
  <>
    <View style={styles.name}>
      <AuthTextInputName name={name} />
    </View>
    <AuthTextInput
      style={styles.field}
      props={{
        accessibilityLabel: name,
        placeholder,
        secureTextEntry: true,
        textContentType: isNew ? 'newPassword' : 'password',
        autoComplete: isNew ? 'new-password' : 'current-password',
        value,
        onChangeText: onChange,
      }}
    />
  </>
)

const styles = StyleSheet.create({
  content: { padding: moderateScale(20) },
  title: { marginBottom: moderateScale(24) },
  name: { marginTop: moderateScale(14) },
  field: { minHeight: 48 },
  button: { marginTop: moderateScale(12) },
})
