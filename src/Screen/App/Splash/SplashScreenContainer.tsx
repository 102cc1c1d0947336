/*
 * Chooses the splash picture and sets the start going. A first visitor gets a drawn picture and a
 * short time to see it before bootstrap runs; for others it runs as soon as storage has answered.
 * The help from ErrorDescription lies over the picture when the provider asks for it.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FullViewPage } from '@/Component/Container/FullViewPage'
import { SectionContainer } from '@/Component/Container/SectionContainer'
import { themeColors } from '@/Component/Theme/theme'
import { getStorage, setStorage } from '@/Helper/storage'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import { BackgroundImage } from './BackgroundImage'
import { ErrorDescription } from './ErrorDescription'
import { useSplashScreenContext } from './SplashScreenProvider'
import type { SplashPicture } from './splashPictures'

/** Milliseconds that a first visitor has for the picture. */
const FIRST_PICTURE_TIME = 1_500

/**
 * A stored session token also rules out a first visit, even where VISITED was never written.
 */
const isFirstVisit = async () => !(await getStorage('JWT')) && (await getStorage('VISITED')) !== 'true'

/** Shows every first visitor one of two pictures; the sign-up tells which. */
const drawFirstPicture = async () => {
  const picture = Math.random() < 0.5 ? 'A' : 'B'
  makeFirebaseLogEvent(`AUTH_saw_${picture}_type_splash`)
  // Awaited, so the type is stored before the picture shows and before bootstrap can lead on to
  // another screen.
  await setStorage('SPLASH_TYPE', picture)
  return picture
}

export const SplashScreenContainer = () => {
  const { showErrorGuide, bootstrap } = useSplashScreenContext()
  const [picture, setPicture] = useState<SplashPicture>()

  const start = async () => {
    const isFirst = await isFirstVisit()
    // Must come after isFirstVisit has read the same key, or nobody would count as a first
    // visitor.
    setStorage('VISITED', 'true')
    setPicture(isFirst ? await drawFirstPicture() : 'DEFAULT')
    if (isFirst) setTimeout(bootstrap, FIRST_PICTURE_TIME)
    else bootstrap()
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: the app starts once
  useEffect(() => {
    start()
  }, [])

  return (
    <FullViewPage
      PageContent={
        <SectionContainer fullPage alignCenter style={styles.page}>
          <BackgroundImage picture={picture} />
          {showErrorGuide && <ErrorDescription isDefaultPicture={picture === 'DEFAULT'} />}
        </SectionContainer>
      }
    />
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: themeColors().purple.main },
})
