/*
 * Shows a set of lists as swipeable top tabs with a tab row of its own. The record handed to
 * TopTabs drives everything: each key becomes a route name, and its entry gives the label, the
 * colour and the component. The navigator keeps the current index, and TabRow reads that index to
 * mark the tab on show and navigates by route name on a press. Each screen is wrapped in a Page
 * that turns inert while it lacks focus.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs'
import { useIsFocused } from '@react-navigation/native'
import type { ComponentType, ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { Inert } from '@/Component/Container'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'
import { font } from '@/Resource/font'

/**
 * Serves both sides: the navigator takes Screen from it, the tab row takes label and color.
 */
interface TopTab {
  label: string
  /** Of the label and its line while the tab is on show. */
  color: string
  Screen: ComponentType
}

/**
 * Name ties initial to the keys of tabs, so a tab that doesn't exist fails to compile.
 */
interface Props<Name extends string> {
  tabs: Record<Name, TopTab>
  initial?: Name
}

const Tab = createMaterialTopTabNavigator()

/** Lists side by side. Going back leaves them all. */
export const TopTabs = <Name extends string>({ tabs, initial }: Props<Name>) => (
  <Tab.Navigator
    initialRouteName={initial}
    backBehavior="none"
    screenOptions={{ lazy: true }}
    tabBar={bar => <TabRow {...bar} tabs={tabs} />}
    screenLayout={({ children }) => <Page>{children}</Page>}
  >
    {Object.entries<TopTab>(tabs).map(([name, { Screen }]) => (
      <Tab.Screen key={name} name={name} component={Screen} />
    ))}
  </Tab.Navigator>
)

/** The others stay drawn beside the one on show. */
const Page = ({ children }: { children: ReactNode }) => <Inert when={!useIsFocused()}>{children}</Inert>

const TabRow = ({
  state,
  navigation,
  tabs,
}: Pick<MaterialTopTabBarProps, 'state' | 'navigation'> & { tabs: Record<string, TopTab> }) => (
  <View role="tablist" style={styles.bar}>
    {state.routes.map(({ key, name }, index) => {
      // Routes are made from the keys of the same record, so each route name finds its entry here.
      const { label, color } = tabs[name]
      const focused = index === state.index
      return (
        <Pressable
          key={key}
          role="tab"
          aria-selected={focused}
          onPress={() => navigation.navigate(name)}
          style={[styles.tab, focused && { borderBottomColor: color }]}
        >
          <Text style={[styles.label, focused && { color }]}>{label}</Text>
        </Pressable>
      )
    })}
  </View>
)

const { grey } = themeColors()
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: grey.disabled },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 46,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  label: { ...font.bold, fontSize: moderateScale(14), color: grey.mild },
})
