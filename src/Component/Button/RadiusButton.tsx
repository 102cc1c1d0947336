/*
 * Draws a button whose colours are looked up by `type` in a table of ready-made looks. Two
 * builders make the looks: one sets colours alone, the other also brings a border, tighter padding
 * and smaller text. Styles are stacked from the shared box over the wide or narrow padding and the
 * look to the caller's `style`, and the later one wins. While loading, `onPress` isn't called and
 * a spinner in the label's colour follows the text.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors, themeSizes } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'
import { ButtonArea } from './ButtonArea'
import { ButtonSpinner } from './ButtonSpinner'

interface Look {
  container: ViewStyle
  label: TextStyle
}

const { grey, blue, purple } = themeColors()

/**
 * Sets no padding, so `styleType` decides how high such a button is.
 */
const filled = (backgroundColor: string, color: string): Look => ({
  container: { backgroundColor },
  label: { color },
})

/**
 * The look is applied after the wide or narrow style, so its vertical padding of 4 beats their 16
 * or 12, and `styleType` makes no difference here. Without `backgroundColor` only the border is
 * coloured.
 */
const small = (borderColor: string, color: string, backgroundColor?: string): Look => ({
  container: {
    borderWidth: 1.5,
    borderColor,
    backgroundColor,
    paddingVertical: moderateScale(4),
    paddingHorizontal: moderateScale(8),
  },
  label: { color, fontSize: themeSizes.body },
})

const BlueButton = filled(blue.mild, blue.main)
const BlueConfirmButton = filled(blue.main, grey.white)
const BlueCancelButton = filled('#eeeeee', blue.main)
/**
 * Border and fill get the same colour, so the border doesn't show, yet the button stays as large
 * as a hollow one.
 */
const BlueSmallFillButton = small(blue.text, grey.white, blue.text)
const BlueSmallHollowButton = small(blue.main, grey.mild)
const PurpleButton = filled(purple.mild, purple.main)
const PurpleConfirmButton = filled(purple.main, grey.white)
const PurpleCancelButton = filled('#eeeeee', purple.text)
const PurpleInactiveButton = filled(purple.inactive, purple.deep)
const PurpleSmallFillButton = small(purple.text, grey.white, purple.text)
const PurpleSmallHollowButton = small(purple.main, grey.mild)
const BlackButton = filled('#444444', grey.white)
const GreyButton = filled(grey.mild, grey.white)

/**
 * `FilterChips` puts its type together from a colour and `_SMALL_FILL` or `_SMALL_HOLLOW`, so blue
 * and purple both need both entries under exactly these names.
 */
const looks = {
  BLUE: BlueButton,
  BLUE_CONFIRM: BlueConfirmButton,
  BLUE_CANCEL: BlueCancelButton,
  BLUE_SMALL_FILL: BlueSmallFillButton,
  BLUE_SMALL_HOLLOW: BlueSmallHollowButton,
  PURPLE: PurpleButton,
  PURPLE_CONFIRM: PurpleConfirmButton,
  PURPLE_CANCEL: PurpleCancelButton,
  PURPLE_INACTIVE: PurpleInactiveButton,
  PURPLE_SMALL_FILL: PurpleSmallFillButton,
  PURPLE_SMALL_HOLLOW: PurpleSmallHollowButton,
  BLACK: BlackButton,
  GREY: GreyButton,
}

export type RadiusButtonType = keyof typeof looks

interface Props {
  text: string
  type?: RadiusButtonType
  styleType?: 'WIDE' | 'NARROW'
  onPress?: () => void
  loading?: boolean
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Counts only together with `onPress`; without a handler the opacity is 1, so the button doesn't
   * fade under a finger.
   */
  activeOpacity?: number
  /**
   * Spread after the button's own settings: an `onPress` in here replaces the one that waits for
   * loading to end, and a `style` replaces the whole stack.
   */
  viewProps?: TouchableOpacityProps
}

/** The oldest button, in the theme's colours. It keeps its look while it loads. */
export const RadiusButton = ({
  text,
  type = 'BLUE',
  styleType = 'WIDE',
  onPress,
  loading = false,
  style,
  textStyle,
  activeOpacity = 0.8,
  viewProps,
}: Props) => {
  const look = looks[type] ?? BlueButton
  return (
    <ButtonArea
      loading={loading}
      onPress={() => !loading && onPress?.()}
      activeOpacity={onPress ? activeOpacity : 1}
      style={[styles.box, styleType === 'NARROW' ? styles.narrow : styles.wide, look.container, style]}
      {...viewProps}
    >
      <H3 style={[styles.label, look.label, textStyle]}>{text}</H3>
      {loading && <ButtonSpinner color={look.label.color} gap={8} />}
    </ButtonArea>
  )
}

const styles = StyleSheet.create({
  box: { padding: moderateScale(8), borderRadius: 6 },
  wide: { paddingVertical: moderateScale(16) },
  narrow: { paddingVertical: moderateScale(12) },
  label: { flexShrink: 1, ...font.medium, textAlign: 'center' },
})
