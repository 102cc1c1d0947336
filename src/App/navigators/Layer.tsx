import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

/** A screen of the browser's navigators. While another one shows it keeps what it holds, unseen. */
export const Layer = ({ shown, children }: { shown: boolean; children: ReactNode }) => (
  <View style={[styles.layer, !shown && styles.unseen]}>{children}</View>
)

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: themeColors().grey.white },
  unseen: { display: 'none' },
})
