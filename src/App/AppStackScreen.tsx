import { AppStackDynamicLinkListener } from './listeners/AppStackDynamicLinkListener'
import { AppStackLocalNotificationListener } from './listeners/AppStackLocalNotificationListener'
import { AppStackOneLinkListener } from './listeners/AppStackOneLinkListener'
import { AppStackPushNotificationListener } from './listeners/AppStackPushNotificationListener'
import { AppsFlyerSettingListener } from './listeners/AppsFlyerSettingListener'
import { createAppStack } from './navigators/appStack'
import { stackRoutes } from './routes/stackRoutes'
import { toStackComponent, toStackOptions } from './screenEntry'

const Stack = createAppStack()
const screens = Object.entries(stackRoutes).map(([name, entry]) => ({
  name,
  component: toStackComponent(entry),
  options: toStackOptions(entry),
}))

export const AppStackScreen = () => (
  <>
    <AppsFlyerSettingListener />
    <AppStackOneLinkListener />
    <AppStackPushNotificationListener />
    <AppStackDynamicLinkListener />
    <AppStackLocalNotificationListener />
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      {screens.map(screen => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  </>
)
