import type {
  BottomTabBarProps,
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigationProp,
} from '@react-navigation/bottom-tabs'
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from './Layer'

type Options = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  BottomTabNavigationOptions,
  BottomTabNavigationEventMap,
  BottomTabNavigationProp<ParamListBase>
>

interface Props extends Options {
  tabBar: (props: Pick<BottomTabBarProps, 'state' | 'descriptors'>) => ReactNode
}

/** As with the stack, the browser has a lighter navigator. A tab is drawn once it has been opened. */
const AppTabs = ({ tabBar, ...options }: Props) => {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, options)
  const shown = state.routes[state.index].key
  const [opened, setOpened] = useState([shown])
  if (!opened.includes(shown)) setOpened([...opened, shown])

  return (
    <NavigationContent>
      <View style={styles.tabs}>
        {opened.map(key => (
          <Layer key={key} shown={key === shown}>
            {descriptors[key].render()}
          </Layer>
        ))}
      </View>
      {tabBar({ state, descriptors })}
    </NavigationContent>
  )
}

export const createAppTabs = createNavigatorFactory(AppTabs)

const styles = StyleSheet.create({
  tabs: { flex: 1 },
})
