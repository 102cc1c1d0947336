import { DefaultTheme, NavigationContainer } from '@react-navigation/native'
import { use, useEffect, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { themeColors } from '@/Component/Theme/theme'
import { ToastHost } from '@/Component/Toast/ToastHost'
import { addresses } from '@/Device/addresses'
import { analytics } from '@/Device/analytics'
import { appNavigation, navigationRef } from '@/Navigation/navigation'
import { startOnFreshTabs } from '@/Navigation/startOnFreshTabs'
import { whenAnotherMemberComes } from '@/Store/globalStore'
import { AppStackScreen } from './AppStackScreen'
import { readKakaoLink } from './kakaoLink'
import { BackKeyListener } from './listeners/BackKeyListener'
import { AppModal } from './Modal/AppModal'

const navigationTheme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: themeColors().grey.white },
}

whenAnotherMemberComes(startOnFreshTabs)

/** A Kakao link that starts the app opens its own screen first. */
const firstState = addresses
  .getInitialUrl()
  .then(readKakaoLink, () => undefined)
  .then(params => ({
    routes: [params ? { name: 'KakaoLinkScreen', params } : { name: 'SplashScreen' }],
  }))

/** One that comes later opens it on top. */
const useKakaoLink = () => {
  useEffect(
    () =>
      addresses.onUrl(address => {
        const params = readKakaoLink(address)
        if (params) appNavigation.navigate('KakaoLinkScreen', params)
      }),
    [],
  )
}

/**
 * The navigation container with everything that moves inside it.
 * It has no links of its own: in the browser the address stays the same, whatever screen shows.
 */
export const AppStackNavigator = () => {
  // Until it is known the splash of the phone, or of the browser's page, stays.
  const initialState = use(firstState)
  useKakaoLink()
  const lastScreenName = useRef<string>(undefined)

  const logScreenView = async () => {
    const name = navigationRef.getCurrentRoute()?.name
    // The tabs count for nothing until their first screen is there.
    if (!name || name === lastScreenName.current || name === 'LandingBottomTabNavigator') return
    lastScreenName.current = name
    await analytics.logScreenView(name)
  }

  return (
    <SafeAreaView style={styles.safeArea}>
      <NavigationContainer
        ref={navigationRef}
        initialState={initialState}
        theme={navigationTheme}
        documentTitle={{ enabled: false }}
        onReady={() => {
          lastScreenName.current = navigationRef.getCurrentRoute()?.name
        }}
        onStateChange={logScreenView}
      >
        <BackKeyListener />
        <AppStackScreen />
        <AppModal />
        <ToastHost />
      </NavigationContainer>
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: themeColors().grey.white },
})
