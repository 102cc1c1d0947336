import { registerRootComponent } from 'expo'
import { createRoot } from 'react-dom/client'
import { View } from 'react-native'
import { App } from './App'

/**
 * On later turns: what was sent ahead leaves the browser only when this one has ended. To name a package is to load it,
 * and each has a turn of its own, so that the page never stands still for long.
 */
export const mount = () => {
  const steps = [() => createRoot, () => View, () => registerRootComponent(App)]
  for (const step of steps) setTimeout(step)
}
