import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Without side padding, over the whole free height. */
  fullPage?: boolean
  alignCenter?: boolean
}

/** The padded block from which screens are put together. */
export const SectionContainer = ({ children, style, fullPage = false, alignCenter = false }: Props) => (
  <View style={[fullPage ? styles.fullPage : styles.section, alignCenter && styles.centred, style]}>
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16 },
  fullPage: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
})
