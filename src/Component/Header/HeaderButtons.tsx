import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'
import { CaretLeftIcon } from './CaretLeftIcon'
import { BAR_HEIGHT, BAR_PADDING } from './ScreenHeader__Container'

interface Props {
  onPress?: () => void
  /** What a screen reader says. */
  label?: string
  /** Whether it gets paler under a finger. */
  fades?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A touch area as high as the bar. */
export const HeaderButton = ({ onPress, label, fades = false, style, children }: Props) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    activeOpacity={fades ? undefined : 1}
    onPress={() => onPress?.()}
    style={[styles.area, style]}
  >
    {children}
  </TouchableOpacity>
)

export const ScreenHeaderBackButton = ({ onPress }: { onPress?: () => void }) => (
  <HeaderButton label="이전 화면" onPress={onPress}>
    <CaretLeftIcon />
  </HeaderButton>
)

const styles = StyleSheet.create({
  area: {
    justifyContent: 'center',
    width: moderateScale(45),
    height: BAR_HEIGHT,
    // Reaches over the bar's own padding.
    marginVertical: -BAR_PADDING,
  },
})
