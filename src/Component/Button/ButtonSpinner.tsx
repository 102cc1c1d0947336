import { ActivityIndicator, type ColorValue } from 'react-native'
import { moderateScale } from '@/Helper/scale'

/** Turns beside a label, `gap` from it, without making the button higher. */
export const ButtonSpinner = ({ color, gap = 6 }: { color?: ColorValue; gap?: number }) => (
  <ActivityIndicator
    size="small"
    color={color}
    style={{ marginVertical: -10, marginLeft: moderateScale(gap) }}
  />
)
