/*
 * Draws one `RadioButton` for each option and reports a press by the option's index. The caller
 * keeps the selection and passes it back in as indexes.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { RadioButton } from './RadioButton'

interface Props {
  /** Distinct texts. */
  options: string[]
  /**
   * An empty list marks no row, and an index outside `options` is ignored.
   */
  selectedOptionIndexes: number[]
  onPress: (index: number) => void
  style?: StyleProp<ViewStyle>
  buttonStyle?: StyleProp<ViewStyle>
  /** For every row but the last. */
  frontButtonStyle?: StyleProp<ViewStyle>
  selectedStyle?: StyleProp<ViewStyle>
  /** For the rows that aren't selected. */
  textStyle?: StyleProp<TextStyle>
  /** Whether the rows have dots. */
  withIcon?: boolean
}

/**
 * Leaving out `withIcon` still draws the dots, because undefined lets `showDot` take its default
 * of true.
 */
export const RadioButtonGroup = ({
  options,
  selectedOptionIndexes,
  onPress,
  style,
  buttonStyle,
  frontButtonStyle,
  selectedStyle,
  textStyle,
  withIcon,
}: Props) => (
  <View role="radiogroup" style={style}>
    {options.map((option, index) => {
      // Of three options, index 2 is the last: it gets no bottom margin, so the group adds no gap
      // below itself.
      const isLast = index === options.length - 1
      return (
        <RadioButton
          key={option}
          text={option}
          selected={selectedOptionIndexes.includes(index)}
          onPress={() => onPress(index)}
          skipBottomMargin={isLast}
          showDot={withIcon}
          style={[buttonStyle, !isLast && frontButtonStyle]}
          selectedStyle={selectedStyle}
          textStyle={textStyle}
        />
      )
    })}
  </View>
)
