import {
  createNavigatorFactory,
  NavigationProvider,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native'
import type {
  NativeStackNavigationEventMap,
  NativeStackNavigationOptions,
  NativeStackNavigatorProps,
} from '@react-navigation/native-stack'
import { type MouseEvent, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from './Layer'

const useStack = useNavigationBuilder<
  StackNavigationState<ParamListBase>,
  StackRouterOptions,
  StackActionHelpers<ParamListBase>,
  NativeStackNavigationOptions,
  NativeStackNavigationEventMap
>

/** The phones' navigator draws headers and transitions of its own, and the browser would wait for their code at the start. */
const AppStack = (props: NativeStackNavigatorProps) => {
  const { state, descriptors, NavigationContent } = useStack(StackRouter, props)
  const pressedScreen = useRef<string>(undefined)

  /** Screens change at once here: the second half of a double press would fall on one that nobody has seen yet. */
  const keepPressTogether = (event: MouseEvent) => {
    const shown = state.routes[state.index].key
    if (event.detail <= 1) pressedScreen.current = shown
    else if (pressedScreen.current !== shown) event.stopPropagation()
  }

  return (
    <NavigationContent>
      <View style={styles.stack}>
        {state.routes.map((route, index) => {
          const { options, navigation, render } = descriptors[route.key]
          return (
            <Layer key={route.key} shown={index === state.index} onClickCapture={keepPressTogether}>
              {options.headerShown && (
                <NavigationProvider route={route} navigation={navigation}>
                  {options.header?.({ options, navigation, route })}
                </NavigationProvider>
              )}
              <View style={styles.screen}>{render()}</View>
            </Layer>
          )
        })}
      </View>
    </NavigationContent>
  )
}

export const createAppStack = createNavigatorFactory(AppStack)

const styles = StyleSheet.create({
  stack: { flex: 1 },
  screen: { flex: 1 },
})
