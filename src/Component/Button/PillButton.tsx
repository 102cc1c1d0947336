/*
 * Draws a rounded, centred label that can be pressed, in one of two looks picked by `type`. The
 * shared pill style comes first, then the look, then the caller's `style`, so a later one wins
 * over an earlier one. `props` is spread last on the touch area, so a `style` inside it replaces
 * that whole stack.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors, themeSizes } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Look {
  container: ViewStyle
  label: TextStyle
}

const { blue, purple } = themeColors()

const FollowPillButton: Look = {
  container: { backgroundColor: blue.main },
  label: { color: 'white' },
}
/**
 * Its padding of 16 on all sides takes the place of the pill's own 6 and 24.
 */
const AddOptionPillButton: Look = {
  container: {
    paddingVertical: moderateScale(16),
    paddingHorizontal: moderateScale(16),
    backgroundColor: purple.mild,
  },
  label: { color: purple.text, fontSize: themeSizes.header3, ...font.bold },
}

const looks = { FOLLOW: FollowPillButton, ADD_VOTE_OPTION: AddOptionPillButton }

interface Props {
  text: string
  type?: keyof typeof looks
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /** Settings of the touch area; the press handler is one of them. */
  props?: TouchableOpacityProps
}

export const PillButton = ({ text, type = 'FOLLOW', style, textStyle, props }: Props) => {
  // The default above covers only undefined; a null `type` finds no entry here and gets the follow
  // look.
  const look = looks[type] ?? FollowPillButton
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.pill, look.container, style]} {...props}>
      <H4 style={[styles.label, look.label, textStyle]}>{text}</H4>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(24),
    borderRadius: 100,
  },
  label: { textAlign: 'center' },
})
