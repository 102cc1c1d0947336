/*
 * Puts together the landing screen's header, list, create button and modal. It also carries
 * changes of a research from the app-wide store into the landing store, so that the list's copy
 * follows an edit made elsewhere.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { useAppNavigation } from '@/Navigation/navigation'
import { useBackKey } from '@/Navigation/useBackKey'
import { useResearchStore } from '@/Store/Research/researchStore'
import { ResearchLandingModal } from './Modal/ResearchLandingModal'
import { useResearchLandingStore } from './ResearchLandingScreenProvider'
import { ResearchLandingCreateIconSection } from './Section/ResearchLandingCreateIconSection'
import { ResearchLandingListSection } from './Section/ResearchLandingListSection'
import { ResearchLandingScreenHeader } from './Section/ResearchLandingScreenHeader'

export const ResearchLandingContainer = () => {
  const navigation = useAppNavigation()
  // Sends the back key to the home screen instead of the previous one; `true` reports the key as
  // handled.
  useBackKey(() => {
    navigation.navigate('HomeLandingScreen', {})
    return true
  })

  const store = useResearchLandingStore()
  // The effect returns what `subscribe` returns, the function that ends the subscription, so it
  // stops with the screen.
  useEffect(
    () =>
      useResearchStore.subscribe(({ changedResearch }, before) => {
        // The listener runs on any change of that store, so the comparison lets a research through
        // just when it is a new object.
        if (changedResearch && changedResearch !== before.changedResearch)
          store.getState().replaceTypeProject(changedResearch)
      }),
    [store],
  )

  return (
    <View style={styles.screen}>
      <ResearchLandingScreenHeader />
      <ResearchLandingListSection />
      <ResearchLandingCreateIconSection />
      <ResearchLandingModal />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
})
