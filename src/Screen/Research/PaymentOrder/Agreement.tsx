/*
 * Draws one consent line, a tick box with its wording, as a single touch target. It holds no state
 * of its own: the caller passes the tick in and changes it when told of a tap.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native'
import { CheckBox } from '@/Component/Choice'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  text: string
  checked: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/**
 * The checkbox role sits on the whole row, so a tap on the wording counts as much as one on the
 * box.
 */
export const Agreement = ({ text, checked, onPress, style }: Props) => (
  <TouchableOpacity
    role="checkbox"
    aria-checked={checked}
    activeOpacity={0.8}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <CheckBox checked={checked} />
    <Text lineBreakStrategyIOS="hangul-word" style={styles.text}>
      {text}
    </Text>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(10),
    minHeight: moderateScale(48),
  },
  text: {
    flexShrink: 1,
    ...font.medium,
    fontSize: moderateScale(13),
    lineHeight: moderateScale(19),
    color: themeColors().grey.deep,
  },
})
