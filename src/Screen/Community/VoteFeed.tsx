import { FlashList, type FlashListRef } from '@shopify/flash-list'
import type { ReactElement, Ref } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { noteScroll, PullToRefresh } from '@/Component/List'
import { themeColors } from '@/Component/Theme/theme'
import { moderateScale } from '@/Helper/scale'

interface Props<Item> {
  listRef: Ref<FlashListRef<Item>>
  items: Item[]
  renderItem: (row: { item: Item }) => ReactElement
  keyExtractor: (item: Item, index: number) => string
  /** Cards of one kind take each other's place. */
  getItemType?: (item: Item) => string
  Header?: ReactElement
  /** Stands in the middle of a list without items. */
  Empty: ReactElement | null
  spinnerColor: string
  refreshing: boolean
  onRefresh: () => void
  gettingOlder: boolean
  onEndReached: () => void
  /** How near the end comes first, in lengths of the visible list. */
  onEndReachedThreshold?: number
}

/** A list of votes without an end: pull for new ones, scroll for older ones. */
export const VoteFeed = <Item,>({
  listRef,
  items,
  Header,
  Empty,
  spinnerColor,
  refreshing,
  onRefresh,
  gettingOlder,
  ...list
}: Props<Item>) => (
  <View style={styles.ground}>
    <FlashList
      {...list}
      ref={listRef}
      data={items}
      ListHeaderComponent={Header}
      ListEmptyComponent={<View style={styles.empty}>{Empty}</View>}
      ListFooterComponent={
        gettingOlder ? <ActivityIndicator size="large" color={spinnerColor} style={styles.spinner} /> : null
      }
      ItemSeparatorComponent={Rule}
      onScroll={noteScroll}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  </View>
)

export const Rule = () => <View style={styles.rule} />

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: themeColors().grey.white },
  // The floating buttons cover nothing of the last card.
  content: { flexGrow: 1, paddingBottom: moderateScale(60) },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { marginVertical: moderateScale(16) },
  // A border, unlike a height, never falls between two pixels.
  rule: { borderBottomWidth: 0.6, borderBottomColor: '#CCCCCC' },
})
