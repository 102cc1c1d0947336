/*
 * Lays a screen out as a column that makes room for the keyboard: header, content, bottom button,
 * modal. The content scrolls, or with `fullScreen` it sits in a plain view, where the dismissing
 * area comes first and so lies behind it.
 */
import type { ReactNode, Ref } from 'react'
import {
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer'
import { KeyboardDismissingArea } from './KeyboardDismissingArea'

interface Props {
  ScreenHeader?: ReactNode
  ScreenContent?: ReactNode
  BottomButton?: ReactNode
  Modal?: ReactNode
  /** The content fills the screen and doesn't scroll. */
  fullScreen?: boolean
  scrollViewRef?: Ref<ScrollView>
  contentContainerStyle?: StyleProp<ViewStyle>
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps']
}

/**
 * With `fullScreen` no ScrollView is mounted, so `scrollViewRef` and `keyboardShouldPersistTaps`
 * have no effect. By default a button in the scrolled content gets its tap while the keyboard is
 * up.
 */
export const Screen = ({
  ScreenHeader,
  ScreenContent,
  BottomButton,
  Modal,
  fullScreen = false,
  scrollViewRef,
  contentContainerStyle,
  keyboardShouldPersistTaps = 'handled',
}: Props) => (
  <KeyboardAvoidingContainer style={styles.ground}>
    {ScreenHeader}
    {fullScreen ? (
      <View style={[styles.ground, contentContainerStyle]}>
        <KeyboardDismissingArea />
        {ScreenContent}
      </View>
    ) : (
      <ScrollView
        ref={scrollViewRef}
        style={styles.ground}
        contentContainerStyle={contentContainerStyle}
        keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      >
        {ScreenContent}
      </ScrollView>
    )}
    {BottomButton}
    {Modal}
  </KeyboardAvoidingContainer>
)

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: themeColors().grey.white },
})
