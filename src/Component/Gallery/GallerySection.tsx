/*
 * Gives the gallery sections their shared frame: a white card with a level-two heading, holding
 * blocks that each put a small caption over their samples. Sections nest `Samples` inside
 * `GallerySection`. Neither keeps state, so the result depends on the props alone.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { font } from '@/Resource/font'

const { grey } = themeColors()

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
  /**
   * Puts the samples on a dark, padded ground, for light drawings that would be lost on the white
   * card.
   */
  dark?: boolean
  children: ReactNode
}

/**
 * When `dark` is off the style array holds `false`, which React Native skips. The dark style sets
 * no direction or gap, so it combines with either layout.
 */
export const Samples = ({ name, inRow = false, dark = false, children }: StatesProps) => (
  <View style={styles.samples}>
    <Text style={styles.name}>{name}</Text>
    <View style={[inRow ? styles.row : styles.column, dark && styles.dark]}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 20, padding: 16, borderRadius: 16, backgroundColor: grey.white },
  title: { ...font.bold, fontSize: 18, color: grey.black },
  samples: { gap: 8 },
  name: { ...font.medium, fontSize: 12, color: grey.mild },
  column: { gap: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  dark: { padding: 12, borderRadius: 12, backgroundColor: '#444444' },
})
