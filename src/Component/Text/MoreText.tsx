/*
 * Shows the word MORE, in mild grey unless a named colour is given.
 */
import type { TextProps } from 'react-native'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'

const { blue, purple, grey } = themeColors()
const colors = { BLUE: blue.text, PURPLE: purple.text }

interface Props {
  color?: keyof typeof colors
  onPress?: () => void
  props?: TextProps
}

/**
 * `props` is spread last, so a `style` or `onPress` in it replaces the one above instead of
 * joining it.
 */
export const MoreText = ({ color, onPress, props }: Props) => (
  <H3
    accessibilityRole="button"
    onPress={() => onPress?.()}
    style={{ color: color ? colors[color] : grey.mild }}
    {...props}
  >
    MORE
  </H3>
)
