/*
 * Draws the tabs in the browser, with the caller's tab bar below them. The router's state names
 * the current tab, `visited` gathers the keys of tabs that have been opened, and only those get a
 * `Layer`. A tab once opened stays mounted and hidden, so coming back finds it as it was.
 */
import type {
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
} from '@react-navigation/bottom-tabs'
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from './Layer'

const useTabs = useNavigationBuilder<
  TabNavigationState<ParamListBase>,
  TabRouterOptions,
  TabActionHelpers<ParamListBase>,
  BottomTabNavigationOptions,
  BottomTabNavigationEventMap
>

/**
 * The bar is told that no edge of the screen is taken. One constant object serves every render.
 */
const insets = { top: 0, right: 0, bottom: 0, left: 0 }

/** As with the stack, the browser has a lighter navigator. A tab is drawn from its first visit on. */
const AppTabs = ({ tabBar, ...props }: BottomTabNavigatorProps) => {
  const { state, descriptors, navigation, NavigationContent } = useTabs(TabRouter, props)
  const shown = state.routes[state.index].key
  const [visited, setVisited] = useState([shown])
  // Set while rendering, so React renders again before it draws the children; the check ends the
  // loop. Starting on A and going to C gives [A], then [A, C], and B stays undrawn.
  if (!visited.includes(shown)) setVisited([...visited, shown])

  return (
    <NavigationContent>
      <View style={styles.tabs}>
        {state.routes
          .filter(({ key }) => visited.includes(key))
          .map(({ key }) => (
            <Layer key={key} shown={key === shown}>
              {descriptors[key].render()}
            </Layer>
          ))}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets })}
    </NavigationContent>
  )
}

export const createAppTabs = createNavigatorFactory(AppTabs)

const styles = StyleSheet.create({
  tabs: { flex: 1 },
})
