import { useEffect } from 'react'
import { StatusBar } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { PopupHost } from '@/Component/Menu/PopupHost'
import { permissions } from '@/Device/permissions'
import { getPhoneOS } from '@/Device/phoneOS'
import { windowSize } from '@/Device/windowSize'
import { AppStackNavigator } from './AppStackNavigator'
import { gallery } from './gallery'

/** Known from the beginning, so that nothing waits for a measurement. Browsers have no such metrics. */
const metrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...windowSize },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

export const App = () => {
  useEffect(() => {
    // The attribution service waits for the answer.
    if (getPhoneOS() === 'ios') permissions.requestTracking()
  }, [])

  if (gallery) return gallery
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <StatusBar barStyle="dark-content" />
      <PopupHost>
        <AppStackNavigator />
      </PopupHost>
    </SafeAreaProvider>
  )
}
