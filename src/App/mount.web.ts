import { registerRootComponent } from 'expo'
import { App } from './App'

/**
 * On later turns: what was sent ahead leaves the browser only when this one has ended. The large packages get a turn
 * each, so that the page never stands still for long.
 */
export const mount = () => {
  setTimeout(() => require('react-dom/client'))
  setTimeout(() => require('react-native-web/dist/exports/View'))
  setTimeout(() => registerRootComponent(App))
}
