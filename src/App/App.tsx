import { QueryClient, QueryClientProvider } from '@tanstack/react-query'
import { useEffect } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { PopupHost } from '@/Component/Menu/PopupHost'
import { AppThemeProvider } from '@/Component/Theme/AppThemeProvider'
import { themeColors } from '@/Component/Theme/theme'
import { permissions } from '@/Device/permissions'
import { getPhoneOS } from '@/Device/phoneOS'
import { AppStackNavigator } from './AppStackNavigator'
import { gallery } from './gallery'

const queryClient = new QueryClient()

export const App = () => {
  useEffect(() => {
    // The attribution service waits for the answer.
    if (getPhoneOS() === 'ios') permissions.requestTracking()
  }, [])

  if (gallery) return gallery
  return (
    <QueryClientProvider client={queryClient}>
      <AppThemeProvider>
        <SafeAreaProvider>
          <PopupHost>
            <SafeAreaView style={styles.safeArea}>
              <AppStackNavigator />
            </SafeAreaView>
          </PopupHost>
        </SafeAreaProvider>
      </AppThemeProvider>
    </QueryClientProvider>
  )
}

const styles = StyleSheet.create({
  safeArea: { flex: 1, backgroundColor: themeColors().grey.white },
})
