/*
 * Runs a small app around the samples. It first attempts the app's start, then mounts a navigation
 * that holds a list, a screen for one sample and the app's own stack screens. The list turns each
 * area and name in `unopened` into a button, which passes both on as route params; the sample
 * screen uses them to look the component up again. Popups, toasts and the app-wide modal have
 * their hosts here too.
 */
import { NavigationContainer } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { RadiusButtonV3 } from '@/Component/Button'
import { BackButtonAndTitleScreenHeader } from '@/Component/Header'
import { ListFailed } from '@/Component/List'
import { PopupHost } from '@/Component/Menu'
import { ToastHost } from '@/Component/Toast'
import { navigationRef, useAppNavigation } from '@/Navigation/navigation'
import { font } from '@/Resource/font'
import { attemptStart } from '@/Screen/App/Splash/attemptStart'
import { BackKeyListener } from '../listeners/BackKeyListener'
import { AppModal } from '../Modal/AppModal'
import { createAppStack } from '../navigators/appStack'
import { toStackComponent } from '../screenEntry'
import { stackScreens } from '../stackScreens'
import { unopened } from './samples'

const UnopenedList = () => {
  const navigation = useAppNavigation()
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <Text role="heading" aria-level={1} style={styles.title}>
        아직 열리지 않는 것들
      </Text>
      {Object.entries(unopened).map(([area, samples]) => (
        <View key={area} style={styles.area}>
          <Text role="heading" aria-level={2} style={styles.name}>
            {area}
          </Text>
          {Object.keys(samples).map(name => (
            <RadiusButtonV3
              key={name}
              variant="INVERTED"
              text={name}
              onPress={() => navigation.navigateByName('UnopenedSample', { area, name })}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  )
}

const UnopenedSample = ({ route }: { route: { params: { area: string; name: string } } }) => {
  const { area, name } = route.params
  // The params carry names instead of the component, so both must be keys of `unopened`; an
  // unknown area would throw here.
  const Sample = unopened[area][name]
  return (
    <View style={styles.page}>
      <BackButtonAndTitleScreenHeader title={name} />
      <View style={styles.page}>
        <Sample />
      </View>
    </View>
  )
}

const Stack = createAppStack()
/**
 * The list stands first because a stack opens on its first screen unless told otherwise. The app's
 * own screens follow, so that a sample which navigates finds them. `toStackComponent` expects a
 * loader, hence the async functions around two components that are already here.
 */
const screens = [
  { name: 'UnopenedList', component: toStackComponent({ load: async () => UnopenedList }) },
  { name: 'UnopenedSample', component: toStackComponent({ load: async () => UnopenedSample }) },
  ...stackScreens,
]

/**
 * Finished components that no screen opens, each on a screen above the app's own. Before they show, the app has started:
 * they have a platform, and the member whose session the device keeps.
 */
export const UnopenedGallery = () => {
  // Undefined while an attempt runs, then true or false as its result.
  const [started, setStarted] = useState<boolean>()
  const start = () => {
    // Takes the failure notice away during a retry.
    setStarted(undefined)
    attemptStart().then(setStarted)
  }
  // Runs once, after the first draw. `start` returns nothing, so the effect has no cleanup.
  useEffect(start, [])

  // Undefined isn't equal to false, so nothing is drawn while the start is under way; the retry
  // appears only after a failed attempt.
  if (!started) return started === false && <ListFailed onRetry={start} />
  return (
    <SafeAreaProvider>
      <PopupHost>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <BackKeyListener />
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            {screens.map(screen => (
              <Stack.Screen key={screen.name} {...screen} />
            ))}
          </Stack.Navigator>
          <AppModal />
          <ToastHost />
        </NavigationContainer>
      </PopupHost>
    </SafeAreaProvider>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { gap: 24, padding: 16 },
  title: { ...font.bold, fontSize: 24 },
  area: { gap: 8 },
  name: { ...font.semibold, fontSize: 16 },
})
