import { registerRootComponent } from 'expo'
import { App } from './App'

/** On the next turn: what was sent ahead leaves the browser only when this one has ended. */
export const mount = () => {
  setTimeout(() => registerRootComponent(App))
}
