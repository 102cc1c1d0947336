/*
 * Lays out a row with a heading or a replacement for it on the left and optional components on the
 * right. The caller's style goes both into the height calculation and, last, into the style list,
 * so its values win over the defaults.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { growingHeight } from '@/Component/Theme/growingHeight'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

const { grey } = themeColors()

interface Props {
  style?: StyleProp<ViewStyle>
  /**
   * Shown only while LeftComponents is null or undefined; the fallback uses ??, so even false
   * counts as given and hides the title.
   */
  title?: string
  /** Stands in the title's place. */
  LeftComponents?: ReactNode
  /**
   * Pushed to the right edge by space-between; a long title shrinks to leave room for it.
   */
  RightComponents?: ReactNode
}

/** The header of the tabs' first screens. */
export const LandingScreenHeader = ({ style, title, LeftComponents, RightComponents }: Props) => (
  <View style={[styles.bar, growingHeight(moderateScale(56), style), style]}>
    {LeftComponents ?? (
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    )}
    {RightComponents}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: moderateScale(20),
    backgroundColor: grey.white,
  },
  title: { flexShrink: 1, ...font.bold, fontSize: moderateScale(20), color: 'black' },
})
