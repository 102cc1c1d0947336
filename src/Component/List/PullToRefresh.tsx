import { type ReactElement, useEffect, useState } from 'react'
import { Platform, RefreshControl } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  refreshing: boolean
  onRefresh: () => void
  /** The scrolling list, which React Native passes to its `refreshControl`. */
  children?: ReactElement
}

/** The `refreshControl` of a list: a pull at its top asks for what is new. */
export const PullToRefresh = ({ refreshing, onRefresh, ...props }: Props) => {
  const [pulled, setPulled] = useState(false)
  useEffect(() => {
    if (!refreshing) setPulled(false)
  }, [refreshing])

  // An iPhone's spinner pushes the list down: only a finger that has pulled it there expects that.
  const spins = pulled || Platform.OS !== 'ios'
  return (
    <RefreshControl
      {...props}
      refreshing={refreshing && spins}
      onRefresh={() => {
        setPulled(true)
        onRefresh()
      }}
      colors={[themeColors().purple.main]}
      tintColor={themeColors().purple.light}
    />
  )
}
