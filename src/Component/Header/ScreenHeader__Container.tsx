import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { growingHeight } from '@/Component/Theme/growingHeight'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

export const BAR_HEIGHT = moderateScale(45)
export const BAR_PADDING = moderateScale(10)

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The look of a screen's bar. It grows with a long title. */
export const HeaderBar = ({ children, style }: Props) => (
  <View style={[styles.bar, growingHeight(BAR_HEIGHT, style), style]}>{children}</View>
)

/** The bar on which most headers stand, above what scrolls below it. */
export const ScreenHeader__Container = ({ children, style }: Props) => (
  <HeaderBar style={[styles.raised, style]}>{children}</HeaderBar>
)

/** A title in the middle stays there because both sides get the same share. */
export const HeaderColumn = ({ flex, children, style }: Props & { flex: number }) => (
  <View style={[{ flex }, style]}>{children}</View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: BAR_PADDING,
    paddingHorizontal: moderateScale(15),
    backgroundColor: themeColors().grey.white,
  },
  raised: { zIndex: 100 },
})
