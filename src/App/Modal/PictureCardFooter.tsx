/*
 * Draws the row under a picture: whatever the caller passes at the left, and at the right a button
 * that hides the app-wide modal through the store. The button itself is exported too, so that a
 * caller can put one of the same shape at the left end.
 */
import type { ReactNode } from 'react'
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { CloseSymbol } from '@/Component/Symbol'
import { H3 } from '@/Component/Theme/StyledText'
import { themeColors } from '@/Component/Theme/theme'
import { useAppStore } from '@/Store/appStore'

/** The row below a `PictureCard` that closes the modal; `children` stand at its left end. */
export const PictureCardFooter = ({ children }: { children?: ReactNode }) => (
  <View style={styles.row}>
    <View>{children}</View>
    <FooterButton text={'닫기 '} onPress={() => useAppStore.getState().setAppModalVisible(false)}>
      <CloseSymbol size={18} color={grey.white} />
    </FooterButton>
  </View>
)

interface ButtonProps {
  text: string
  onPress: () => void
  /**
   * Drawn after the text, as the close symbol is in the footer.
   */
  children?: ReactNode
}

export const FooterButton = ({ text, onPress, children }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={onPress} style={styles.button}>
    <H3 style={styles.text}>{text}</H3>
    {children}
  </TouchableOpacity>
)

/**
 * The components above may use these constants, since they read them only when they draw, after
 * the module has run.
 */
const { grey } = themeColors()
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
    // The page's own words lie behind it.
    backgroundColor: grey.deep,
  },
  text: { color: grey.white },
})
