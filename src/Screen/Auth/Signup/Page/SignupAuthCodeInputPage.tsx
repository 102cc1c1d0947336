/*
 * Takes the mailed sign-up code in one box per digit and checks it as soon as the last box is
 * filled, without a button. Each edit goes through change, which spreads the text over the boxes
 * and then either moves the focus or starts the check. pressKey handles the keys that would change
 * no text. The button at the bottom only asks for a new code.
 */
import { useEffect, useRef, useState } from 'react'
import {
  type NativeSyntheticEvent,
  StyleSheet,
  type TextInput,
  type TextInputKeyPressEventData,
  View,
} from 'react-native'
import { BlackTextInput } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { useBusy } from '@/Helper/useBusy'
import { openKakaoChatURL } from '@/Navigation/outsidePages'
import { font } from '@/Resource/font'
import { HelpBox } from '../../HelpBox'
import { useSignupContext } from '../SignupScreenProvider'
import { CODE_LENGTH, fillCodeBoxes } from './codeBoxes'
import { InputPage } from './InputPage'

const TIME_BEFORE_FOCUS = 200

export const SignupAuthCodeInputPage = () => {
  const { verifyAuthCode, onPressAuthCodeStepBottomButton } = useSignupContext()
  const [digits, setDigits] = useState(() => Array.from({ length: CODE_LENGTH }, () => ''))
  // The fields by position, for moving the focus. An entry is null again once its field unmounts.
  const boxes = useRef<(TextInput | null)[]>([])
  const [refused, setRefused] = useState(false)
  // Verifying and resending are tracked apart. Only verifying locks the boxes and shows the button
  // as loading; the busy flag of a resend is not used.
  const [verifying, runVerification] = useBusy()
  const [, runResend] = useBusy()

  // The first box gets the focus 200 ms after the page appears. If the page has gone by then, the
  // entry is null and the timer does nothing.
  useEffect(() => {
    setTimeout(() => boxes.current[0]?.focus(), TIME_BEFORE_FOCUS)
  }, [])

  // Only an explicit false marks the code as wrong. Any other result leaves the boxes unmarked.
  const verify = async (code: string) => setRefused((await verifyAuthCode(code)) === false)

  // Nothing changes when fillCodeBoxes gives no result. Otherwise next tells where to go on: below
  // CODE_LENGTH it is the box to focus, and from there on the code is complete and gets checked.
  // An edit also takes away the mark of a refused code.
  const change = (box: number, text: string) => {
    const filled = fillCodeBoxes(digits, box, text)
    if (!filled) return
    setDigits(filled.digits)
    setRefused(false)
    // The code is joined from filled.digits because the digits state still holds the old values
    // until the next render.
    if (filled.next < CODE_LENGTH) boxes.current[filled.next]?.focus()
    else runVerification(() => verify(filled.digits.join('')))
  }

  // Backspace in an empty box steps back to the one before; in the first box the index is -1, so
  // there is nothing to focus. Typing the digit a box already holds, say 4 over 4, is passed to
  // change by hand so that the cursor still moves on.
  const pressKey = (box: number, event: NativeSyntheticEvent<TextInputKeyPressEventData>) => {
    const { key } = event.nativeEvent
    const digit = digits[box]
    // The cursor moves before the browser acts on the key: it would do so in the other box.
    if (key === 'Backspace' && !digit) {
      event.preventDefault()
      boxes.current[box - 1]?.focus()
    }
    // The same digit once more changes no text, so nobody else hears of it.
    if (key === digit) {
      event.preventDefault()
      change(box, digit)
    }
  }

  return (
    <InputPage
      button={{
        text: '인증번호 다시 받기',
        loading: verifying,
        // Wrapped in a function so that the press event is not passed on to runResend.
        onPress: () => runResend(onPressAuthCodeStepBottomButton),
      }}
    >
      <View style={styles.row}>
        {digits.map((digit, box) => (
          <BlackTextInput
            // biome-ignore lint/suspicious/noArrayIndexKey: the boxes never change places
            key={box}
            ref={field => {
              boxes.current[box] = field
            }}
            accessibilityLabel={`인증번호 ${box + 1}번째 자리`}
            value={digit}
            onChangeText={text => change(box, text)}
            onKeyPress={event => pressKey(box, event)}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            selectTextOnFocus
            editable={!verifying}
            style={[styles.box, verifying && styles.verifyingBox, refused && styles.refusedBox]}
          />
        ))}
      </View>
      <TextInputSubText visible={refused} text="인증번호를 다시 확인해 주세요." />
      <HelpBox
        title="인증번호가 오지 않나요?"
        text={
          "'스팸차단서비스'로 인증번호 수신이 어려울 수 있습니다. \n이메일 -> 스팸메일 목록에서 확인했을 때 없을 경우 \n톨바네 1:1 문의로 연락주세요!"
        }
        link={{ text: '1:1 문의하기', onPress: openKakaoChatURL }}
      />
    </InputPage>
  )
}

/**
 * Read once at load; the purple marks a running check and the red a refused code.
 */
const { grey, purple, red } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: moderateScale(8) },
  box: {
    flex: 1,
    minWidth: 0,
    height: moderateScale(54),
    paddingHorizontal: 0,
    borderWidth: 1,
    borderColor: '#555555',
    borderRadius: moderateScale(8),
    ...font.bold,
    fontSize: moderateScale(22),
    color: grey.black,
    textAlign: 'center',
  },
  verifyingBox: { borderColor: purple.main, color: purple.main },
  refusedBox: { borderColor: red.warning },
})
