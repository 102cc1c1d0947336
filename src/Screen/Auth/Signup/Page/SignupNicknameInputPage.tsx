/*
 * Asks for a nickname, typed or drawn at random, and finishes the sign-up with it. The text and
 * the results of its checks live in the sign-up context; the page adds only the progress of the
 * sign-up and the handling of the focus. A drawn nickname is replaced as a whole: focusing the
 * field empties it, so that typing starts from nothing.
 */
import { useRef } from 'react'
import { Pressable, StyleSheet, type TextInput, View } from 'react-native'
import { PlusSymbol } from '@/Component/Symbol'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { keyboard } from '@/Device/keyboard'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { font } from '@/Resource/font'
import { AccountTextInput } from '../../AccountTextInput'
import { HelpBox } from '../../HelpBox'
import { useSignupContext } from '../SignupScreenProvider'
import { InputPage } from './InputPage'

export const SignupNicknameInputPage = () => {
  // Despite its name, useRandomNickname is no hook but a flag that the present nickname was drawn.
  // The field counts as active with it even when nicknameValid is false.
  const {
    nickname,
    nicknameUnique,
    nicknameVerifying,
    nicknameValid,
    useRandomNickname,
    updateInput,
    getRandomNickname,
    handleNicknameInputChange,
    onPressNicknameStepBottomButton,
  } = useSignupContext()
  const inputRef = useRef<TextInput>(null)
  // While this is set, the field and the draw button are locked, so the nickname cannot change
  // under a running sign-up.
  const [signingUp, runSignup] = useBusy()
  const [, runRandomNickname] = useBusy()
  // The warning needs a finished check with a clear no. While the check runs, or when
  // nicknameUnique is anything but false, nothing is said. The text element itself stays mounted,
  // so that screen readers announce the warning when it appears in it.
  const isTaken = nicknameValid && !nicknameVerifying && nicknameUnique === false

  // The field has to lose the focus before a nickname is drawn. If it kept it, a later tap would
  // raise no new focus event, and actionOnFocus could not clear the drawn name.
  const drawNickname = () => {
    keyboard.dismiss()
    inputRef.current?.blur()
    runRandomNickname(() => getRandomNickname({ makeLog: true }))
  }

  return (
    <InputPage
      button={{
        text: '저장하고 톨바네 시작하기',
        loadingText: '잠시만 기다려주세요',
        loading: signingUp,
        // Only this run is shown on the button; drawing a nickname has its own busy state, whose
        // flag is not used.
        onPress: () => runSignup(onPressNicknameStepBottomButton),
      }}
    >
      <AccountTextInput
        ref={inputRef}
        headerText="닉네임"
        active={nicknameValid || useRandomNickname}
        loading={nicknameVerifying}
        actionOnFocus={() => {
          // The flag is dropped together with the text. A typed nickname has the flag unset
          // already, so coming back to the field keeps it.
          if (useRandomNickname) updateInput({ nickname: '', useRandomNickname: false })
        }}
        props={{
          value: nickname,
          onChangeText: handleNicknameInputChange,
          autoComplete: 'off',
          textContentType: 'nickname',
          autoCapitalize: 'none',
          autoCorrect: false,
          editable: !signingUp,
          returnKeyType: 'done',
        }}
      />
      <View style={styles.row}>
        <H4 role="status" accessibilityLiveRegion="polite" style={styles.warning}>
          {isTaken && '이미 사용 중인 닉네임입니다'}
        </H4>
        <Pressable role="button" disabled={signingUp} onPress={drawNickname} style={styles.draw}>
          <View style={styles.circle}>
            <PlusSymbol size={10} color={grey.white} strokeWidth={4.5} strokeLinecap="square" />
          </View>
          <H4 style={styles.drawText}>임시 닉네임 받기</H4>
        </Pressable>
      </View>
      <HelpBox
        title="임시 닉네임이란?"
        text={
          '임의로 생성된 닉네임을 받아볼 수 있는 기능입니다.\n임시 닉네임을 받으셨을 경우, 마이페이지 - 설정 - 계정관리 - 닉네임 변경 \n페이지에서 한 번 수정하실 수 있습니다.'
        }
      />
    </InputPage>
  )
}

/**
 * Taken once at load and used by the styles as well as by the plus symbol above.
 */
const { grey, purple, red } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  warning: { flexShrink: 1, color: red.warning },
  draw: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(5),
    minHeight: moderateScale(44),
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: purple.main,
  },
  drawText: { ...font.semibold, color: purple.main, textDecorationLine: 'underline' },
})
