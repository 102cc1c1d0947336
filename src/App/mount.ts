/*
 * Calling `mount` registers `App` as the root; importing alone registers nothing.
 */
import { registerRootComponent } from 'expo'
import { App } from './App'

export const mount = () => registerRootComponent(App)
