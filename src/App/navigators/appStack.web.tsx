/*
 * Draws a stack of screens in the browser out of plain layers. `useStack` turns the props into the
 * navigation state, and `AppStack` gives each route in it a `Layer`, of which the one at
 * `state.index` shows. While mounted, the stack also holds the page's listeners for presses,
 * pulls, the wheel and keys.
 */
import {
  createNavigatorFactory,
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
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { keepPressesTogether } from './keepPressesTogether'
import { Layer } from './Layer'
import { pullRowsByMouse } from './pullRowsByMouse'
import { reachFromBeside } from './reachFromBeside'
import { scrollByKey } from './scrollByKey'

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
  // React takes what each of these returns as its clean-up. They listen on the whole page: with
  // two stacks mounted, one turn of the wheel beside the column would scroll twice.
  useEffect(keepPressesTogether, [])
  useEffect(pullRowsByMouse, [])
  useEffect(reachFromBeside, [])
  useEffect(scrollByKey, [])

  // With three routes and index 2, layers 0 and 1 stay mounted but hidden, so they keep their
  // state.
  return (
    <NavigationContent>
      <View style={styles.stack}>
        {state.routes.map(({ key }, index) => (
          <Layer key={key} shown={index === state.index}>
            {descriptors[key].render()}
          </Layer>
        ))}
      </View>
    </NavigationContent>
  )
}

export const createAppStack = createNavigatorFactory(AppStack)

/**
 * The layers are placed absolutely and lend no height, so the stack must take its own.
 */
const styles = StyleSheet.create({ stack: { flex: 1 } })
