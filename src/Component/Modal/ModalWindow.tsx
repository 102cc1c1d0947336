import { use } from 'react'
import { Modal, type ModalProps, StyleSheet, View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { KeyboardAvoidingContainer } from '@/Component/Container/KeyboardAvoidingContainer'
import { ToastHost } from '@/Component/Toast/ToastHost'
import { useIsOnTop } from '@/Navigation/useIsOnTop'
import { useWindowTurn } from './useWindowTurn'

interface Props extends ModalProps {
  /** What a screen reader calls it. */
  name?: string
}

/**
 * The platform's window above the app, the same for every modal. Toasts show above what it holds. A screen's modal waits
 * while another screen lies on it.
 */
export const ModalWindow = ({ name, children, visible = true, onShow, onDismiss, ...props }: Props) => {
  const safeArea = use(SafeAreaInsetsContext)
  const isOnTop = useIsOnTop()
  const turn = useWindowTurn(visible && isOnTop)
  return (
    <Modal
      aria-label={name}
      transparent
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      {...props}
      visible={turn.isShown}
      onShow={event => {
        turn.onShow()
        onShow?.(event)
      }}
      onDismiss={() => {
        turn.onDismiss()
        onDismiss?.()
      }}
    >
      <KeyboardAvoidingContainer fillsScreen style={styles.window}>
        {children}
      </KeyboardAvoidingContainer>
      {turn.isShown && (
        <View style={[styles.toasts, safeArea]}>
          <ToastHost />
        </View>
      )}
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  toasts: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
