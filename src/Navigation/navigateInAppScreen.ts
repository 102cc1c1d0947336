import { addresses } from '@/Device/addresses'
import type { Destination } from '@/Model/destination'
import { useAppStore } from '@/Store/appStore'
import { getCode, getCodePlace, getContentPlaces, getDetailUrl } from './destinationPlaces'
import { type AppNavigation, appNavigation, isScreenOpen } from './navigation'
import { openAppStore } from './outsidePages'

interface Options {
  destination?: Destination
  navigation?: AppNavigation
  /** Only callers that give one let a destination open the store tab. */
  bottomNavigation?: AppNavigation
  /** Where to go when the destination names no content. */
  onFailure?: { screen: string; params?: object }
}

/** While the app starts, destinations wait for the tabs; maintenance and a due update let nothing past them. */
const areTabsOpen = () => isScreenOpen('LandingBottomTabNavigator')

/** Follows a destination in the running app: its code first, then the first of its other fields that is there. */
export const navigateInAppScreen = ({
  destination,
  navigation = appNavigation,
  bottomNavigation,
  onFailure,
}: Options) => {
  if (!destination) return
  if (!areTabsOpen()) return useAppStore.getState().setInitialDestination(destination)
  // It would lie above whatever opens.
  useAppStore.getState().setAppModalVisible(false)
  const { screen, storeUrlParameter, outerLink } = destination

  const codePlace = getCodePlace(destination, 'running')
  if (codePlace) navigation.navigateByName(codePlace.screen, codePlace.params)
  if (getCode(destination) === 'UPDATE') openAppStore()

  if (screen) {
    try {
      return navigation.navigateByName(screen, { detailUrl: getDetailUrl(destination) })
    } catch (error) {
      console.log('Screen not Found: ', screen)
      console.log(error)
    }
  }

  if (storeUrlParameter && bottomNavigation)
    return bottomNavigation.navigate('StoreLandingScreen', { urlParameter: storeUrlParameter })

  const [places] = getContentPlaces(destination)
  if (places) {
    for (const place of places) {
      // One project never lies on another.
      const isResearch = place.screen === 'ResearchDetailScreen'
      if (isResearch && place.params && appNavigation.getTopRoute()?.name === place.screen)
        appNavigation.replace(place.screen, place.params)
      else navigation.navigateByName(place.screen, place.params)
    }
    return
  }

  if (outerLink) return void addresses.open(outerLink)
  if (onFailure) navigation.navigateByName(onFailure.screen, onFailure.params)
}
