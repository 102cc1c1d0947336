import type { ReactElement } from 'react'
import { RefreshControl } from 'react-native'
import { themeColors } from '@/Component/Theme/theme'

interface Props {
  refreshing: boolean
  onRefresh: () => void
  /** The scrolling list, which React Native passes to its `refreshControl`. */
  children?: ReactElement
}

/** The `refreshControl` of a list: a pull at its top asks for what is new. */
export const PullToRefresh = (props: Props) => (
  <RefreshControl {...props} colors={[themeColors().purple.main]} tintColor={themeColors().purple.light} />
)
