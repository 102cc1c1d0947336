/*
 * Spreads its children between the two ends of a padded row and leaves a margin below.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { moderateScale } from '@/Helper/scale'

interface Props {
  children?: ReactNode
  /**
   * Applied last, so it can override the row's spacing, for instance to drop the bottom margin.
   */
  style?: StyleProp<ViewStyle>
}

/** The row at the top of a section. */
export const SectionHeader__Container = ({ children, style }: Props) => (
  <View style={[styles.row, style]}>{children}</View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: moderateScale(20),
    paddingHorizontal: moderateScale(20),
  },
})
