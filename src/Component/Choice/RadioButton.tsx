/*
 * Draws a pressable row of a ring and a text, and tells screen readers whether it is checked.
 * `selected` fills the ring and switches the styles, while `squareShaped` changes both the corners
 * and the role, from radio button to check box.
 */
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props {
  selected: boolean
  /** For questions that allow several answers. */
  squareShaped?: boolean
  text: string
  onPress?: () => void
  /**
   * Taken as it is, without `moderateScale`. A `marginBottom` in `style` wins over it, and over
   * the 0 of `skipBottomMargin`.
   */
  bottomMargin?: number
  skipBottomMargin?: boolean
  /**
   * Without the ring, only `selectedStyle` and `selectedTextStyle` can show the eye which row is
   * selected.
   */
  showDot?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * Laid over `style`, which still holds for a selected row.
   */
  selectedStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  /**
   * Takes the place of `textStyle` rather than adding to it: a selected row given only `textStyle`
   * falls back to the built-in text colour.
   */
  selectedTextStyle?: StyleProp<TextStyle>
  dotContainerStyle?: StyleProp<ViewStyle>
  /**
   * Also a replacement, for `dotContainerStyle`. It comes last, so it can override the blue border
   * of a selected ring.
   */
  selectedDotContainerStyle?: StyleProp<ViewStyle>
  dotFillerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

/** One option with its dot. Whoever draws it keeps what is selected. */
export const RadioButton = ({
  selected,
  squareShaped = false,
  text,
  onPress,
  bottomMargin = 16,
  skipBottomMargin = false,
  showDot = true,
  style,
  selectedStyle,
  textStyle,
  selectedTextStyle,
  dotContainerStyle,
  selectedDotContainerStyle,
  dotFillerStyle,
  contentContainerStyle,
}: Props) => (
  <TouchableOpacity
    role={squareShaped ? 'checkbox' : 'radio'}
    aria-checked={selected}
    activeOpacity={0.8}
    onPress={() => onPress?.()}
    style={[
      styles.row,
      { marginBottom: skipBottomMargin ? 0 : bottomMargin },
      style,
      selected && selectedStyle,
    ]}
  >
    {showDot && (
      <View
        style={[
          styles.ring,
          squareShaped && styles.squareRing,
          selected && styles.selectedRing,
          selected ? selectedDotContainerStyle : dotContainerStyle,
        ]}
      >
        {selected && <View style={[styles.dot, squareShaped && styles.squareDot, dotFillerStyle]} />}
      </View>
    )}
    <View style={[styles.content, contentContainerStyle]}>
      <H4 style={[styles.text, selected ? selectedTextStyle : textStyle]}>{text}</H4>
    </View>
  </TouchableOpacity>
)

/**
 * Standing below the component is fine, since it reads the styles only when it is drawn, after the
 * whole module has run.
 */
const { grey, blue } = themeColors()
/**
 * The row aligns to the top so that the ring stays by the first line of a long text. Before
 * scaling, a top margin of 2 and a ring of 16 leave 2 of the line height of 20, which centres the
 * ring on that line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(16),
    height: moderateScale(16),
    marginTop: moderateScale(2),
    marginRight: moderateScale(8),
    borderWidth: 1,
    borderColor: grey.mild,
    borderRadius: 100,
    overflow: 'hidden',
  },
  selectedRing: { borderColor: blue.main },
  squareRing: { borderRadius: 4 },
  dot: {
    width: moderateScale(10),
    height: moderateScale(10),
    borderRadius: 100,
    backgroundColor: blue.main,
  },
  squareDot: { borderRadius: 2 },
  content: { flexShrink: 1 },
  text: { lineHeight: moderateScale(20), color: grey.icon },
})
