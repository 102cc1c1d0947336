import type { Destination } from '@/Model/destination'
import { getCodePlace, getContentPlaces } from './destinationPlaces'
import { type AppNavigation, appNavigation, type Place } from './navigation'

const tabs: Place = {
  screen: 'LandingBottomTabNavigator',
  params: {
    HomeLandingScreen: {},
    ResearchLandingScreen: {},
    CommunityLandingScreen: {},
    StoreLandingScreen: {},
    MypageLandingScreen: {},
  },
}

/** Opens the tabs once the app has started, with every screen that the destination asks for on top of them. */
export const resetNavigationAfterBootstrap = (
  destination?: Destination,
  navigation: AppNavigation = appNavigation,
) => {
  if (!destination) return navigation.reset([tabs])
  const codePlace = getCodePlace(destination, 'start')
  const places = [tabs, ...(codePlace ? [codePlace] : []), ...getContentPlaces(destination).flat()]
  // The code and the content may both name the list of notices.
  navigation.reset(places.filter(({ screen }, index) => screen !== places[index - 1]?.screen))
}
