import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import { TabActions, useFocusEffect, useIsFocused } from '@react-navigation/native'
import { type ReactNode, useEffect, useLayoutEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Inert } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { backKey } from '@/Device/backKey'
import { bringWholeTypeface } from '@/Device/typeface'
import { getStorage, setStorage } from '@/Helper/storage'
import { useAppNavigation } from '@/Navigation/navigation'
import type { CommunityTabRoutes, ScreenProps } from '@/Navigation/routes'
import { useAppStore } from '@/Store/appStore'
import { useCommunityLandingScreenStore } from './communityLandingScreenStore'
import { CommunityLandingCreateIconSection } from './Section/CommunityLandingCreateIconSection'
import { CommunityLandingHotVoteTab } from './Section/CommunityLandingHotVoteTab'
import { CommunityLandingRecentVoteTab } from './Section/CommunityLandingRecentVoteTab'
import { CommunityLandingScreenHeader } from './Section/CommunityLandingScreenHeader'
import { CommunityLandingTabHeader } from './Section/CommunityLandingTabHeader'

const Tab = createMaterialTopTabNavigator<CommunityTabRoutes>()

const INVITED_KEY = 'induce_vote_upload_modal_shown'

/** Invites to write a vote, once on every device. */
const checkAndShowInduceVoteUploadModal = async () => {
  if (await getStorage(INVITED_KEY)) return false
  await setStorage(INVITED_KEY, 'true')
  useAppStore.getState().showAppModal('INDUCE_VOTE_UPLOAD')
  return true
}

export const CommunityLandingScreen = ({ route: { params } }: ScreenProps<'CommunityLandingScreen'>) => {
  const navigation = useAppNavigation()

  // Every way here brings its own parameters, so whoever comes back finds the feed that they left.
  useLayoutEffect(() => {
    if (params?.initialTab) useCommunityLandingScreenStore.getState().setTab(params.initialTab)
  }, [params])

  useEffect(() => {
    checkAndShowInduceVoteUploadModal()
    bringWholeTypeface()
  }, [])

  const attachBackButtonHandler = () => {
    const handleBackButton = () => {
      navigation.navigate('HomeLandingScreen', {})
      return true
    }
    return backKey.onPress(handleBackButton)
  }
  useFocusEffect(attachBackButtonHandler)

  return (
    <View style={styles.screen}>
      <CommunityLandingScreenHeader />
      <CommunityLandingTabHeader />
      <Tab.Navigator
        initialRouteName={params?.initialTab ?? useCommunityLandingScreenStore.getState().tab}
        backBehavior="none"
        tabBar={({ navigation }) => (
          <TabFollower jumpTo={tab => navigation.dispatch(TabActions.jumpTo(tab))} />
        )}
        screenOptions={{ swipeEnabled: false, lazy: true }}
        screenLayout={({ children }) => <Feed>{children}</Feed>}
      >
        <Tab.Screen name="RECENT" component={CommunityLandingRecentVoteTab} />
        <Tab.Screen name="HOT" component={CommunityLandingHotVoteTab} />
      </Tab.Navigator>
      <CommunityLandingCreateIconSection />
    </View>
  )
}

/** The other feed stays drawn beside the one on show. */
const Feed = ({ children }: { children: ReactNode }) => <Inert when={!useIsFocused()}>{children}</Inert>

/**
 * Stands in place of the navigator's own bar: the feed on show is always the store's. A jump, unlike `navigate`, leaves
 * the member on the tab where they are by now.
 */
const TabFollower = ({ jumpTo }: { jumpTo: (tab: keyof CommunityTabRoutes) => void }) => {
  const tab = useCommunityLandingScreenStore(state => state.tab)
  // The first drawing is older than the tab that the screen was opened with.
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another tab is a reason to jump
  useEffect(() => jumpTo(useCommunityLandingScreenStore.getState().tab), [tab])
  return null
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors().grey.white },
})
