/*
 * Plays the welcome animation first, then swaps it for the service values when the animation calls
 * onEnd. The swap runs one way: nothing here sets isIntro back to true.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FullViewPage } from '@/Component/Container/FullViewPage'
import { moderateScale } from '@/Helper/scale'
import { setStringKeyStorage } from '@/Helper/storage'
import { ServiceValues } from './ServiceValues'
import { WelcomeAnimation } from './WelcomeAnimation'

export const WelcomeScreen = () => {
  const [isIntro, setIsIntro] = useState(true)

  useEffect(() => {
    // Stored on mount, not at onEnd, so leaving halfway through the animation still counts as
    // seen.
    setStringKeyStorage('saw-welcome-screen', 'true')
  }, [])

  return (
    <FullViewPage
      style={styles.page}
      PageContent={isIntro ? <WelcomeAnimation onEnd={() => setIsIntro(false)} /> : <ServiceValues />}
    />
  )
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', paddingBottom: moderateScale(32) },
})
