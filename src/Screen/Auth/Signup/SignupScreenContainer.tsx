/*
 * Lays out the sign-up screen and ties the store to the screen's life: it starts the sign-up on
 * mount and hands the phone's back key to the store. The header, guide text, page and modal get no
 * props, since each can read the shared context.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { KeyboardAvoidingContainer } from '@/Component/Container/KeyboardAvoidingContainer'
import { themeColors } from '@/Component/Theme/theme'
import { useBackKey } from '@/Navigation/useBackKey'
import { SignupModal } from './Modal/SignupModal'
import { SignupPage } from './Page/SignupPage'
import { SignupGuideTextSection } from './Section/SignupGuideTextSection'
import { SignupScreenHeader } from './Section/SignupScreenHeader'
import { useSignupContext } from './SignupScreenProvider'

export const SignupScreenContainer = () => {
  const { handleSignupStart, handleBackbutton } = useSignupContext()
  // handleSignupStart keeps its identity for the life of the store, so re-renders don't log the
  // start or draw a nickname again.
  useEffect(handleSignupStart, [handleSignupStart])
  useBackKey(handleBackbutton)

  return (
    <KeyboardAvoidingContainer style={styles.screen}>
      <SignupScreenHeader />
      <SignupGuideTextSection />
      <SignupPage />
      <SignupModal />
    </KeyboardAvoidingContainer>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors().grey.white } })
