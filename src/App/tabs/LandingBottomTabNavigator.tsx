import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { tabRoutes } from '@/Navigation/routes'
import { landingRoutes } from '../routes/landing'
import { toComponent } from '../screenEntry'
import { TabBar } from './TabBar'

const Tab = createBottomTabNavigator()
const tabs = tabRoutes.map(name => ({ name, component: toComponent(landingRoutes[name]) }))

export const LandingBottomTabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={props => <TabBar {...props} />}>
    {tabs.map(tab => (
      <Tab.Screen key={tab.name} {...tab} />
    ))}
  </Tab.Navigator>
)
