/*
 * Leads through a password reset in stages, all on one screen. The sections share a store, and two
 * of its flags decide what is shown: the email first, the code field below it once a code has been
 * sent, and the new password in place of both once the code is verified.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { usePasswordResetScreenStore } from './passwordResetScreenStore'
import { AuthPasswordResetScreenHeader } from './Section/AuthPasswordResetScreenHeader'
import { PasswordResetAuthCodeSection } from './Section/PasswordResetAuthCodeSection'
import { PasswordResetConfirmSection } from './Section/PasswordResetConfirmSection'
import { PasswordResetEmailSection } from './Section/PasswordResetEmailSection'
import { PasswordResetTitleSection } from './Section/PasswordResetTitleSection'

export const AuthPasswordResetScreen = () => {
  const transmitted = usePasswordResetScreenStore(state => state.authCodeTransmitted)
  const verified = usePasswordResetScreenStore(state => state.authCodeVerified)

  // The arrow only hands clearStates over as the cleanup. Nothing is cleared on opening; on
  // leaving, the flags are reset, so the next visit starts at the email again.
  useEffect(() => usePasswordResetScreenStore.getState().clearStates, [])

  return (
    <Screen
      ScreenHeader={<AuthPasswordResetScreenHeader />}
      ScreenContent={
        <>
          <PasswordResetTitleSection />
          {verified ? (
            <PasswordResetConfirmSection />
          ) : (
            <>
              <PasswordResetEmailSection />
              {transmitted && <PasswordResetAuthCodeSection />}
            </>
          )}
        </>
      }
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  content: { gap: moderateScale(24), paddingTop: moderateScale(12), paddingBottom: moderateScale(32) },
})
