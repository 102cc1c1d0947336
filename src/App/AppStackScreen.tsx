/*
 * Mounts the app's listeners and turns the list in stackScreens into routes. The listeners are
 * siblings of the navigator, not parts of a screen, so moving between screens doesn't unmount
 * them. Each screen's name is also its React key, so names must differ.
 */
import { AppStackDynamicLinkListener } from './listeners/AppStackDynamicLinkListener'
import { AppStackLocalNotificationListener } from './listeners/AppStackLocalNotificationListener'
import { AppStackOneLinkListener } from './listeners/AppStackOneLinkListener'
import { AppStackPushNotificationListener } from './listeners/AppStackPushNotificationListener'
import { AppsFlyerSettingListener } from './listeners/AppsFlyerSettingListener'
import { KeptSubmissionListener } from './listeners/KeptSubmissionListener'
import { createAppStack } from './navigators/appStack'
import { stackScreens } from './stackScreens'

/**
 * Made once, outside the component: a stack created during render would be a new type each time
 * and remount its screens.
 */
const Stack = createAppStack()
export const AppStackScreen = () => (
  <>
    <AppsFlyerSettingListener />
    <AppStackOneLinkListener />
    <AppStackPushNotificationListener />
    <AppStackDynamicLinkListener />
    <AppStackLocalNotificationListener />
    <KeptSubmissionListener />
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      {stackScreens.map(screen => (
        <Stack.Screen key={screen.name} {...screen} />
      ))}
    </Stack.Navigator>
  </>
)
