/*
 * Lays out the landing page: headline and product carousel above, ways to log in or sign up below,
 * and a link to look around last. The route params steer it: they choose the headline and tooltip,
 * travel on to the login buttons, and say how far the back key goes.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { FullViewPage } from '@/Component/Container'
import { moderateScale } from '@/Helper/scale'
import { useAppNavigation } from '@/Navigation/navigation'
import type { ScreenProps } from '@/Navigation/routes'
import { useBackKey } from '@/Navigation/useBackKey'
import { StoreProductsCarousel } from '@/Segment/Store/StoreProductsCarousel'
import { Header } from './Section/Header'
import { LoginOption } from './Section/LoginOption'
import { LookAround } from './Section/LookAround'

/** The door to an account. */
export const AuthLandingScreen = ({ route: { params = {} } }: ScreenProps<'AuthLandingScreen'>) => {
  const navigation = useAppNavigation()
  // Only a real true counts: a missing value or the string 'true' gives the ordinary headline.
  const comeFromOnboarding = params.comeFromOnboarding === true

  useBackKey(() => {
    if (!params.popWhenCanceled) return false
    navigation.pop(params.popWhenCanceled)
    return true
  })

  return (
    <FullViewPage
      PageContent={
        <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
          <View style={styles.promise}>
            <Header comeFromOnboarding={comeFromOnboarding} />
            <StoreProductsCarousel />
          </View>
          <LoginOption params={params} comeFromOnboarding={comeFromOnboarding} />
          <LookAround />
        </ScrollView>
      }
    />
  )
}

/**
 * Both flexGrow values matter: the page fills the screen, and the upper part takes the spare
 * height, which keeps the buttons at the bottom.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: moderateScale(12) },
  promise: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: moderateScale(36),
    paddingVertical: moderateScale(28),
  },
})
