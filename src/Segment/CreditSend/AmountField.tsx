import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BorderedTextInput } from '@/Component/Input'
import { TextInputSubText } from '@/Component/Text'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { useUserStore } from '@/Store/Member/userStore'

interface Props {
  value: string
  onChange: (text: string) => void
  /** Stands inside the field, behind the number. */
  Unit: ReactNode
  /** What follows the balance in the line beneath. */
  unitText: string
  hintColor: 'PURPLE' | 'BLUE'
  /** Keeps its border's colour without the focus. */
  active?: boolean
  /** The amount is on its way. */
  sending: boolean
}

/** How much credit goes, and beneath it how much there is. */
export const AmountField = ({ value, onChange, Unit, unitText, hintColor, active, sending }: Props) => {
  const credit = useUserStore(state => state.user.credit ?? 0)
  const isTooMuch = Number(value) > credit
  return (
    <View>
      <View>
        <BorderedTextInput
          active={active}
          activeBorderColor={themeColors().purple.text}
          style={styles.field}
          props={{
            accessibilityLabel: '보낼 크레딧',
            keyboardType: 'number-pad',
            maxLength: 3,
            editable: !sending,
            value,
            onChangeText: onChange,
          }}
        />
        <View style={styles.unit}>{Unit}</View>
      </View>
      <TextInputSubText
        visible
        color={isTooMuch ? 'RED' : hintColor}
        text={
          isTooMuch ? '* 보유 크레딧이 부족해요!' : `* 보유 크레딧: ${credit} ${unitText} (한 번에 999까지)`
        }
        style={styles.hint}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: {
    minHeight: 52,
    paddingRight: moderateScale(44),
    ...font.semibold,
    fontSize: moderateScale(16),
  },
  unit: {
    position: 'absolute',
    top: 0,
    right: moderateScale(14),
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  hint: { marginTop: moderateScale(8), fontSize: moderateScale(12) },
})
