/*
 * Lays out an icon in a tinted square beside a bold title. The icon is passed as a finished
 * element and centred in a box of fixed size, so titles start at the same distance whatever the
 * picture's size.
 */
import type { ReactElement } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  Icon: ReactElement
  title: string
  /**
   * Applied after the row's own style, so a caller can add margins or override the layout.
   */
  style?: StyleProp<ViewStyle>
}

/** The picture and the words with which a part of the home tab begins. */
export const HomeLandingIconTitle = ({ Icon, title, style }: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.icon}>{Icon}</View>
    <Text role="heading" lineBreakStrategyIOS="hangul-word" style={styles.title}>
      {title}
    </Text>
  </View>
)

/**
 * `flexShrink` lets a long title wrap within the space beside the icon instead of running out of
 * the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    marginRight: 4,
    borderRadius: 6,
    backgroundColor: '#F7F6FF',
  },
  title: { ...font.bold, flexShrink: 1, fontSize: moderateScale(22), color: themeColors().grey.black },
})
