import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CheckSymbolOld } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

const fills = { BLUE: '#599BDF', PURPLE: themeColors().purple.main }

interface Props {
  checked: boolean
  color?: keyof typeof fills
  /** The fill of a checked box, in place of `color`. */
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
}

const { grey } = themeColors()
/** So pale that nobody takes the box for a checked one. */
const UNCHECKED_MARK = '#DDE0E8'

/** A mark alone: the row around it takes the press and is the check box for screen readers. */
export const CheckBox = ({ checked, color = 'BLUE', backgroundColor, style }: Props) => (
  <View
    style={[
      styles.box,
      checked ? { backgroundColor: backgroundColor || fills[color] } : styles.unchecked,
      style,
    ]}
  >
    <CheckSymbolOld color={checked ? grey.white : UNCHECKED_MARK} />
  </View>
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(16),
    height: moderateScale(16),
    borderRadius: 3,
  },
  unchecked: {
    borderWidth: 1.2,
    borderStyle: 'solid',
    borderColor: grey.unselected,
    backgroundColor: grey.white,
  },
})
