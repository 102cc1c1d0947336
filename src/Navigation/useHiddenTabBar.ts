import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'

/** Takes the tab bar away while the tab around a component says so. */
export const useHiddenTabBar = (hidden: boolean) => {
  const tab = useContext(NavigationContext)
  useEffect(() => tab?.setOptions({ tabBarStyle: hidden ? { display: 'none' } : undefined }), [tab, hidden])
}
