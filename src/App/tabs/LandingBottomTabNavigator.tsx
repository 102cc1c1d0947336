import { tabRoutes } from '@/Navigation/routes'
import { createAppTabs } from '../navigators/appTabs'
import { landingRoutes } from '../routes/landing'
import { toComponent } from '../screenEntry'
import { TabBar } from './TabBar'

const Tab = createAppTabs()
const tabs = tabRoutes.map(name => ({ name, component: toComponent(landingRoutes[name]) }))

export const LandingBottomTabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={props => <TabBar {...props} />}>
    {tabs.map(tab => (
      <Tab.Screen key={tab.name} {...tab} />
    ))}
  </Tab.Navigator>
)
