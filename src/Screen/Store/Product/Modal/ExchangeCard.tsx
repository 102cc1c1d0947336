/*
 * Lays out the shared frame of the exchange dialogs: a heading, whatever the caller passes as
 * children, and a row with a cancel and a confirm button. It keeps no state of its own, so the
 * caller decides when an exchange runs and hands that back through inProgress.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonV2 } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

interface Props {
  title: string
  children: ReactNode
  confirmText: string
  /**
   * While true, cancelling is disabled and the confirm button gets its loading look. The container
   * receives the same flag as sending.
   */
  inProgress: boolean
  onCancel: () => void
  onConfirm: () => void
}

/** The last question before credits go. */
export const ExchangeCard = ({ title, children, confirmText, inProgress, onCancel, onConfirm }: Props) => (
  <ModalContentContainer sending={inProgress} style={styles.card}>
    <H1 role="heading" style={styles.title}>
      {title}
    </H1>
    {children}
    <View style={styles.buttons}>
      <RadiusButtonV2
        color="PURPLE"
        priority="SECONDARY"
        text="취소"
        disabled={inProgress}
        onPress={onCancel}
        style={styles.cancel}
      />
      <RadiusButtonV2
        color="PURPLE"
        priority="PRIMARY"
        text={confirmText}
        loading={inProgress}
        onPress={onConfirm}
        style={styles.confirm}
      />
    </View>
  </ModalContentContainer>
)

const styles = StyleSheet.create({
  card: { gap: moderateScale(14), width: '86%', paddingVertical: moderateScale(24) },
  title: { ...font.bold, textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: moderateScale(8) },
  cancel: { flex: 3 },
  confirm: { flex: 5 },
})
