import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { PopupHost } from '@/Component/Menu/PopupHost'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { getPhoneOS } from '@/Device/phoneOS'
import { AppStackNavigator } from './AppStackNavigator'
import { gallery } from './gallery'

export const App = () => {
  useEffect(() => {
    // The attribution service waits for the answer.
    if (getPhoneOS() === 'ios') permissions.requestTracking()
  }, [])

  if (gallery) return gallery
  return (
    <SafeAreaProvider>
      <PopupHost>
        <SafeAreaView style={styles.safeArea}>
          <AppStackNavigator />
        </SafeAreaView>
      </PopupHost>
    </SafeAreaProvider>
  )
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: themeColors().grey.white },
})
