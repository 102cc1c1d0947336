/*
 * Draws a white check mark on a purple disc.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { CheckSymbol } from '@/Component/Symbol'
import { themeColors } from '@/Component/Theme/theme'

/**
 * VoteOption adds this to the right padding of a choice, so its text keeps clear of the mark.
 */
export const MARK_SIZE = 20

/** Marks a chosen option. */
export const SelectedIcon = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.disc, style]}>
    <CheckSymbol size={12} color={themeColors().grey.white} />
  </View>
)

/**
 * A radius of the full size is more than the half a circle needs.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MARK_SIZE,
    height: MARK_SIZE,
    borderRadius: MARK_SIZE,
    backgroundColor: themeColors().purple.text,
  },
})
