import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { font } from '@/Resource/font'

/** One family of the kit, under its name. */
export const GallerySection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" aria-level={2} style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
)

interface StatesProps {
  /** The component, or the state that these samples show. */
  name: string
  /** Puts the samples side by side. */
  inRow?: boolean
  dark?: boolean
  children: ReactNode
}

export const Samples = ({ name, inRow = false, dark = false, children }: StatesProps) => (
  <View style={styles.samples}>
    <Text style={styles.name}>{name}</Text>
    <View style={[inRow ? styles.row : styles.column, dark && styles.dark]}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 20, padding: 16, borderRadius: 16, backgroundColor: '#FFFFFF' },
  title: { ...font.bold, fontSize: 18, color: '#14161F' },
  samples: { gap: 8 },
  name: { ...font.medium, fontSize: 12, color: '#646979' },
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  dark: { padding: 12, borderRadius: 12, backgroundColor: '#444444' },
})
