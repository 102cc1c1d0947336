/*
 * Draws the bottom tabs and handles their presses. The navigator's state tells which tab is on
 * show, and that decides the colours, the bar's style and which tabs count as visited. A press
 * scrolls an already visited tab to its top, logs the event and then navigates. The lists to
 * scroll are reached through refs that the landing screens' stores hold.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect, useRef } from 'react'
import { Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { APP_LOGS } from '@/Model/logs/app'
import { useAppNavigation } from '@/Navigation/navigation'
import type { TabRoute } from '@/Navigation/routes'
import { font } from '@/Resource/font'
import { useCommunityLandingScreenStore } from '@/Screen/Community/Landing/communityLandingScreenStore'
import { useHomeLandingScreenStore } from '@/Screen/Home/Landing/homeLandingScreenStore'
import { useResearchLandingScreenStore } from '@/Screen/Research/Landing/researchLandingScreenStore'
import { makeFirebaseLogEvent } from '@/Store/eventLogging'
import {
  CommunitySvgSymbol,
  HomeSvgSymbol,
  ProfileSvgSymbol,
  ResearchSvgSymbol,
  StoreSvgSymbol,
} from './tabSymbols'

const { grey, purple } = themeColors()

/**
 * Without animation, as the scroll happens before the tab comes into view.
 */
const toTop = { offset: 0, animated: false }

/**
 * The order here is the order on the bar, from left to right. An entry without `scrollToTop` keeps
 * its scroll position when pressed.
 */
const tabs = [
  {
    route: 'HomeLandingScreen',
    label: '홈',
    Icon: HomeSvgSymbol,
    log: APP_LOGS.goto_home_lnd,
    // `getState()` reads the ref at the time of the press and doesn't subscribe the bar to the
    // store. While no view is attached, `current` is empty and nothing scrolls.
    scrollToTop: () =>
      useHomeLandingScreenStore.getState().homeScrollViewRef.current?.scrollTo({ y: 0, animated: false }),
  },
  {
    route: 'ResearchLandingScreen',
    label: '프로젝트',
    Icon: ResearchSvgSymbol,
    log: APP_LOGS.goto_proj_lnd,
    scrollToTop: () =>
      useResearchLandingScreenStore.getState().researchListRef.current?.scrollToOffset(toTop),
  },
  {
    route: 'CommunityLandingScreen',
    label: '커뮤니티',
    Icon: CommunitySvgSymbol,
    log: APP_LOGS.goto_comm_lnd,
    scrollToTop: () =>
      useCommunityLandingScreenStore.getState().recentVoteListRef.current?.scrollToOffset(toTop),
  },
  { route: 'StoreLandingScreen', label: '스토어', Icon: StoreSvgSymbol, log: APP_LOGS.goto_store },
  {
    route: 'MypageLandingScreen',
    label: '마이페이지',
    Icon: ProfileSvgSymbol,
    log: APP_LOGS.goto_myp_lnd,
  },
] satisfies {
  route: TabRoute
  label: string
  Icon: typeof HomeSvgSymbol
  log: string
  scrollToTop?: () => void
}[]

/** Shows always, unless the tab on show sets a style of its own. */
export const TabBar = ({ state, descriptors }: Pick<BottomTabBarProps, 'state' | 'descriptors'>) => {
  const navigation = useAppNavigation()
  const shown = state.routes[state.index]
  // Names of the tabs this bar has shown. A ref keeps them across renders, and adding one causes
  // no redraw. Each mounted bar starts with an empty set, though the stores are shared.
  const visited = useRef(new Set<string>())

  // Runs after the render that shows the tab, so the press that first opens it doesn't find it in
  // the set. Starting on home, the first press on research only navigates; a later one also
  // scrolls its list up.
  useEffect(() => {
    visited.current.add(shown.name)
  }, [shown.name])

  return (
    <View role="tablist" style={[styles.bar, descriptors[shown.key].options.tabBarStyle as ViewStyle]}>
      {tabs.map(({ route, label, Icon, log, scrollToTop }) => {
        const focused = shown.name === route
        return (
          <Pressable
            key={route}
            role="tab"
            aria-selected={focused}
            style={styles.tab}
            onPress={() => {
              // Before its first visit here, the list is still that of the tabs below these.
              if (visited.current.has(route)) scrollToTop?.()
              // Logged on every press, also when the tab is already on show.
              makeFirebaseLogEvent(log)
              navigation.navigate(route, {})
            }}
          >
            <Icon color={focused ? purple.main : '#9298A6'} />
            <Text
              maxFontSizeMultiplier={1.3}
              style={[styles.label, { color: focused ? '#292A2F' : grey.mild }]}
            >
              {label}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: moderateScale(56),
    overflow: 'hidden',
    backgroundColor: grey.white,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E4E7EE',
    elevation: 25,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 3, ...font.semibold, fontSize: 10.5, lineHeight: 15 },
})
