/*
 * Shows a slogan, the logo and the owl for one second and then calls onEnd once, so that the
 * parent can go on.
 */
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { SectionContainer } from '@/Component/Container/SectionContainer'
import { H1 } from '@/Component/Theme/StyledText'
import { moderateScale } from '@/Helper/scale'
import { GreetingOwl } from '@/Resource/GreetingOwl'
import { Logo } from '@/Resource/Logo'

const INTRO_TIME = 1_000

/** The intro before the question. Nothing moves. */
export const WelcomeAnimation = ({ onEnd }: { onEnd: () => void }) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the intro shows once
  useEffect(() => {
    // Set only at mounting: a new onEnd passed later neither restarts the second nor gets called.
    const end = setTimeout(onEnd, INTRO_TIME)
    // If the intro goes away early, onEnd is not called any more.
    return () => clearTimeout(end)
  }, [])

  return (
    <SectionContainer alignCenter style={styles.section}>
      <H1 style={styles.text}>내가 만든 데이터로 보상받는 플랫폼</H1>
      <Logo style={styles.logo} />
      <GreetingOwl style={styles.owl} />
    </SectionContainer>
  )
}

const styles = StyleSheet.create({
  section: { gap: moderateScale(24), paddingBottom: moderateScale(56) },
  text: { fontSize: moderateScale(20), color: '#848899', textAlign: 'center' },
  logo: { width: '80%' },
  owl: { width: '60%' },
})
