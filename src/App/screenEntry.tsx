import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ReactNode } from 'react'
import { ScreenKeyContext } from '@/Navigation/navigation'
import type { Route, Routes, ScreenProps, StackRoute } from '@/Navigation/routes'
import { lazyComponent } from './lazyComponent'
import { PlainPage } from './PlainPage'
import { ScreenBoundary } from './ScreenBoundary'

type ParameterName<Name extends Route> = Routes[Name] extends infer Parameters
  ? Parameters extends object
    ? keyof Parameters
    : never
  : never

/** Parameters of which a screen needs at least one. Anybody can make a link that opens it without them. */
type Needs<Name extends Route> = undefined extends Routes[Name]
  ? { needs?: undefined }
  : { needs: ParameterName<Name>[] }

/** A screen's code comes when it first shows, or it is there from the start. */
type Code<Screen> = { load: () => Promise<Screen>; get?: undefined } | { get: () => Screen; load?: undefined }

/** How the app finds a screen. */
type ScreenEntry<Name extends Route> = Needs<Name> &
  Code<(props: ScreenProps<Name>) => ReactNode> & { options?: NativeStackNavigationOptions }

export type ScreenEntries<Name extends Route> = { [Each in Name]: ScreenEntry<Each> }

/** Some of the stack's screens. `stackRoutes` misses none. */
export type StackEntries = Partial<ScreenEntries<StackRoute>>

/** Any entry: only the navigator knows which route it hands to which. */
type AnyEntry = Code<(props: { route: never }) => ReactNode> & {
  needs?: PropertyKey[]
  options?: NativeStackNavigationOptions
}

interface AnyProps {
  route: { key: string; params?: object }
}

const toGetter = (entry: AnyEntry) => {
  if (entry.get) return entry.get
  const Screen = lazyComponent(entry.load)
  return () => Screen
}

/** What stands between the navigator and a screen. */
export const toComponent = (entry: AnyEntry) => {
  const getScreen = toGetter(entry)
  const { needs } = entry

  return ({ route }: AnyProps) => {
    const Screen = getScreen()
    const given = new Map<PropertyKey, unknown>(Object.entries(route.params ?? {}))
    const isComplete = !needs || needs.some(name => given.get(name) !== undefined)
    return (
      <ScreenBoundary>
        {isComplete ? <Screen route={route as never} /> : <PlainPage title="보여 드릴 내용이 없어요" />}
      </ScreenBoundary>
    )
  }
}

export const toStackComponent = (entry: AnyEntry) => {
  const Screen = toComponent(entry)
  return ({ route }: AnyProps) => (
    <ScreenKeyContext value={route.key}>
      <Screen route={route} />
    </ScreenKeyContext>
  )
}
