import { type ReactNode, use } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { themeColors } from '@/Component/Theme/theme'
import { TapGuard } from './Overlay'

const { grey } = themeColors()

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The white panel at the screen's lower edge. Its content ends above the phone's own bar. */
export const Sheet = ({ children, style }: Props) => {
  const safeArea = use(SafeAreaInsetsContext)
  return (
    <TapGuard style={[styles.sheet, style]}>
      {children}
      <View style={{ height: safeArea?.bottom }} />
    </TapGuard>
  )
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: grey.white },
})
