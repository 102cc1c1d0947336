import { useEffect } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { AuthTextInputName, BorderedTextInput } from '@/Component/Input'
import { MypageFunctionText, TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import { MypageScreen } from '../MypageScreen'
import {
  NicknameChangeScreenProvider,
  useNicknameChangeScreenState,
  useNicknameChangeScreenStore,
} from './nicknameChangeScreenStore'

const SHORTEST = 2

export const MypageSettingNicknameChangeScreen = () => (
  <NicknameChangeScreenProvider opening={undefined}>
    <MypageScreen title="계정 관리">
      <NicknameForm />
    </MypageScreen>
  </NicknameChangeScreenProvider>
)

const NicknameForm = () => {
  const navigation = useAppNavigation()
  const { nicknameInput, nicknameChecking, nicknameAvailable, inProgress } = useNicknameChangeScreenState()
  const { setNicknameInput, stopChecking, changeNickname } = useNicknameChangeScreenStore().getState()
  useEffect(() => stopChecking, [stopChecking])

  const tryChangeNickname = async () => {
    if (await changeNickname()) navigation.goBack()
  }

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <MypageFunctionText text="닉네임 설정" style={styles.title} />
      <AuthTextInputName name="닉네임" />
      <View>
        <BorderedTextInput
          activeBorderColor={purple.text}
          style={styles.field}
          props={{
            accessibilityLabel: '닉네임',
            autoCapitalize: 'none',
            autoCorrect: false,
            editable: !inProgress,
            value: nicknameInput,
            onChangeText: setNicknameInput,
          }}
        />
        {nicknameChecking && <ActivityIndicator size="small" color={purple.main} style={styles.spinner} />}
      </View>
      <CautionText />
      <RadiusButtonNew
        color="PURPLE"
        text="변경하기"
        loading={inProgress}
        disabled={nicknameChecking || nicknameAvailable === false || nicknameInput.length < SHORTEST}
        onPress={tryChangeNickname}
        style={styles.button}
      />
    </ScrollView>
  )
}

/** What is wrong with the nickname, or that it is free. */
const CautionText = () => {
  const { nicknameInput, nicknameChecking, nicknameAvailable } = useNicknameChangeScreenState()
  const red = (text: string) => <TextInputSubText visible={nicknameInput !== ''} text={text} />
  if (!/^[ㄱ-ㅎㅏ-ㅣ가-힣a-zA-Z0-9]+$/.test(nicknameInput))
    return red('* 닉네임은 한글/영문/숫자로만 이루어져야 합니다.')
  if (nicknameChecking) return <TextInputSubText />
  if (nicknameInput.length < SHORTEST) return red('* 닉네임은 2자 이상이어야 합니다.')
  if (nicknameAvailable === null) return <TextInputSubText />
  if (nicknameAvailable) return <TextInputSubText visible color="BLUE" text="* 사용 가능한 닉네임입니다." />
  return red('* 이미 사용 중인 닉네임입니다.')
}

const { purple } = themeColors()
const styles = StyleSheet.create({
  content: { padding: moderateScale(20) },
  title: { marginBottom: moderateScale(24) },
  field: { minHeight: 48, paddingRight: 44 },
  spinner: { position: 'absolute', top: 0, right: 14, bottom: 0 },
  button: { marginTop: moderateScale(20) },
})
