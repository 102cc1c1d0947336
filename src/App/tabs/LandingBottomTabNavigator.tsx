import { useEffect } from 'react'
import { tabRoutes } from '@/Navigation/routes'
import { createAppTabs } from '../navigators/appTabs'
import { landingRoutes } from '../routes/landing'
import { toComponent } from '../screenEntry'
import { TabBar } from './TabBar'

const Tab = createAppTabs()
const tabs = tabRoutes.map(name => ({ name, component: toComponent(landingRoutes[name]) }))

/** For so long, in milliseconds, home has the device to itself once its code has come. */
const TIME_FOR_HOME = 3_000
/** Phones have all code at once, and would run it in one go: a press between two tabs waits for one at most. */
const TIME_FOR_PRESSES = 100

/** The other tabs' code comes while the member looks at the first one. What stays out is asked for again where its tab opens. */
const bringTabs = async () => {
  for (const name of tabRoutes) {
    await landingRoutes[name].load?.().catch(() => {})
    const pause = name === 'HomeLandingScreen' ? TIME_FOR_HOME : TIME_FOR_PRESSES
    await new Promise(done => setTimeout(done, pause))
  }
}

export const LandingBottomTabNavigator = () => {
  useEffect(() => {
    bringTabs()
  }, [])

  return (
    <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={props => <TabBar {...props} />}>
      {tabs.map(tab => (
        <Tab.Screen key={tab.name} {...tab} />
      ))}
    </Tab.Navigator>
  )
}
