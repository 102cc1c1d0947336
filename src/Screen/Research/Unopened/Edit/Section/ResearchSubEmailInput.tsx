/*
 * Draws the contact email field and falls back to the user's own address when it is left blank.
 * The parent owns the value and is told about focus, so it can tell an empty field being typed in
 * from one that was left empty.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { moderateScale } from '@/Helper/scale'
import { ResearchInputHeader } from '@/Segment/ResearchForm'
import { lockedLook } from '@/Segment/ResearchForm/lockedLook'
import { useUserStore } from '@/Store/Member/userStore'

interface Props {
  editable: boolean
  /**
   * May be '' while the author is typing.
   */
  subEmail: string
  setSubEmail: (email: string) => void
  /** Hears whether the field has the focus. */
  setIsActive: (active: boolean) => void
  style?: StyleProp<ViewStyle>
}

const label = '담당자 이메일'

/** Whom the platform writes to about the project: the author, unless another address is given. */
export const ResearchSubEmailInput = ({ editable, subEmail, setSubEmail, setIsActive, style }: Props) => {
  // Waits for the blur, so the field can be cleared and retyped without the address jumping back.
  // Three spaces count as blank and are replaced; any other text is kept as typed, outer spaces
  // included.
  const leave = () => {
    setIsActive(false)
    if (subEmail.trim() === '') setSubEmail(useUserStore.getState().user.email ?? '')
  }
  return (
    <View style={style}>
      <ResearchInputHeader text={label} required />
      <BorderedTextInput
        active={subEmail !== ''}
        style={[styles.field, !editable && lockedLook]}
        props={{
          accessibilityLabel: label,
          placeholder: '담당자 이메일을 넣어주세요!',
          keyboardType: 'email-address',
          autoCapitalize: 'none',
          maxLength: 60,
          editable,
          value: subEmail,
          onChangeText: setSubEmail,
          onFocus: () => setIsActive(true),
          onBlur: leave,
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({ field: { marginTop: moderateScale(10) } })
