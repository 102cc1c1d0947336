/*
 * Draws one line of a menu: an optional icon, then the text, on a grey ground when selected. It
 * takes no presses itself; ThreeDotMenu wraps it in a touchable and passes on each option's fields
 * except onSelect.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { BodyText } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props {
  text: string
  Icon?: ReactNode
  selected?: boolean
  style?: StyleProp<ViewStyle>
}

export const MenuOptionRow = ({ text, Icon, selected = false, style }: Props) => (
  <View style={[styles.row, selected && styles.selected, style]}>
    {Icon && <View style={styles.icon}>{Icon}</View>}
    <BodyText style={styles.text}>{text}</BodyText>
  </View>
)

/**
 * The icon's column has a fixed width, so in rows with icons the texts start at the same place
 * however wide the icon is.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    borderRadius: 6,
  },
  selected: { backgroundColor: '#e7e7e7' },
  icon: { alignItems: 'center', width: moderateScale(16), marginRight: moderateScale(12) },
  text: { flexShrink: 1, color: themeColors().grey.icon },
})
