/*
 * Takes the code with which a member registers, and keeps it in the registration store. Sending it
 * is left to the button of the screen, which reads the same `input.code` and stays disabled until
 * the code is long enough.
 */
import { StyleSheet, View } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { H1, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { usePartnerRegistrationState, usePartnerRegistrationStore } from './partnerRegistrationStore'

/**
 * Has to stay at or above `SHORTEST_ASSOCIATION_CODE`, or the button could never be enabled. With
 * 10 there, codes of 10 to 12 characters can be sent.
 */
const LONGEST_CODE = 12

export const PartnerRegistrationCodePage = () => {
  const code = usePartnerRegistrationState(state => state.input.code)
  const { setInput } = usePartnerRegistrationStore().getState()
  return (
    <View style={styles.page}>
      <H1 role="heading" style={styles.title}>
        제휴사 코드를 입력하세요
      </H1>
      <BorderedTextInput
        style={styles.field}
        props={{
          accessibilityLabel: '제휴사 코드',
          placeholder: 'Ex. ABCDEFGHIJ',
          autoCapitalize: 'none',
          autoCorrect: false,
          maxLength: LONGEST_CODE,
          value: code,
          // `setInput` merges this into the input, so `roll` keeps its value.
          onChangeText: text => setInput({ code: text }),
        }}
      />
      <H4 style={styles.note}>* 대학생 파트너 등록은 임원진을 통해 요청해주세요.</H4>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: moderateScale(12), paddingHorizontal: 24 },
  title: { marginBottom: moderateScale(8), ...font.bold, fontSize: moderateScale(20) },
  field: { minHeight: 52 },
  note: { color: themeColors().grey.mild },
})
