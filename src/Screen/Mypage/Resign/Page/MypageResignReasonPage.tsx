/*
 * Collects what a deletion needs: the password, for accounts that have one, and the reason.
 * Everything typed or chosen goes straight into the resign store, and the bottom button starts the
 * check from there. A wrong password comes back as a flag in the same store and shows below the
 * field.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { BlackBorderTextInput, BlackLinedTextInput } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { H2, H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useDynamicUserConstant } from '@/Store/Constants/dynamicUserConstant'
import { hasPassword, OTHER_REASON, useMypageResignState, useMypageResignStore } from '../mypageResignStore'

export const MypageResignReasonPage = () => {
  // Goes by the account type noted when the screen opened, so the field doesn't appear or vanish
  // if the user store changes meanwhile.
  const asksForPassword = useMypageResignState(state => hasPassword(state.accountType))
  return (
    <View style={styles.page}>
      {asksForPassword && <Password />}
      <Reason />
    </View>
  )
}

/**
 * Subscribes to the password by itself, so typing doesn't redraw the list of reasons.
 */
const Password = () => {
  const passwordInput = useMypageResignState(state => state.passwordInput)
  // Set by authorizeBeforeResign and not while typing, so the message stands until the next check
  // has its result.
  const passwordIncorrect = useMypageResignState(state => state.passwordIncorrect)
  const { setPasswordInput } = useMypageResignStore().getState()
  return (
    <View>
      <H2 role="heading" style={styles.title}>
        비밀번호를 입력해주세요
      </H2>
      <BlackBorderTextInput
        type="PASSWORD"
        style={styles.field}
        props={{
          accessibilityLabel: '비밀번호',
          placeholder: '계정 비밀번호를 입력하세요',
          value: passwordInput,
          onChangeText: setPasswordInput,
          maxLength: 120,
        }}
      />
      <TextInputSubText text="*비밀번호가 일치하지 않습니다." visible={passwordIncorrect} />
    </View>
  )
}

const Reason = () => {
  // These come from a store of constants, with OTHER_REASON added as the last choice. The text is
  // key, label and stored value at once, so the reasons must differ from each other and from
  // OTHER_REASON.
  const reasons = useDynamicUserConstant(state => state.resignReasons)
  const chosen = useMypageResignState(state => state.resignReason)
  // Kept in the store when another reason is picked, so the text is there again on returning to
  // '기타'. It is sent only while '기타' is the choice.
  const other = useMypageResignState(state => state.resignEtcReasonInput)
  const { setResignReason, setResignEtcReasonInput } = useMypageResignStore().getState()
  return (
    <View role="radiogroup">
      <H2 role="heading" style={styles.title}>
        떠나시는 이유를 알려주세요
      </H2>
      {[...reasons, OTHER_REASON].map(reason => (
        <TouchableOpacity
          key={reason}
          role="radio"
          aria-checked={reason === chosen}
          activeOpacity={0.8}
          onPress={() => setResignReason(reason)}
          style={styles.row}
        >
          <View style={[styles.mark, reason === chosen && styles.chosen]} />
          <H3>{reason}</H3>
        </TouchableOpacity>
      ))}
      {chosen === OTHER_REASON && (
        <BlackLinedTextInput
          props={{
            accessibilityLabel: '기타 사유',
            placeholder: '기타 사유를 입력해주세요.',
            value: other,
            onChangeText: setResignEtcReasonInput,
          }}
        />
      )}
    </View>
  )
}

const { grey, red } = themeColors()
/**
 * The chosen style overrides the border and fill of mark because it comes later in the style
 * array.
 */
const styles = StyleSheet.create({
  page: { gap: moderateScale(20) },
  title: { marginBottom: moderateScale(10), ...font.bold },
  field: { minHeight: 48 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46 },
  mark: {
    width: 18,
    height: 18,
    borderWidth: 1,
    borderColor: grey.unfocused,
    borderRadius: 4,
    backgroundColor: grey.white,
  },
  chosen: { borderColor: red.warning, backgroundColor: red.warning },
})
