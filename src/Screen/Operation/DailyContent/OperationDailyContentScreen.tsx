/*
 * Puts the daily fortune screen together from its sections around one store provider. The outer
 * component creates the provider, keyed by the service day, and the inner one reads from it, so
 * the two can't be merged. The fortune is loaded on mount and again when the screen gains focus.
 * Sections learn from loggedIn whether a visitor or a member is looking, and take the rest from
 * the context themselves.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { Screen } from '@/Component/Container'
import { ScreenHeader } from '@/Component/Header'
import { moderateScale } from '@/Helper/scale'
import { useServiceDay } from '@/Helper/useServiceDay'
import { useAppNavigation } from '@/Navigation/navigation'
import { useUserStore } from '@/Store/Member/userStore'
import { DailyContentScreenProvider, useDailyContentContext } from './DailyContentScreenProvider'
import { DailyContentExternalSiteSection } from './Section/DailyContentExternalSiteSection'
import { OperationDailyContentBottomButtonSection } from './Section/OperationDailyContentBottomButtonSection'
import { OperationDailyContentButtonsSection } from './Section/OperationDailyContentButtonsSection'
import { OperationDailyContentFortuneSection } from './Section/OperationDailyContentFortuneSection'
import { OperationDailyContentGuideSection } from './Section/OperationDailyContentGuideSection'
import { OperationDailyContentHeaderSection } from './Section/OperationDailyContentHeaderSection'
import { OperationDailyContentImageSection } from './Section/OperationDailyContentImageSection'

/** The day's fortune as an attendance: come every day, read it, and earn a little. */
export const OperationDailyContentScreen = () => {
  // Passed to the provider as opening, from where it reaches the store's actions.
  const navigation = useAppNavigation()
  // As the key, a new day unmounts the old provider with its store. The fortune is then empty
  // again, and the mount effect below loads the new one.
  const day = useServiceDay()
  return (
    // Each day is attended anew, also under an open screen.
    <DailyContentScreenProvider key={day} opening={navigation}>
      <DailyContentScreenContainer />
    </DailyContentScreenProvider>
  )
}

const DailyContentScreenContainer = () => {
  const { dailyContent, getTodayDailyFortune } = useDailyContentContext()
  // The selector calls the function and returns its boolean, so a change elsewhere in the user
  // store that leaves the login as it is causes no render here.
  const loggedIn = useUserStore(state => state.isLoggedIn())
  const { onFocus } = useAppNavigation()

  // Effect events keep the effect's dependency list empty while still calling the functions of the
  // latest render.
  const load = useEffectEvent(() => getTodayDailyFortune())
  const followFocus = useEffectEvent(() => onFocus(() => load()))
  useEffect(() => {
    load()
    // What onFocus returns becomes the effect's cleanup, so the focus listener goes when the
    // screen unmounts or the day changes.
    return followFocus()
  }, [])

  return (
    <Screen
      ScreenHeader={
        <ScreenHeader title={dailyContent?.title ?? '1일 1톨바네'} LeftComponents="BACK_BUTTON" />
      }
      ScreenContent={
        <>
          <OperationDailyContentHeaderSection loggedIn={loggedIn} />
          <OperationDailyContentImageSection loggedIn={loggedIn} />
          <OperationDailyContentFortuneSection loggedIn={loggedIn} />
          <OperationDailyContentButtonsSection loggedIn={loggedIn} />
          <OperationDailyContentGuideSection loggedIn={loggedIn} />
        </>
      }
      contentContainerStyle={styles.content}
      BottomButton={
        <View>
          <DailyContentExternalSiteSection />
          <OperationDailyContentBottomButtonSection />
        </View>
      }
    />
  )
}

/**
 * The wide bottom padding lets the last section scroll clear of what stands at the foot of the
 * screen.
 */
const styles = StyleSheet.create({
  content: { gap: moderateScale(24), padding: moderateScale(20), paddingBottom: moderateScale(120) },
})
