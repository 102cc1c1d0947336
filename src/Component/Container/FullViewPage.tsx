/*
 * Layers a page from three optional nodes: the background is drawn first and lies beneath, the
 * content takes part in the layout, and the bottom part comes last, pinned to the lower edge.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

const { grey } = themeColors()

interface Props {
  style?: StyleProp<ViewStyle>
  Background?: ReactNode
  PageContent?: ReactNode
  BottomPart?: ReactNode
}

/** A page that doesn't scroll. The bottom part lies over the content, which leaves room for it. */
export const FullViewPage = ({ style, Background, PageContent, BottomPart }: Props) => (
  <View style={[styles.page, style]}>
    {Background && <View style={styles.background}>{Background}</View>}
    {PageContent}
    {BottomPart && <View style={styles.bottomPart}>{BottomPart}</View>}
  </View>
)

/**
 * Only the content takes up space: the other two are positioned absolutely.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: grey.white },
  background: { position: 'absolute', top: 0, width: '100%', height: '100%' },
  bottomPart: { position: 'absolute', bottom: 0, width: '100%' },
})
