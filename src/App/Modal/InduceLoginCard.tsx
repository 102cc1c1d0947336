/*
 * Common card for the invitations to log in: the caller supplies picture, texts and optional
 * callbacks, and the card does the closing and the navigation. Each callback runs before the card
 * closes.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RadiusButtonNew } from '@/Component/Button'
import { ModalContentContainer } from '@/Component/Modal'
import { H1, H2 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { appNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { useAppStore } from '@/Store/appStore'

interface Props {
  Picture: ReactNode
  title: string
  /**
   * In unscaled units, as moderateScale is applied inside the card. The line height stays at 28
   * whatever the size, which limits how large a title can sensibly be.
   */
  titleSize?: number
  content: string
  /**
   * Called by the "later" button alone; a close by other means doesn't pass through here.
   */
  onDismiss?: () => void
  onLogin?: () => void
}

/** Shows a visitor what members get, and leads to the login. */
export const InduceLoginCard = ({ Picture, title, titleSize = 20, content, onDismiss, onLogin }: Props) => {
  const close = () => useAppStore.getState().setAppModalVisible(false)
  return (
    <ModalContentContainer style={styles.card}>
      {Picture}
      <H1 role="heading" style={[styles.title, { fontSize: moderateScale(titleSize) }]}>
        {title}
      </H1>
      <H2 style={styles.content}>{content}</H2>
      <View style={styles.buttons}>
        <RadiusButtonNew
          color="PURPLE"
          priority="SECONDARY"
          text="다음에 하기"
          onPress={() => {
            // Runs synchronously and isn't awaited, so a callback that throws would keep the card
            // open.
            onDismiss?.()
            close()
          }}
          style={[styles.button, { flex: 3 }]}
        />
        <RadiusButtonNew
          color="PURPLE"
          priority="PRIMARY"
          text="로그인 하기"
          onPress={() => {
            onLogin?.()
            // The modal is hidden before navigating, so that it doesn't stay up over the login
            // screen.
            close()
            appNavigation.navigate('AuthLandingScreen', {})
          }}
          style={[styles.button, { flex: 5 }]}
        />
      </View>
    </ModalContentContainer>
  )
}

/**
 * The buttons' width is unset so that their flex values, 3 and 5, divide the row.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingBottom: moderateScale(20) },
  title: {
    marginTop: moderateScale(20),
    marginBottom: moderateScale(12),
    ...font.bold,
    lineHeight: moderateScale(28),
    color: '#333333',
    textAlign: 'center',
  },
  content: {
    marginBottom: moderateScale(24),
    lineHeight: moderateScale(20),
    color: '#555555',
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
  button: { width: undefined, minHeight: moderateScale(44), paddingVertical: 0 },
})
