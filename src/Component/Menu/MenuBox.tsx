import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { ChevronRightIcon } from '@/Component/Icon'
import { H3, H4 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface BoxProps {
  title: string
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Rows that belong together, in a box with a small title. */
export const MenuBox = ({ title, children, style }: BoxProps) => (
  <View style={[styles.box, style]}>
    <H4 role="heading" style={styles.title}>
      {title}
    </H4>
    {children}
  </View>
)

interface RowProps {
  text: string
  onPress: () => void
  /** A row that can't be used stands in grey. */
  enabled?: boolean
  /** In place of the chevron: how things stand. */
  Right?: ReactNode
}

/** One thing that a menu leads to. */
export const FunctionRow = ({
  text,
  onPress,
  enabled = true,
  Right = <ChevronRightIcon width={20} height={20} />,
}: RowProps) => (
  <TouchableOpacity
    role="button"
    activeOpacity={1}
    disabled={!enabled}
    onPress={() => onPress()}
    style={styles.row}
  >
    <H3 style={[styles.text, !enabled && styles.disabled]}>{text}</H3>
    {Right}
  </TouchableOpacity>
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  box: {
    paddingTop: moderateScale(16),
    paddingBottom: moderateScale(6),
    paddingHorizontal: moderateScale(16),
    borderWidth: 1,
    borderColor: grey.disabled,
    borderRadius: 16,
  },
  title: { marginBottom: moderateScale(4), color: grey.mild },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48 },
  text: { flex: 1, ...font.medium, color: grey.deep },
  disabled: { color: grey.mild },
})
